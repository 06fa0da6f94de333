import numpy as np

from kit.house import cabin
from kit.materials import earth, grass, plain, water
from kit.nature import chance, height_at, noise, scatter, sky, spread, terrain, tuft
from kit.shapes import box, cylinder, group, mesh, parts_of
from kit.stage import camera

LOOK = dict(haze=(90, 900, "#f2dcc4", 0.4), stops=-0.15, warmth=0.03, saturation=0.95)


def ground(x, y):
    """Returns the height of the sand, from the sea on the left to the dunes on the right."""
    dunes = np.clip(x - 13, 0, 40) * (0.28 + noise(x, y, 3, 4, 0.05) * 0.8)
    return np.clip((x + 1) * 0.055, -1.6, 0.9) + dunes + noise(x, y, 8, 4, 0.5) * 0.05


def build():
    """Shows houses on poles on a beach in the evening."""
    sky(7, -62, 0.42, dust=1.8, clouds=0.9, seed=6, cscale=1.0)
    terrain(ground, -120, 120, -6, 420, 420, 320, earth("#c8ad82", "#b99c72", "#a78b64", 0.5))
    sea = [(-1500, -20, 0), (30, -20, 0), (30, 2500, 0), (-1500, 2500, 0)]
    waves = water("#1f4f58", ripple=0.16, scale=0.6, stretch=(1.6, 0.4, 1), rough=0.06)
    mesh("sea", sea, [(0, 1, 2, 3)], waves)
    marram = grass("#5f6a3a", "#b9b57c", dry="#d8c88e", dryness=0.35)
    tufts = [tuft(90, 0.4, 0.8, lean=0.55, width=0.008, seed=i, m=marram) for i in range(3)]
    top = lambda x, y: noise(x, y, 21, 4, 0.1) > -0.02
    scatter(tufts, spread(ground, 9000, 15, 44, 3, 90, top), 0.8, 1.6)
    loose = lambda x, y: noise(x, y, 5, 3, 0.25) > 0.12
    scatter(tufts, spread(ground, 420, 3.5, 13, 2.5, 15, loose), 0.5, 1.1, seed=4)
    post = plain("post", "#5c4c3c", 0.95, bump=0.4)
    for row in range(5):
        y = 15 + row * 17
        for i in range(26):
            x = 3.5 - i * 0.62
            height = chance.uniform(0.9, 1.25) - i * 0.018
            cylinder(x, y + chance.uniform(-0.05, 0.05), -0.9, 0.13, height + 0.9, post, 10)
    stilt = plain("stilt", "#6b5f50", 0.9)
    for i in range(7):
        x, y = 10.5 + 0.4 * (i % 2), 19 + i * 12
        floor = height_at(ground, x, y) + 1.3
        for dx in (-3, 0, 3):
            for dy in (-3, 3):
                cylinder(x + dx, y + dy, floor - 2.4, 0.12, 2.4, stilt, 10)
        group(
            parts_of(cabin, kind=i % 2, lit=1.4, pane=False), (x + 3.2, y, floor), -np.pi / 2, 0.85
        )
        for step in range(6):
            left = x - 2.6 - step * 0.3
            box(
                left,
                left + 0.3,
                y - 0.6,
                y + 0.6,
                floor - 0.22 * step - 0.2,
                floor - 0.22 * step - 0.12,
                stilt,
            )
    camera((1.4, -3.0, height_at(ground, 1.4, -3) + 1.9), (-0.4, 40, 3.4), 30)
