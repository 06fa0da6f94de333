import math

import numpy as np

from kit.house import cabin
from kit.materials import earth, glowing, plain, planks, water
from kit.nature import greens, noise, pines, scatter, sky, spread, terrain
from kit.shapes import ball, box, cylinder, group, mesh, parts_of
from kit.stage import camera, lamp


LOOK = dict(stops=0.1, saturation=0.95)


def build():
    sky(3, -40, 0.55, dust=2.2, clouds=0.9, seed=14, cscale=1.1)
    ground = (
        lambda X, Y: -1.2
        + np.clip(Y - 95, 0, 6) * 0.5
        + noise(X, Y, 4, 4, 0.02) * np.clip(Y - 100, 0, 60) * 0.25
    )
    terrain(ground, -400, 400, 60, 420, 160, 120, earth("#3f4a24", "#59652f"))
    mesh(
        "sea",
        [(-600, -20, 0), (600, -20, 0), (600, 110, 0), (-600, 110, 0)],
        [(0, 1, 2, 3)],
        water("#12323a", ripple=0.05, scale=0.8, stretch=(0.7, 2.4, 1)),
    )
    scatter(pines() + greens(), spread(ground, 900, -220, 220, 101, 190), 9, 17)
    pl = planks("walk", "#8a7c68", "#b5a68d", 0.17, "Y")
    box(-0.9, 0.9, -2, 62, 0.55, 0.66, pl)
    post = plain("post", "#6b5f50", 0.9)
    for y in range(0, 62, 4):
        for x in (-1, 1):
            cylinder(x * 0.95, y, -1, 0.1, 2.0, post, 12)
    for i, y in enumerate((13, 25, 37, 49)):
        for sd in (-1, 1):
            x = sd * 8.2
            box(sd * 1 if sd > 0 else -4.4, 4.4 if sd > 0 else -1, y - 0.7, y + 0.7, 0.5, 0.62, pl)
            group(
                parts_of(cabin, kind=(i + (sd > 0)) % 2, lit=1.2, pane=False),
                (x + sd * 2.9, y, 0.72),
                sd * math.pi / 2 * -1 if False else (math.pi / 2 if sd > 0 else -math.pi / 2) * -1,
            )
            for px in (-3, 3):
                for py in (-3.2, 3.2):
                    cylinder(x + sd * 2.9 + px, y + py, -1.5, 0.12, 2.3, post, 12)
    for y in range(3, 60, 8):
        cylinder(0.85, y, 0.66, 0.03, 0.7, post, 10)
        ball(0.85, y, 1.42, 0.07, glowing("#ffd596", 14))
        lamp(0.85, y, 1.45, 14, size=0.08)
    camera((0.1, -3.0, 2.5), (-0.2, 40, 2.3), 30)
