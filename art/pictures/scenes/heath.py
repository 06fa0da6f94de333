import numpy as np

from kit.house import cabin
from kit.materials import earth, grass
from kit.nature import greens, height_at, noise, pines, scatter, sky, spread, terrain, tuft
from kit.shapes import group, parts_of
from kit.stage import camera

LOOK = dict(haze=(60, 500, "#dcd6e2", 0.5), stops=-0.3, warmth=0.03)


def ground(x, y):
    return noise(x, y, 3, 4, 0.025) * 5 + np.clip(y - 60, 0, 999) * 0.07


def from_path(x, y):
    return np.abs(x - 1.4 - np.sin(y * 0.11) * 2.6)


def build():
    """Shows flowering heather, a sandy path and a few trees."""
    sky(14, -104, 0.3, dust=1.4, clouds=0.8, seed=17)
    terrain(ground, -200, 200, -4, 330, 260, 260, earth("#c2ab80", "#b39a70", "#8f7c58", 0.6))
    bloom = grass("#3a3f22", "#9c6597", dry="#6f7040", dryness=0.38)
    heather = [tuft(110, 0.34, 0.42, lean=0.5, width=0.013, seed=i, m=bloom) for i in range(3)]
    near = spread(ground, 15000, -17, 18, 1.5, 34, lambda x, y: from_path(x, y) > 1.0)
    scatter(heather, near, 0.7, 1.35)
    moor = grass("#3f4a20", "#8d9450", dryness=0.3)
    patches = lambda x, y: (from_path(x, y) > 1.2) & (noise(x, y, 31, 3, 0.12) > 0.09)
    tufts = [tuft(80, 0.4, 0.5, seed=20 + i, m=moor) for i in range(2)]
    scatter(tufts, spread(ground, 9000, -17, 18, 2, 40, patches), 0.8, 1.4, seed=6)
    far = spread(ground, 16000, -75, 75, 30, 130, lambda x, y: from_path(x, y) > 1.2)
    scatter([tuft(60, 0.9, 0.5, lean=0.5, width=0.05, seed=9, m=bloom)], far, 1, 1.8)
    dry = grass("#5d5a30", "#c2b478", dryness=0.4)
    blades = spread(
        ground, 1200, -14, 15, 2, 26, lambda x, y: (from_path(x, y) > 0.8) & (from_path(x, y) < 1.9)
    )
    scatter([tuft(50, 0.25, 0.5, seed=5, m=dry)], blades, 0.7, 1.3)
    house = lambda x, y: (np.hypot(x + 13, y - 52) > 8) & (np.hypot(x - 14, y - 60) > 8)
    lonely = lambda x, y: (from_path(x, y) > 5) & house(x, y) & (noise(x, y, 9, 3, 0.05) > 0.06)
    scatter(pines(), spread(ground, 90, -60, 60, 24, 70, lonely), 6, 11)
    scatter(greens(0.9), spread(ground, 26, -40, 40, 20, 60, lonely), 5, 8, seed=4)
    scatter(pines(), spread(ground, 1500, -190, 190, 80, 240, house), 11, 18)
    for x, y, turn, kind in ((-13, 50, 0.35, 0), (14, 58, -0.25, 1)):
        place = (x, y, height_at(ground, x, y) + 0.15)
        group(parts_of(cabin, kind=kind, lit=0.9, pane=False), place, turn)
    camera(
        (1.3, -1.2, height_at(ground, 1.3, 0) + 1.9), (0.6, 40, height_at(ground, 0, 40) + 2), 30
    )
