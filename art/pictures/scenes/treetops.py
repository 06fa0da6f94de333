import math

import numpy as np

from kit.bars import bar
from kit.materials import earth, plain, planks
from kit.nature import greens, noise, pines, scatter, sky, spread, terrain
from kit.shapes import box, cylinder, mesh
from kit.stage import camera

LOOK = dict(haze=(40, 340, "#dfe6da", 0.35), stops=-0.45, warmth=0.03)
HIGH = 14.5


def middle(y):
    return 0.5 + 3.2 * np.sin(np.maximum(y - 3, 0) * 0.075)


def ground(x, y):
    return noise(x, y, 3, 4, 0.03) * 3


def walkway():
    deck = planks("deck", "#9a7c58", "#c9a87c", 0.16, "Y", 0.6)
    wood = planks("rail", "#8a5f3a", "#b5834f", 0.1, "Z")
    rope = plain("rope", "#d8cdb4", 0.8)
    steps = np.arange(-4, 46, 2.0)
    sides = [[(float(middle(y)) + side * 0.95, float(y)) for y in steps] for side in (-1, 1)]
    floor = [(x, y, HIGH) for line in sides for x, y in line]
    count = len(steps)
    mesh("deck", floor, [(i, i + count, i + count + 1, i + 1) for i in range(count - 1)], deck)
    for line in sides:
        for (x, y), (then, next_y) in zip(line, line[1:]):
            bar((x, y, HIGH - 0.12), (then, next_y, HIGH - 0.12), 0.11, wood)
            bar((x, y, HIGH + 1.12), (then, next_y, HIGH + 1.12), 0.05, wood)
            for height in (0.2, 0.42, 0.64, 0.86):
                bar((x, y, HIGH + height), (then, next_y, HIGH + height), 0.012, rope)
        for x, y in line:
            box(x - 0.05, x + 0.05, y - 0.05, y + 0.05, HIGH - 0.25, HIGH + 1.14, wood)
    for y in (8, 20, 32):
        x = float(middle(y))
        for side in (-1, 1):
            bar((x + side * 2.4, y, 0), (x + side * 0.9, y, HIGH - 0.1), 0.16, wood)


def lookout():
    """Creates a round tower with a conical roof."""
    wood = planks("tower", "#8a5f3a", "#b5834f", 0.14, "XY")
    roof = plain("roof", "#c8622c", 0.7, noise=0.05)
    x, y = float(middle(47)), 47
    cylinder(x, y, HIGH - 0.2, 3.4, 0.25, wood, 12)
    cylinder(x, y, HIGH + 4.0, 3.9, 2.2, roof, 12, r2=0.1)
    for i in range(12):
        angle = i * math.pi / 6 + 0.26
        foot = (x + 3.1 * math.cos(angle), y + 3.1 * math.sin(angle))
        bar((*foot, 0), (*foot, HIGH + 4.1), 0.13, wood)
        then = (x + 3.1 * math.cos(angle + math.pi / 6), y + 3.1 * math.sin(angle + math.pi / 6))
        for height in (0.4, 0.75, 1.12):
            if i not in (7, 8):
                bar((*foot, HIGH + height), (*then, HIGH + height), 0.04, wood)


def build():
    """Shows a path between treetops, high above the ground."""
    sky(24, -98, 0.26, dust=1.2, clouds=0.8, seed=14)
    terrain(ground, -150, 150, -10, 330, 120, 120, earth("#3d4524", "#525c2e", "#4a4026", 0.2))
    walkway()
    lookout()
    away = lambda x, y: np.abs(x - middle(y))
    clear = lambda x, y: (
        (away(x, y) > 4.2)
        & (np.hypot(x - middle(47), y - 47) > 9)
        & ~((y > 24) & (np.abs(x + 1) < 7))
    )
    scatter(greens(1.05), spread(ground, 110, -30, 30, 4, 60, clear), 13, 17.5, seed=3)
    scatter(pines(), spread(ground, 130, -40, 40, 6, 80, clear), 15, 21, seed=5)
    scatter(pines() + greens(1.0), spread(ground, 3400, -150, 150, 62, 320), 12, 19, seed=7)
    camera((0.35, -1.9, HIGH + 1.7), (1.5, 20, HIGH + 0.9), 27)
