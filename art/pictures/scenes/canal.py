import math

import numpy as np

from kit.house import cabin
from kit.materials import earth, grass, plain, planks, water
from kit.nature import greens, noise, scatter, sky, spread, terrain, tree, tuft
from kit.shapes import box, cylinder, group, mesh, parts_of
from kit.stage import camera

LOOK = dict(haze=(90, 700, "#dbe4e6", 0.5), stops=-0.35, warmth=0.03)


def ground(x, y):
    return np.clip((np.abs(x) - 4.6) * 0.7, -1.2, 0.75) + noise(x, y, 3, 4, 0.05) * 0.25


def windmill():
    thatch = plain("thatch", "#5a5248", 0.95, noise=0.12, scale=20, bump=0.5)
    white = plain("white", "#ece6d8", 0.7)
    wood = planks("mill", "#4a2f20", "#6b4630", 0.14, "Z")
    cylinder(0, 0, 0, 3.4, 2.6, wood, 8, r2=3.1)
    cylinder(0, 0, 2.6, 3.1, 7.4, thatch, 8, r2=1.75)
    cylinder(0, 0, 10, 1.9, 1.6, thatch, 16, r2=0.7)
    box(-4.1, 4.1, -4.1, 4.1, 2.6, 2.75, wood)
    hub = (0, -2.3, 10.7)
    for turn in range(4):
        sail = parts_of(sail_of, white, wood)
        arm = group(sail, hub)
        arm.rotation_euler = (0, turn * math.pi / 2 + 0.42, 0)


def sail_of(white, wood):
    box(-0.09, 0.09, -0.1, 0.1, 0, 8.2, wood)
    box(0.09, 1.15, -0.03, 0.0, 1.6, 8.1, white)
    for height in np.arange(1.6, 8.2, 0.65):
        box(0.0, 1.2, -0.06, -0.03, height, height + 0.05, wood)


def build():
    """Shows a canal through meadows, with houses and a distant windmill."""
    sky(17, -70, 0.27, dust=1.2, clouds=1.0, seed=33, cscale=1.1)
    terrain(ground, -260, 260, -6, 700, 320, 200, earth("#4f5c2b", "#6f7a38", "#4a4a2a", 0.2))
    surface = [(-7, -10, 0), (7, -10, 0), (7, 720, 0), (-7, 720, 0)]
    mesh("canal", surface, [(0, 1, 2, 3)], water("#16332f", ripple=0.02, scale=1.2))
    reeds = grass("#4d5222", "#a9a25c", dryness=0.3)
    bank = spread(ground, 2600, -6.2, 6.2, 2, 60, lambda x, y: np.abs(x) > 4.5)
    scatter([tuft(60, 0.4, 0.8, lean=0.2, width=0.011, seed=i, m=reeds) for i in range(2)], bank)
    meadow = grass("#46591f", "#93a04c", dryness=0.2)
    field = spread(ground, 9000, -24, 24, 2, 34, lambda x, y: np.abs(x) > 5.6)
    scatter([tuft(80, 0.5, 0.35, seed=7 + i, m=meadow) for i in range(3)], field, 0.7, 1.3)
    yards = [(-14.5, 26, 0), (-14.5, 42, 1), (-14.5, 58, 0), (15, 50, 1), (15, 68, 0)]
    for x, y, kind in yards:
        turn = math.pi / 2 if x < 0 else -math.pi / 2
        group(parts_of(cabin, kind=kind, lit=1.1, pane=False), (x, y, 0.85), turn)
    free = lambda x, y: np.min([np.hypot(x - a - a * 0.3, y - b) for a, b, _ in yards], 0) > 8
    mill = lambda x, y: np.hypot(x + 14, y - 132) > 12
    rows = lambda x, y: free(x, y) & mill(x, y) & (np.abs(x) > 9) & (noise(x, y, 5, 3, 0.03) > 0.02)
    scatter(greens(0.9), spread(ground, 90, -60, 60, 30, 190, rows), 6, 10, seed=2)
    scatter(greens(0.85), spread(ground, 700, -250, 250, 260, 420), 9, 14, seed=3)
    for y in (12, 21, 33, 47):
        willow = tree("ashM_0", h=5.2, val=0.95)
        willow.location = (7.6, y, 0.6)
    wood = planks("landing", "#8a7c68", "#b5a68d", 0.17, "Y")
    for _, y, _ in yards[:3]:
        box(-7.2, -3.6, y - 0.8, y + 0.8, 0.28, 0.36, wood)
        cylinder(-3.8, y - 0.6, -0.6, 0.06, 1.5, wood, 10)
    group(parts_of(windmill), (-14, 132, 0.6), 0.35, 1.3)
    boat()
    camera((1.2, -2.4, 2.5), (-1.2, 40, 2.6), 32)


def boat():
    hull = plain("hull", "#2f5d57", 0.4)
    inside = planks("thwart", "#9a6f45", "#c29261", 0.12, "X")
    outline = [(0, -2.1), (0.62, -1.5), (0.78, 0), (0.7, 1.5), (0, 1.9), (-0.7, 1.5), (-0.78, 0)]
    outline.append((-0.62, -1.5))
    lower = [(x * 0.7, y * 0.85, 0.0) for x, y in outline]
    upper = [(x, y, 0.52) for x, y in outline]
    count = len(outline)
    sides = [(i, (i + 1) % count, (i + 1) % count + count, i + count) for i in range(count)]

    def parts():
        mesh("hull", lower + upper, [tuple(range(count))] + sides, hull)
        for y in (-0.8, 0.5):
            box(-0.7, 0.7, y, y + 0.28, 0.34, 0.4, inside)

    group(parts_of(parts), (-2.4, 13.5, -0.12), 0.15)
