import numpy as np

from kit.house import pavilion
from kit.materials import earth, glowing, grass, plain
from kit.nature import greens, noise, pines, scatter, sky, spread, terrain, tree, tuft
from kit.shapes import box, cylinder, group, parts_of
from kit.stage import camera, lamp

LOOK = dict(stops=0.35)


def ground(x, y):
    return noise(x, y, 3, 4, 0.08) * 0.4 * np.clip((np.hypot(x, y - 14) - 10) / 6, 0, 1)


def build():
    """Shows the reception in the evening, with a broad path to its door."""
    sky(-0.8, -52, 2.1, dust=1.6, clouds=0.8, seed=15)
    terrain(ground, -80, 80, -3, 110, 200, 200, earth("#4c4a2a", "#66703a", "#57492f", 0.3))
    free = lambda x, y: (np.abs(x) > 10) | (y > 25)
    scatter(pines(), spread(ground, 260, -60, 60, 24, 90, free), 14, 23)
    scatter(greens(0.95), spread(ground, 24, -26, 26, 16, 28, free), 7, 11, seed=3)
    green = grass("#34451a", "#8a9a4c", dryness=0.18)
    tufts = [tuft(80, 0.4, 0.24, seed=i, m=green) for i in range(3)]
    walk = lambda x, y: np.abs(x + 1.4 - (11 - y) * 0.28)
    lawn = lambda x, y: (walk(x, y) > 1.5) & ~((np.abs(x) < 7) & (y > 10.4))
    scatter(tufts, spread(ground, 9000, -15, 15, 1, 19, lawn), 0.6, 1.2, seed=3)
    slab = plain("slab", "#a39c8f", 0.85, noise=0.1, scale=12, bump=0.25)
    for i in range(13):
        y = 1.0 + i * 0.78
        box(-1.35, 1.35, -0.34, 0.34, 0, 0.05, slab).location = (-1.4 + (11 - y) * 0.28, y, 0.02)
        if i % 3 == 1:
            for side in (-1.75, 1.75):
                x = -1.4 + (11 - y) * 0.28 + side
                cylinder(x, y, 0, 0.05, 0.5, plain("light", "#26282a", 0.5), 16)
                cylinder(x, y, 0.5, 0.055, 0.1, glowing("#ffcf8a", 12), 16)
                lamp(x, y, 0.75, 9, size=0.08)
    group(parts_of(pavilion, lit=2.2), (0, 14, 0.2))
    shrubs = [tree("bush1_0", h=1, val=0.9), tree("bush2_1", h=1, val=0.9)]
    beds = lambda x, y: np.abs(x) > 6.9
    scatter(shrubs, spread(ground, 70, -12, 12, 11, 16, beds), 0.7, 1.3, seed=8)
    for x in (-5.6, 5.2):
        cylinder(x, 11.4, 0.2, 0.3, 0.5, plain("pot", "#3b3d3f", 0.7), 32, r2=0.38)
        bay = tree("bush1_1", h=1.3)
        bay.location = (x, 11.4, 0.65)
    camera((4.4, -0.8, 1.6), (-0.4, 14, 1.75), 29)
