import math

import numpy as np

from kit.bars import bar
from kit.materials import earth, grass, plain, planks, water
from kit.nature import greens, noise, scatter, sky, spread, terrain, tree, tuft
from kit.shapes import box, group, mesh, parts_of
from kit.stage import camera
from scenes.canal import windmill

LOOK = dict(haze=(60, 500, "#e0e6dc", 0.45), stops=-0.3, warmth=0.03)


def bend(y):
    return -1.5 + 7 * np.sin(np.maximum(y - 4, 0) * 0.028)


def ground(x, y):
    return np.clip((np.abs(x - bend(y)) - 5.2) * 0.55, -1.3, 0.7) + noise(x, y, 3, 4, 0.05) * 0.25


def canoe(colour):
    """Creates a canoe along Y, with a paddle across it."""
    skin, wood = (
        plain("hull", colour, 0.3, noise=0.02),
        planks("seat", "#a5794d", "#c99e6d", 0.1, "X"),
    )
    rim = plain("rim", "#e9dcc2", 0.5)
    rows, around = 31, 13
    v = []
    for i in range(rows):
        t = i / (rows - 1) * 2 - 1
        half = 0.43 * (1 - t * t) ** 0.62 + 0.004
        top = 0.36 + 0.24 * abs(t) ** 4
        for j in range(around):
            a = math.pi * j / (around - 1)
            v.append(
                (-half * math.cos(a), 2.45 * t, top - (top - 0.03 * abs(t)) * math.sin(a) ** 0.7)
            )
    f = [
        (i * around + j, i * around + j + 1, (i + 1) * around + j + 1, (i + 1) * around + j)
        for i in range(rows - 1)
        for j in range(around - 1)
    ]
    hull = mesh("canoe", v, f, skin, smooth=True)
    hull.modifiers.new("thick", "SOLIDIFY").thickness = 0.025
    for side in (0, around - 1):
        for i in range(rows - 1):
            bar(v[i * around + side], v[(i + 1) * around + side], 0.02, rim)
    for y in (-1.1, 1.0):
        box(-0.36, 0.36, y - 0.13, y + 0.13, 0.27, 0.3, wood)
    bar((-0.62, -0.3, 0.42), (0.7, 0.25, 0.42), 0.016, wood)
    blade = box(-0.09, 0.09, -0.25, 0.25, -0.008, 0.008, wood, 0.005)
    blade.location = (0.86, 0.32, 0.42)
    blade.rotation_euler = (0, 0, -1.18)


def build():
    """Shows canoes at a landing stage on a river."""
    sky(21, -96, 0.26, dust=1.2, clouds=0.9, seed=34)
    terrain(ground, -200, 200, -7, 420, 320, 260, earth("#4f5c2b", "#6f7a38", "#4a4a2a", 0.2))
    surface = [(-30, -12, -0.1), (30, -12, -0.1), (30, 420, -0.1), (-30, 420, -0.1)]
    mesh("river", surface, [(0, 1, 2, 3)], water("#1d3a30", ripple=0.03, scale=1.0))
    reeds = grass("#4d5222", "#a9a25c", dryness=0.3)
    off = lambda x, y: np.abs(x - bend(y))
    landing = lambda x, y: ~((x > 1) & (y < 10))
    edge = lambda x, y: (off(x, y) > 4.7) & (off(x, y) < 6.3) & landing(x, y)
    scatter(
        [tuft(60, 0.4, 0.8, lean=0.2, width=0.011, seed=i, m=reeds) for i in range(2)],
        spread(ground, 9000, -16, 18, 1, 80, edge),
    )
    green = grass("#46591f", "#93a04c", dryness=0.18)
    field = lambda x, y: (off(x, y) > 6.0) & landing(x, y)
    scatter(
        [tuft(80, 0.5, 0.33, seed=7 + i, m=green) for i in range(3)],
        spread(ground, 9000, -24, 24, 1, 45, field),
        0.7,
        1.3,
    )
    wood = planks("landing", "#8a7c68", "#b5a68d", 0.17, "Y")
    box(0.9, 7, 3.2, 5.4, 0.18, 0.26, wood)
    for y in (3.3, 5.3):
        for x in (1.0, 3.0):
            box(x - 0.07, x + 0.07, y - 0.07, y + 0.07, -1.2, 0.75, wood)
    for x, y, turn, colour in (
        (-0.75, 4.6, 0.22, "#c8512c"),
        (-2.9, 7.6, -0.32, "#2f7f76"),
        (0.1, 10.6, 0.5, "#e0a52f"),
    ):
        group(parts_of(canoe, colour), (x, y, -0.2), turn)
    trees = lambda x, y: (off(x, y) > 9) & (np.hypot(x + 20, y - 100) > 14)
    scatter(greens(1.0), spread(ground, 260, -70, 70, 16, 150, trees), 7, 13, seed=2)
    scatter(greens(0.9), spread(ground, 900, -200, 200, 150, 400, trees), 9, 15, seed=3)
    for x, y, high in ((-11.5, 14, 7.5), (11.5, 19, 8)):
        willow = tree("ashM_0", h=high, val=1.0)
        willow.location = (x, y, 0.4)
    group(parts_of(windmill), (-18, 104, 0.6), 0.4, 1.25)
    camera((1.5, -1.6, 2.15), (-1.3, 16, 0.9), 28)
