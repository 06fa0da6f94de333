import math

import numpy as np

from kit.bars import bar
from kit.house import cabin
from kit.materials import earth, grass, plain, planks
from kit.nature import greens, noise, pines, scatter, sky, spread, terrain, tree, tuft
from kit.shapes import ball, box, cylinder, group, mesh, parts_of, prism
from kit.stage import camera

LOOK = dict(haze=(40, 300, "#e4e8dc", 0.3), stops=-0.65, saturation=1.0)


def ground(x, y):
    return noise(x, y, 3, 4, 0.08) * 0.35 * np.clip((np.hypot(x, y - 10) - 6) / 4, 0, 1)


def slide(colour):
    """Creates a slide from (0, 0, 1.55) down towards -Y."""
    steps = 24
    points = []
    for i in range(steps + 1):
        t = i / steps
        height = 1.5 * (0.5 + 0.5 * math.cos(math.pi * min(1, t * 1.08))) + 0.22
        points.append((-2.7 * t, height))
    across = [(-0.3, 0.2), (-0.27, 0.02), (0.27, 0.02), (0.3, 0.2)]
    corners = [(x, y, z + lift) for y, z in points for x, lift in across]
    faces = [
        (4 * i + k, 4 * i + k + 1, 4 * i + k + 5, 4 * i + k + 4)
        for i in range(steps)
        for k in range(3)
    ]
    sheet = mesh("slide", corners, faces, colour, smooth=True)
    sheet.modifiers.new("thick", "SOLIDIFY").thickness = 0.035


def tower(wood, colours):
    for x in (-0.75, 0.75):
        for y in (0, 1.5):
            box(x - 0.06, x + 0.06, y - 0.06, y + 0.06, 0, 3.0, wood)
    box(-0.85, 0.85, -0.1, 1.6, 1.5, 1.58, wood)
    roof = [(-1.05, 2.9), (0, 3.85), (1.05, 2.9), (1.0, 2.82), (0, 3.72), (-1.0, 2.82)]
    prism(roof[::-1], -0.25, 1.75, colours["red"])
    for height in (1.85, 2.15):
        bar((-0.75, 1.5, height), (0.75, 1.5, height), 0.03, wood)
        bar((-0.75, 0, height), (-0.75, 1.5, height), 0.03, wood)
    for i in range(5):
        height = 0.3 + i * 0.28
        bar((0.82, 0.35, height), (0.82, 1.15, height), 0.025, colours["yellow"])
    slide(colours["yellow"])
    box(-0.75, 0.75, 1.46, 1.52, 0.1, 1.2, colours["blue"])


def swings(wood, colours):
    for x in (0, 3.4):
        bar((x, -0.95, 0), (x, 0, 2.45), 0.06, wood)
        bar((x, 0.95, 0), (x, 0, 2.45), 0.06, wood)
    bar((-0.15, 0, 2.45), (3.55, 0, 2.45), 0.065, wood)
    rope = plain("rope", "#d9cfb8", 0.9)
    for x, swing, colour in ((1.0, 0.35, "red"), (2.4, -0.12, "blue")):
        for side in (-0.24, 0.24):
            bar((x + side, 0, 2.42), (x + side, swing, 0.55), 0.012, rope)
        box(x - 0.28, x + 0.28, swing - 0.1, swing + 0.1, 0.5, 0.54, colours[colour], 0.01)


def build():
    """Shows a wooden tower with a slide, two swings and a ball."""
    sky(33, -128, 0.22, dust=0.9, clouds=0.9, seed=12, cscale=1.1)
    terrain(ground, -70, 70, -3, 110, 220, 200, earth("#57602e", "#74803d", "#5f5432", 0.3))
    free = lambda x, y: np.hypot(x, y - 10) > 10
    scatter(pines(), spread(ground, 170, -60, 60, 28, 90, free), 12, 19)
    scatter(greens(1.05), spread(ground, 60, -36, 36, 18, 36, free), 7, 12, seed=3)
    sand = plain("sand", "#c8ac78", 0.95, noise=0.06, scale=30, bump=0.6)
    pit = cylinder(0.2, 9.6, -0.02, 5.6, 0.09, sand, 64)
    pit.scale = (1.12, 0.86, 1)
    green = grass("#435420", "#9aaa55", dryness=0.12)
    tufts = [tuft(80, 0.4, 0.2, seed=i, m=green) for i in range(3)]
    lawn = lambda x, y: np.hypot((x - 0.2) / 1.12, (y - 9.6) / 0.86) > 5.7
    scatter(tufts, spread(ground, 8500, -14, 14, 0.8, 19, lawn), 0.7, 1.2, seed=3)
    wood = planks("posts", "#a5794d", "#c99e6d", 0.12, "Z")
    colours = {
        name: plain(name, colour, 0.35, noise=0.01)
        for name, colour in (("red", "#e2562b"), ("yellow", "#f2b233"), ("blue", "#2f8fb3"))
    }
    group(parts_of(tower, wood, colours), (-1.7, 9.8, 0.05), 0.5)
    group(parts_of(swings, wood, colours), (1.0, 11.2, 0.05), -0.18)
    ball(1.3, 6.9, 0.24, 0.18, colours["red"])
    cylinder(-0.4, 6.4, 0.07, 0.1, 0.16, colours["blue"], 24, r2=0.13)
    for i in range(3):
        cylinder(-0.05 + i * 0.32, 6.1 + 0.1 * i, 0.06, 0.14, 0.17, sand, 24, r2=0.1)
    group(parts_of(cabin, kind=0, lit=0.4), (11.5, 23, 0.1), -0.3)
    shrubs = [tree("bush1_0", h=1), tree("bush2_1", h=1)]
    edge = lambda x, y: (np.hypot(x, y - 10) > 8.5) & (y > 13)
    scatter(shrubs, spread(ground, 60, -18, 18, 13, 22, edge), 0.8, 1.6, seed=5)
    camera((2.0, -0.9, 1.5), (-0.1, 10, 1.55), 30)
