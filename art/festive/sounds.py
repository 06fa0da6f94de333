"""Synthesises the sounds of the birthday party, and the bird song of notifications."""

import subprocess
import tempfile
from pathlib import Path

import numpy as np
from scipy.io import wavfile
from scipy.signal import butter, fftconvolve, sosfilt

RATE = 44100
OUT = Path(__file__).parents[2] / "src/assets/sounds"
TEMPORARY = Path(tempfile.mkdtemp())
chance = np.random.RandomState(3)


def times(seconds):
    return np.arange(int(seconds * RATE)) / RATE


def silence(seconds):
    return np.zeros(int(seconds * RATE))


def between(sound, low, high):
    band = [low / (RATE / 2), min(high, 21000) / (RATE / 2)]
    return sosfilt(butter(2, band, "band", output="sos"), sound)


def below(sound, high):
    return sosfilt(butter(2, high / (RATE / 2), output="sos"), sound)


def tone(pitch):
    """Returns a sine wave whose frequency changes over time."""
    return np.sin(2 * np.pi * np.cumsum(pitch) / RATE)


def in_room(sound, seconds, amount):
    echo = chance.randn(int(seconds * RATE)) * np.exp(-times(seconds) * 6.9 / seconds)
    echo = below(echo, 5000)
    wet = fftconvolve(sound, echo / np.sqrt((echo**2).sum())) * amount
    wet[: len(sound)] += sound
    return wet


def add(track, sound, at, volume=1.0):
    start = int(at * RATE)
    length = min(len(sound), len(track) - start)
    if length > 0:
        track[start : start + length] += sound[:length] * volume


def dense(sound, drive):
    """Makes a sound loud enough for a phone's speaker. It limits the highest peaks."""
    return np.tanh(sound / np.abs(sound).max() * drive)


def save(sound, name, peak, fade=0.03):
    sound = sound / np.abs(sound).max() * peak
    end = int(fade * RATE)
    sound[-end:] *= np.linspace(1, 0, end)
    target = OUT / name
    wave = target if target.suffix == ".wav" else TEMPORARY / "sound.wav"
    wavfile.write(wave, RATE, (sound * 32767).astype(np.int16))
    if wave != target:
        convert = ["ffmpeg", "-y", "-v", "error", "-i", wave]
        subprocess.run([*convert, "-codec:a", "libmp3lame", "-q:a", "4", target], check=True)


def bubble(low, high, seconds):
    t = times(seconds)
    edges = np.minimum(t / 0.002, 1) * np.minimum((seconds - t) / 0.012, 1)
    pitch = low + (high - low) * (t / seconds) ** 1.6
    return (tone(pitch) + 0.5 * tone(2 * pitch)) * edges * np.exp(-t / seconds * 4.2)


def pop(low, high, seconds):
    """Returns the sound of a popping balloon."""
    track = silence(0.22)
    t = times(0.012)
    add(track, between(chance.randn(len(t)) * np.exp(-t / 0.003), 1500, 9000), 0, 0.5)
    add(track, bubble(low, high, seconds), 0.001)
    return dense(in_room(track, 0.12, 0.12), 2)


def clap():
    t = times(0.05)
    pitch = chance.uniform(900, 1900)
    hands = np.exp(-t / chance.uniform(0.004, 0.009)) + 0.25 * np.exp(-(((t - 0.006) / 0.002) ** 2))
    noise = chance.randn(len(t)) * hands
    return between(noise, pitch * 0.6, pitch * 1.9) + 0.5 * between(noise, pitch * 2, pitch * 3.6)


def applause(seconds, people, rate=3.6):
    """Returns applause. Each person claps four times, at a different speed."""
    track = silence(seconds)
    for _ in range(people):
        pace = rate * chance.uniform(0.8, 1.25)
        at, volume = chance.uniform(0, 0.5), chance.uniform(0.25, 1)
        claps = [clap() for _ in range(4)]
        while at < seconds - 0.1:
            fading = min(1, (seconds - at) / 1.1)
            add(track, claps[chance.randint(4)], at, volume * chance.uniform(0.8, 1.1) * fading)
            at += 1 / pace * chance.normal(1, 0.05)
    return track


def cheer(seconds, pitch, vowel):
    """Returns a cheering voice: a gliding tone with vibrato, filtered like a vowel."""
    t = times(seconds)
    glide = 1 + 0.35 * np.sin(np.pi * np.minimum(t / seconds * 1.1, 1))
    vibrato = 1 + 0.012 * np.sin(2 * np.pi * chance.uniform(5, 6.5) * t + chance.rand() * 6)
    throat = 2 * (np.cumsum(pitch * glide * vibrato) / RATE % 1) - 1 + 0.25 * chance.randn(len(t))
    bands = zip(vowel, (1, 0.6, 0.25))
    mouth = sum(volume * between(throat, band * 0.88, band * 1.14) for band, volume in bands)
    return mouth * np.minimum(t / 0.12, 1) * np.minimum((seconds - t) / (0.35 * seconds), 1)


def cheering():
    track = silence(4.2)
    vowels = [(750, 1250, 2600), (450, 1000, 2500), (600, 1750, 2700), (380, 850, 2400)]
    for _ in range(46):
        pitch = chance.choice([chance.uniform(170, 260), chance.uniform(300, 480)])
        voice = cheer(chance.uniform(0.9, 2.2), pitch, vowels[chance.randint(4)])
        add(track, voice, abs(chance.normal(0.15, 0.5)), chance.uniform(0.3, 1))
    for at in (0.5, 1.3):
        rise = np.sin(np.pi * times(0.7) / 0.7)
        add(track, tone(1700 + 900 * rise**2) * rise, at, 0.45)
    hands = applause(4.2, 26)
    crowd = track / np.abs(track).max() + 0.8 * hands / np.abs(hands).max()
    return dense(in_room(crowd, 0.9, 0.55), 2.5)


def falling():
    t = times(1.25)
    pitch = 1750 * (1 - t / 1.25) ** 0.75 + 330
    pitch *= 1 + 0.018 * np.sin(2 * np.pi * 7 * t)
    air = 0.05 * between(chance.randn(len(t)), 1500, 5000)
    whistle = tone(pitch) + 0.18 * tone(pitch * 2) + air
    edges = np.minimum(t / 0.03, 1) * np.minimum((1.25 - t) / 0.02, 1)
    return in_room(whistle * edges, 0.25, 0.15)


def landing():
    """Returns the sound of a falling cake."""
    track = silence(0.9)
    t = times(0.25)
    add(track, tone(110 + 240 * np.exp(-t / 0.03)) * np.exp(-t / 0.06), 0, 0.8)
    t = times(0.4)
    noise = chance.randn(len(t))
    splash = between(noise, 900, 4500) * np.exp(-t / 0.035)
    add(track, between(noise, 250, 1100) * np.exp(-t / 0.06) * 2 + splash, 0.004, 0.8)
    for i in range(9):
        drop = bubble(
            chance.uniform(180, 420), chance.uniform(500, 1000), chance.uniform(0.04, 0.09)
        )
        add(track, drop, 0.05 + i * 0.035 + chance.uniform(0, 0.03), 0.5 * 0.86**i)
    return dense(in_room(track, 0.2, 0.12), 3)


def marimba(note):
    t = times(1.1)
    pitch = 2 * np.pi * 440 * 2 ** ((note - 69) / 12) * t
    bar = np.sin(pitch) * np.exp(-t / 0.32) + 0.35 * np.sin(3.93 * pitch) * np.exp(-t / 0.07)
    return (bar + 0.12 * np.sin(9.2 * pitch) * np.exp(-t / 0.03)) * np.minimum(t / 0.002, 1)


def speak(voice, words):
    """Returns speech in the mascot's voice."""
    plain, funny = TEMPORARY / "plain.wav", TEMPORARY / "funny.wav"
    speech = ["espeak-ng", "-v", f"{voice}+f4", "-s", "150", "-p", "72", "-w", plain, words]
    subprocess.run(speech, check=True)
    effects = "pitch 180 chorus 0.7 0.9 25 0.3 0.25 2 -t equalizer 3200 1.2q 4 highpass 180 norm -3"
    subprocess.run(["sox", plain, "-r", str(RATE), funny, *effects.split()], check=True)
    return dense(wavfile.read(funny)[1], 3)


def congratulations(voice, words):
    speech = speak(voice, words)
    seconds = len(speech) / RATE
    track = silence(seconds + 2.6)
    for i, note in enumerate((72, 76, 79, 84, 79, 84, 88)):
        add(track, marimba(note), i * 0.11, 0.25)
    add(track, speech, 0.95)
    for i, note in enumerate((84, 88, 91, 96)):
        add(track, marimba(note), 0.95 + seconds + i * 0.08, 0.2)
    return in_room(track, 0.4, 0.15)


def bird():
    """Returns the song of a great tit, for notifications."""
    track = silence(0.95)
    for start in (0.02, 0.44):
        for at, high, low, seconds in ((0, 4700, 4300, 0.13), (0.17, 3500, 3300, 0.16)):
            t = times(seconds)
            pitch = high + (low - high) * t / seconds + 60 * np.sin(2 * np.pi * 38 * t)
            edges = np.sin(np.pi * t / seconds) ** 0.6
            add(track, (tone(pitch) + 0.12 * tone(2 * pitch)) * edges, start + at)
    return in_room(track, 0.25, 0.1)


WISHES = {
    "nl": ("nl", "Hieperdepiep, hoera! Gefeliciteerd met je verjaardag!"),
    "de": ("de", "Hurra! Alles Gute zum Geburtstag!"),
    "fr": ("fr-fr", "Hourra! Joyeux anniversaire!"),
    "da": ("da", "Hurra! Tillykke med fødselsdagen!"),
    "en": ("en-gb", "Hip hip, hooray! Happy birthday to you!"),
}

OUT.mkdir(parents=True, exist_ok=True)
save(pop(340, 980, 0.085), "plop_kort.wav", 0.85)
save(pop(260, 700, 0.11), "plop_rond.wav", 0.85)
save(pop(480, 1350, 0.07), "plop_hoog.wav", 0.85)
save(in_room(applause(3.6, 34), 0.7, 0.5), "clapping.mp3", 0.7)
save(cheering(), "cheering.mp3", 0.75)
save(falling(), "cake_falling.mp3", 0.6)
save(landing(), "cake_shplut.mp3", 0.8)
for language, (voice, words) in WISHES.items():
    save(congratulations(voice, words), f"congrats_{language}.mp3", 0.85, fade=0.2)
save(bird(), "bird.wav", 0.6)
