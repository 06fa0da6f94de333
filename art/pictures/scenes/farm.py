import math

import numpy as np

from kit.bars import bar
from kit.materials import earth, grass, plain, planks
from kit.nature import chance, greens, noise, scatter, sky, spread, terrain, tree, tuft
from kit.shapes import ball, box, cylinder, group, parts_of
from kit.stage import camera
from kit.village import gabled, tiles, window

LOOK = dict(haze=(50, 320, "#e8e6d6", 0.35), stops=-0.85, warmth=0.03)


def ground(x, y):
    return noise(x, y, 3, 4, 0.08) * 0.3 * np.clip((np.hypot(x, y - 9) - 9) / 5, 0, 1) - 0.02


def wheel(x, y, radius, width, red, black):
    cylinder(x, y, radius - width / 2, radius, width, black, 40, axis="X")
    cylinder(x, y, radius - width / 2 - 0.01, radius * 0.6, width + 0.02, red, 32, axis="X")
    for i in range(22):
        a = i * math.pi / 11
        lug = box(-width / 2, width / 2, -0.03, 0.03, -0.03, 0.03, black)
        lug.location = (x, y + radius * math.cos(a), radius + radius * math.sin(a))
        lug.rotation_euler = (a, 0, 0)


def tractor():
    """Creates an old tractor. Its front faces -Y."""
    green, red = plain("paint", "#3d8b46", 0.3, noise=0.02), plain("rim", "#e2a52f", 0.4)
    black, metal = plain("tyre", "#222325", 0.85), plain("metal", "#9a9fa2", 0.35, metal=1)
    box(-0.3, 0.3, -1.75, -0.2, 0.75, 1.3, green, 0.09)
    box(-0.24, 0.24, -1.78, -1.74, 0.82, 1.22, metal)
    box(-0.2, 0.2, -1.6, 0.7, 0.5, 0.8, black)
    for x in (-0.72, 0.72):
        wheel(x, 0.55, 0.68, 0.3, red, black)
        wheel(x * 0.9, -1.35, 0.36, 0.18, red, black)
        fender = [
            (0.8 * math.cos(a) + 0.0, 0.68 + 0.8 * math.sin(a)) for a in np.linspace(0.3, 2.5, 14)
        ]
        for (y0, z0), (y1, z1) in zip(fender, fender[1:]):
            bar((x, 0.55 + y0, z0), (x, 0.55 + y1, z1), 0.05, green)
            bar((x * 0.82, 0.55 + y0, z0), (x * 0.82, 0.55 + y1, z1), 0.05, green)
    box(-0.22, 0.22, 0.25, 0.65, 1.0, 1.08, black, 0.03)
    box(-0.22, 0.22, 0.62, 0.68, 1.05, 1.4, black, 0.03)
    bar((0, -0.2, 1.2), (0, 0.0, 1.5), 0.018, metal)
    ring = cylinder(0, 0.02, 1.49, 0.2, 0.025, black, 32)
    ring.rotation_euler = (-0.7, 0, 0)
    bar((0.2, -1.2, 1.3), (0.2, -1.2, 1.95), 0.035, metal)
    for x in (-0.26, 0.26):
        ball(x, -1.72, 1.08, 0.085, plain("lamp", "#fdf3d2", 0.1, spec=0.9))


def bale(x, y, z, turn, straw, twine):
    def parts():
        box(-0.5, 0.5, -0.25, 0.25, 0, 0.4, straw, 0.03)
        for at in (-0.2, 0.2):
            box(at - 0.008, at + 0.008, -0.256, 0.256, -0.002, 0.406, twine)

    group(parts_of(parts), (x, y, z), turn)


def barn():
    red, white = planks("boards", "#9c3a28", "#b84e36", 0.2, "XY"), plain("white", "#f3eee2", 0.5)
    gabled(9, 13, 3.4, 7.4, red, tiles("#4a3f3a", "#655650"))
    box(-1.7, 1.7, -0.08, 0.05, 0, 3.1, white)
    box(-1.55, 1.55, -0.1, 0.05, 0, 2.95, plain("dark", "#2a211a", 0.9))
    for x in (-2.45, 2.45):
        box(x - 0.78, x + 0.78, -0.16, -0.06, 0, 3.0, red)
        for start, end in (
            ((-0.74, 0.05), (0.74, 2.95)),
            ((0.74, 0.05), (-0.74, 2.95)),
            ((-0.74, 0.05), (-0.74, 2.95)),
            ((0.74, 0.05), (0.74, 2.95)),
            ((-0.74, 0.08), (0.74, 0.08)),
            ((-0.74, 2.92), (0.74, 2.92)),
        ):
            bar((x + start[0], -0.18, start[1]), (x + end[0], -0.18, end[1]), 0.05, white)
    window(0, 4.7, 1.0, 1.1)


def build():
    """Shows a red barn, bales of straw and a tractor."""
    sky(31, -116, 0.22, dust=1.0, clouds=0.9, seed=18)
    terrain(ground, -80, 80, -4, 130, 220, 200, earth("#57602e", "#74803d", "#5f5432", 0.3))
    yard = plain("yard", "#a98f6b", 0.95, noise=0.12, scale=30, bump=0.5)
    cylinder(0.4, 9.5, -0.1, 8.2, 0.12, yard, 64)
    group(parts_of(barn), (2.4, 15.5, 0), -0.12)
    straw = plain("straw", "#c9a24c", 0.98, noise=0.2, scale=55, bump=0.9)
    twine = plain("twine", "#b8452e", 0.8)
    for row, count in enumerate((5, 4, 3, 1)):
        for i in range(count):
            bale(
                -5.3 + i * 1.04 + row * 0.5,
                8.4 + chance.uniform(-0.05, 0.05),
                row * 0.41,
                chance.uniform(-0.05, 0.05),
                straw,
                twine,
            )
            if row < 2:
                bale(
                    -5.2 + i * 1.04 + row * 0.5,
                    8.95,
                    row * 0.41,
                    chance.uniform(-0.05, 0.05),
                    straw,
                    twine,
                )
    bale(-1.9, 6.3, 0.02, 0.7, straw, twine)
    group(parts_of(tractor), (1.75, 7.7, 0.02), -0.62, 1.12)
    rail = planks("rail", "#e9e0cc", "#f4eddd", 0.12, "Z")
    for x in np.arange(5.6, 16, 1.9):
        y = 8 - (x - 5.6) * 0.12
        box(x - 0.06, x + 0.06, y - 0.06, y + 0.06, 0, 1.15, rail)
        for z in (0.45, 0.95):
            bar((x, y, z), (x + 1.9, y - 0.23, z), 0.045, rail)
    green = grass("#435420", "#9aaa55", dryness=0.12)
    tufts = [tuft(80, 0.4, 0.22, seed=i, m=green) for i in range(3)]
    lawn = lambda x, y: np.hypot(x - 0.4, y - 9.5) > 8.2
    scatter(tufts, spread(ground, 7000, -18, 18, 0.5, 26, lawn), 0.7, 1.2, seed=3)
    free = lambda x, y: np.hypot(x - 2, y - 18) > 15
    scatter(greens(1.05), spread(ground, 150, -60, 60, 18, 80, free), 7, 12, seed=3)
    apple = tree("ashM_1", h=5.5, val=1.05)
    apple.location = (-8.5, 13, 0)
    camera((-1.0, -1.0, 1.6), (0.2, 9, 1.75), 28)
