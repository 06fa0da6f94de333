import numpy as np

from kit.estate import beeches, box_tree, leaves, manor
from kit.materials import earth, glowing, grass, plain
from kit.nature import greens, noise, pines, scatter, sky, spread, terrain, tuft
from kit.shapes import box, cylinder, group, parts_of
from kit.stage import camera, lamp

LOOK = dict(haze=(70, 500, "#d8d3d8", 0.35), stops=0.65, warmth=0.02)


def ground(x, y):
    return noise(x, y, 3, 4, 0.05) * 0.3 * np.clip((np.abs(x) - 8) / 8, 0, 1)


def estate(lit):
    terrain(ground, -120, 120, -5, 220, 200, 200, earth("#4c5a2a", "#66753a", "#57492f", 0.3))
    gravel = plain("gravel", "#b9a88c", 0.95, noise=0.1, scale=60, bump=0.5)
    box(-2.3, 2.3, -6, 24, -0.1, 0.03, gravel)
    cylinder(0, 27, -0.1, 8.6, 0.13, gravel, 64)
    green = grass("#3f5420", "#8fa04a", dryness=0.1)
    tufts = [tuft(80, 0.4, 0.16, seed=i, m=green) for i in range(3)]
    lawn = lambda x, y: (np.abs(x) > 2.45) & (np.hypot(x, y - 27) > 8.8)
    scatter(tufts, spread(ground, 12000, -17, 17, 1, 32, lawn), 0.7, 1.2, seed=3)
    group(parts_of(manor, lit), (0, 38, 0))
    beeches([(side * (8.3 + 0.06 * y), y) for y in (7, 15, 23.5) for side in (-1, 1)], 12.5, 14.5)
    clipped = leaves()
    for y in (5.2, 10.4, 15.6):
        for x in (-3.1, 3.1):
            box_tree(x, y, 0.5, clipped)
    free = lambda x, y: (np.abs(x) > 17) | (y > 56)
    scatter(pines(), spread(ground, 520, -90, 90, 50, 140, free), 11, 17, seed=6)
    scatter(greens(0.95), spread(ground, 420, -80, 80, 28, 130, free), 11, 18, seed=4)


def build():
    """Shows a manor with lit windows in the evening."""
    sky(-0.4, -58, 2.0, dust=1.6, clouds=0.9, seed=36)
    estate(lit=2.6)
    for y in (7.8, 13.0, 18.2):
        for x in (-2.5, 2.5):
            cylinder(x, y, 0, 0.05, 0.5, plain("light", "#26282a", 0.5), 16)
            cylinder(x, y, 0.5, 0.06, 0.12, glowing("#ffcf8a", 12), 16)
            lamp(x, y, 0.8, 16, size=0.08)
    lamp(0, 35.4, 3.2, 260, size=0.3)
    camera((0.9, -1.6, 1.75), (0, 30, 4.4), 33)
