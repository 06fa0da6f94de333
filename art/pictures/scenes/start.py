import numpy as np
from mathutils import Matrix

from kit.house import a_frame
from kit.materials import earth, grass, plain
from kit.nature import greens, height_at, noise, pines, scatter, sky, spread, terrain, tree, tuft
from kit.shapes import ball, group, parts_of
from kit.stage import camera

# The image fills the upper two thirds of a phone and a wide header on a tablet, so the house is in
# the middle.
RATIO = 0.75
LOOK = dict(haze=(30, 260, "#f1dfc0", 0.45), stops=0.05, warmth=0.04)


def ground(x, y):
    return noise(x, y, 3, 4, 0.05) * 1.1 + np.clip(y - 34, 0, 999) * 0.16


def from_path(x, y):
    return np.abs(x - 0.4 - np.sin(y * 0.16 + 0.5) * 1.7)


def meadow(lit):
    """Creates a path through flowers to a house at the edge of the woods."""
    terrain(ground, -110, 110, -4, 190, 260, 240, earth("#6b5f3c", "#7a7440", "#5b4c31", 0.3))
    clear = lambda x, y: np.hypot(x, (y - 27) * 0.8) > 10
    scatter(pines(), spread(ground, 900, -90, 90, 34, 170, clear), 17, 28)
    edge = lambda x, y: clear(x, y) & (np.abs(x) > 8.5)
    scatter(pines(), spread(ground, 36, -24, 24, 17, 34, edge), 14, 22, seed=5)
    scatter(greens(1.0), spread(ground, 30, -26, 26, 15, 36, edge), 6, 10, seed=3)
    shrubs = [tree("bush1_0", h=1, val=0.9), tree("bush2_1", h=1, val=0.9)]
    by_house = lambda x, y: (np.abs(x) > 4.8) & (np.abs(x) < 12)
    scatter(shrubs, spread(ground, 70, -12, 12, 17, 30, by_house), 0.8, 1.7, seed=8)
    green = grass("#3f5220", "#a3a654", dryness=0.25)
    open_land = lambda x, y: (from_path(x, y) > 0.75) & ~((np.abs(x) < 4.4) & (y > 18.4))
    tufts = [tuft(80, 0.42, 0.42, seed=i, m=green) for i in range(3)]
    scatter(tufts, spread(ground, 11000, -12, 12, 1.0, 25, open_land), 0.7, 1.4, seed=3)
    for colour, seed in (("#f4f1e6", 11), ("#f0b53a", 12), ("#d9799a", 13)):
        flower = ball(0, 0, 0, 0.03, plain("petal", colour, 0.6))
        flower.data.transform(Matrix.Translation((0, 0, 0.46)) @ Matrix.Diagonal((1, 1, 0.5, 1)))
        patches = lambda x, y: open_land(x, y) & (noise(x, y, seed, 3, 0.3) > 0.0)
        scatter([flower], spread(ground, 500, -7, 7, 2, 16, patches), 0.8, 1.25, seed=seed)
    group(parts_of(a_frame, lit=lit), (0.6, 22, height_at(ground, 0, 21) + 0.35), 0.16)


def build():
    """Shows the house from the path in the morning."""
    sky(15, -74, 0.34, dust=1.8, clouds=0.5, seed=4)
    meadow(lit=1.6)
    camera((0.5, -1.6, height_at(ground, 0.5, 0) + 1.75), (0.3, 22, 4.6), 31)
