import math

import numpy as np

from kit.materials import earth, glowing, grass, plain, planks, water
from kit.nature import chance, greens, noise, scatter, sky, spread, terrain, tree, tuft
from kit.shapes import box, group, mesh, parts_of, prism
from kit.stage import camera, lamp
from kit.village import brick, gabled, thatch, window

LOOK = dict(haze=(70, 500, "#e3e2d4", 0.45), stops=-0.5, warmth=0.04)


def ground(x, y):
    """Returns the height of the ground: flat land with a canal on the left."""
    return np.clip((x + 3.2) * 0.8, -1.3, 0.0) + noise(x, y, 3, 4, 0.05) * 0.12


def barge():
    """Creates a flat black barge loaded with peat."""
    tar = planks("tar", "#241f1a", "#3a322a", 0.16, "Z")
    rim = plain("rim", "#d8892f", 0.5)
    outline = [(0, -5.4), (0.9, -4.4), (1.25, -2), (1.25, 3), (0.9, 4.8), (0, 5.4)]
    outline += [(-x, y) for x, y in outline[-2:0:-1]]
    count = len(outline)
    lower = [(x * 0.8, y * 0.92, 0) for x, y in outline]
    upper = [(x, y, 0.75 + 0.03 * abs(y) ** 1.6 * 0.4) for x, y in outline]
    sides = [(i, (i + 1) % count, (i + 1) % count + count, i + count) for i in range(count)]
    hull = mesh("hull", lower + upper, [tuple(range(count))] + sides, tar)
    hull.modifiers.new("thick", "SOLIDIFY").thickness = 0.07
    for i in range(count):
        (x, y, z), (a, b, c) = upper[i], upper[(i + 1) % count]
        edge = mesh(
            "rim", [(x, y, z), (a, b, c), (a, b, c + 0.08), (x, y, z + 0.08)], [(0, 1, 2, 3)], rim
        )
        edge.modifiers.new("thick", "SOLIDIFY").thickness = 0.1
    peat(-0.72, -2.6, 0.25, 4, 12, 4)


def peat(x, y, z, wide, long, high):
    """Creates a pile of dried peat."""
    turf = [
        plain("turf", colour, 0.98, noise=0.15, scale=14, bump=0.6)
        for colour in ("#3b2a1e", "#4a3626", "#2f221a")
    ]
    for row in range(high):
        for i in range(wide - row % 2):
            for j in range(long):
                o = box(-0.17, 0.17, -0.2, 0.2, 0, 0.15, turf[chance.randint(3)], 0.015)
                o.location = (x + (i + row % 2 / 2) * 0.37, y + j * 0.43, z + row * 0.155)
                o.rotation_euler = (0, 0, chance.uniform(-0.08, 0.08))


def barn():
    walls = brick("#7d4330", "#9a5a43")
    tar = planks("boards", "#2a2621", "#433b32", 0.18, "X")
    green = planks("green", "#2d5b46", "#3a6d55", 0.16, "X", 0.5)
    white = plain("white", "#f1ecdf", 0.5)
    gabled(10, 16, 2.7, 8.6, walls, thatch(), 0.4, 0.7)
    prism([(-4.55, 3.3), (4.55, 3.3), (0, 8.5)], -0.08, 0, tar)
    box(-1.75, 1.75, -0.1, 0.1, 0, 3.5, white)
    box(-1.6, 1.6, -0.12, 0.1, 0, 3.36, glowing("#b87a42", 0.35))
    for side in (-1, 1):
        leaf = box(0, 1.62, -0.05, 0.05, 0.03, 3.34, green)
        leaf.location = (side * 1.65, -0.12, 0)
        leaf.rotation_euler = (0, 0, -0.5 if side == 1 else math.pi + 0.5)
    for x in (-3.4, 3.4):
        window(x, 1.2, 1.0, 1.25, 1.8)
    window(0, 5.2, 0.9, 1.1, 1.2, y=-0.08)
    lamp(0, -1.0, 2.4, 60, size=0.3)


def build():
    """Shows an old peat barn on a canal, with a barge in front of it."""
    sky(15, -78, 0.3, dust=1.5, clouds=0.9, seed=27)
    terrain(ground, -200, 200, -6, 420, 320, 200, earth("#5b5a30", "#717238", "#5a4c31", 0.25))
    surface = [(-16, -12, -0.55), (-2, -12, -0.55), (-2, 420, -0.55), (-16, 420, -0.55)]
    mesh("canal", surface, [(0, 1, 2, 3)], water("#1b2f28", ripple=0.02, scale=1.2))
    group(parts_of(barn), (5.2, 14, 0), 0.32)
    group(parts_of(barge), (-5.2, 11.2, -0.75), -0.06)
    peat(0.2, 8.4, 0, 5, 4, 6)
    yard = plain("yard", "#a08e72", 0.95, noise=0.12, scale=30, bump=0.5)
    box(-2.6, 9, 5.5, 14.5, -0.1, 0.03, yard)
    reeds = grass("#4d5222", "#a9a25c", dryness=0.3)
    bank = spread(ground, 1800, -4.6, -2.9, 1, 70, lambda x, y: (y < 6.5) | (y > 17))
    scatter([tuft(60, 0.35, 0.8, lean=0.2, width=0.011, seed=i, m=reeds) for i in range(2)], bank)
    green = grass("#46591f", "#93a04c", dryness=0.2)
    lawn = lambda x, y: (x > -2.8) & ~((x > -2.9) & (x < 9.2) & (y > 5.2) & (y < 30))
    scatter(
        [tuft(80, 0.45, 0.3, seed=7 + i, m=green) for i in range(3)],
        spread(ground, 9000, -3, 24, 1, 40, lawn),
        0.7,
        1.3,
    )
    free = lambda x, y: ((x < -17) | (x > 16) | (y > 44)) & ~((x > -18) & (x < 0))
    scatter(greens(0.9), spread(ground, 120, -70, 70, 20, 120, free), 7, 12, seed=2)
    scatter(greens(0.85), spread(ground, 800, -200, 200, 150, 380), 9, 14, seed=3)
    oak = tree("oakL_0", h=11, val=0.95)
    oak.location = (15.5, 16, 0)
    camera((-2.0, -2.4, 1.9), (-0.2, 14, 2.6), 27)
