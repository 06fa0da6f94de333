"""Synthesises the marimba tune of the party video.

Notes that ring at its end continue at its start, so that it can loop.
"""

import sys

import numpy as np
from scipy.io import wavfile

RATE = 44100
track = np.zeros(int(3.2 * RATE))


def marimba(note, length=0.9):
    t = np.arange(int(length * RATE)) / RATE
    pitch = 2 * np.pi * 440 * 2 ** ((note - 69) / 12) * t
    sound = np.sin(pitch) * np.exp(-t / 0.22) + 0.3 * np.sin(3.93 * pitch) * np.exp(-t / 0.05)
    return sound * np.minimum(t / 0.002, 1) * np.minimum((length - t) / 0.02, 1)


def play(sound, at, volume):
    places = (int(at * RATE) + np.arange(len(sound))) % len(track)
    np.add.at(track, places, sound * volume)


melody = (72, 76, 79, 84, 81, 79, 76, 79, 74, 77, 81, 86, 83, 79, 77, 74)
for beat, note in enumerate(melody):
    play(marimba(note), beat * 0.2, 0.34 if beat % 2 else 0.5)
for beat, note in enumerate((48, 55, 48, 55, 50, 57, 55, 59)):
    play(marimba(note, 0.8), beat * 0.4, 0.55)
chance = np.random.RandomState(1)
for beat in range(16):
    t = np.arange(2200) / RATE
    play(chance.randn(2200) * np.exp(-t / 0.009), beat * 0.2, 0.05 if beat % 2 else 0.09)

# Keeps the tune quiet, because the spoken congratulation is played at the same time.
loud = track / np.abs(track).max() * 0.2
wavfile.write(sys.argv[1], RATE, (loud * 32767).astype(np.int16))
