import math

import numpy as np

from kit.bars import bar
from kit.materials import earth, plain, planks
from kit.nature import greens, noise, pines, scatter, sky, spread, terrain, tree
from kit.shapes import ball, box, group, parts_of
from kit.stage import camera

LOOK = dict(haze=(50, 300, "#e6e8da", 0.3), stops=-0.5, warmth=0.02)


def ground(x, y):
    return noise(x, y, 3, 4, 0.08) * 0.3 * np.clip((np.abs(x) - 11) / 4, 0, 1) - 0.02


def racket(colour):
    """Creates a racket on the ground. Its handle points to -Y."""
    frame = plain("frame", colour, 0.25, noise=0.01)
    string = plain("string", "#f3efe2", 0.5)
    grip = plain("grip", "#2a2c2e", 0.8)
    oval = [
        (0.125 * math.cos(a), 0.165 * math.sin(a), 0.02) for a in np.linspace(0, 2 * math.pi, 41)
    ]
    for start, end in zip(oval, oval[1:]):
        bar(start, end, 0.0115, frame)
    for i in range(-6, 7):
        x = i * 0.0175
        reach = 0.165 * math.sqrt(max(0, 1 - (x / 0.125) ** 2))
        bar((x, -reach, 0.02), (x, reach, 0.02), 0.0014, string)
    for i in range(-8, 9):
        y = i * 0.0185
        reach = 0.125 * math.sqrt(max(0, 1 - (y / 0.165) ** 2))
        bar((-reach, y, 0.02), (reach, y, 0.02), 0.0014, string)
    for side in (-1, 1):
        bar((side * 0.075, -0.135, 0.02), (0, -0.27, 0.02), 0.01, frame)
    bar((0, -0.26, 0.02), (0, -0.5, 0.02), 0.017, grip)


def net(white, dark):
    for x in (-5.6, 5.6):
        bar((x, 0, 0), (x, 0, 1.1), 0.045, dark)
    for i in range(-46, 47):
        bar((i * 0.12, 0, 0.05), (i * 0.12, 0, 0.93), 0.005, dark)
    for height in np.arange(0.08, 0.93, 0.12):
        bar((-5.55, 0, height), (5.55, 0, height), 0.005, dark)
    box(-5.55, 5.55, -0.02, 0.02, 0.9, 0.98, white)
    box(-0.03, 0.03, -0.025, 0.025, 0, 0.95, white)


def build():
    """Shows a red tennis court in the morning, with a racket on the ground."""
    sky(30, -116, 0.22, dust=0.9, clouds=0.8, seed=13)
    terrain(ground, -70, 70, -4, 110, 160, 160, earth("#57602e", "#74803d", "#5f5432", 0.3))
    clay = plain("clay", "#a9573a", 0.95, noise=0.07, scale=5, bump=0.3)
    white = plain("line", "#f6f1e6", 0.8, noise=0.02)
    dark = plain("net", "#20302c", 0.7)
    box(-8.5, 8.5, -6, 31, -0.1, 0, clay)
    for x in (-5.4, -4.1, 4.1, 5.4):
        box(x - 0.035, x + 0.035, 1.0, 24.8, 0, 0.006, white)
    for y, reach in ((1.0, 5.4), (6.5, 4.1), (19.3, 4.1), (24.8, 5.4)):
        box(-reach, reach, y - 0.04, y + 0.04, 0, 0.006, white)
    box(-0.035, 0.035, 6.5, 19.3, 0, 0.006, white)
    group(parts_of(net, white, dark), (0, 12.9, 0))
    yellow = plain("ball", "#d9e23c", 0.85, noise=0.08, scale=60, bump=0.3)
    group(parts_of(racket, "#d8612c"), (0.05, 8.75, 0.005), -0.9, 1.5)
    for x, y in ((0.78, 8.9), (0.62, 9.5), (-0.8, 9.9), (2.6, 9.2), (-3.1, 10.4)):
        ball(x, y, 0.045, 0.045, yellow)
    fence = planks("fence", "#2d4a3c", "#3a5c4a", 0.14, "Z")
    for x in np.arange(-8.5, 8.6, 2.43):
        bar((x, 30.6, 0), (x, 30.6, 3.0), 0.04, fence)
    for y in np.arange(-4, 31, 2.43):
        for x in (-8.5, 8.5):
            bar((x, y, 0), (x, y, 3.0), 0.04, fence)
    for height in (1.0, 3.0):
        bar((-8.5, 30.6, height), (8.5, 30.6, height), 0.03, fence)
        for x in (-8.5, 8.5):
            bar((x, -4, height), (x, 30.6, height), 0.03, fence)
    bench = planks("bench", "#a5794d", "#c99e6d", 0.12, "Y")
    box(-7.6, -7.1, 9.5, 11.7, 0.4, 0.46, bench)
    for y in (9.8, 11.3):
        box(-7.55, -7.15, y, y + 0.08, 0, 0.4, bench)
    free = lambda x, y: (np.abs(x) > 10) | (y > 33)
    scatter(
        [tree("bush1_0", h=1), tree("bush2_1", h=1)],
        spread(ground, 260, -12, 12, 2, 34, lambda x, y: (np.abs(x) > 9.2) | (y > 31.5)),
        1.4,
        2.4,
        seed=5,
    )
    scatter(greens(1.05), spread(ground, 110, -40, 40, 8, 60, free), 7, 12, seed=3)
    scatter(pines(), spread(ground, 200, -60, 60, 40, 100, free), 13, 20)
    camera((0.7, 5.9, 1.45), (-0.05, 13.2, 0.5), 28)
