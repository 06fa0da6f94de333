import math

import numpy as np

from kit.house import cabin
from kit.materials import earth, grass, plain, planks, water
from kit.nature import height_at, noise, scatter, sky, spread, terrain, tuft
from kit.shapes import box, cylinder, group, mesh, parts_of
from kit.stage import camera


LOOK = dict(haze=(80, 900, "#cfe0ea", 0.35), stops=-0.8, warmth=0.02)


def build():
    sky(34, -115, 0.2, dust=0.8, clouds=0.9, seed=11, cscale=1.0)

    def ground(X, Y):
        c = np.clip((Y - 60) / 30, 0, 1)
        d = (1 - c) * (
            np.abs(noise(X + Y * 0.4, Y * 0.7, 3, 4, 0.05)) * 9 + noise(X, Y, 7, 3, 0.2) * 0.5
        ) + np.clip(np.abs(X - 2 - np.sin(Y * 0.09) * 3) - 1.4, 0, 4) * 0.45 * (1 - c)
        return d - c * 1.6

    terrain(ground, -160, 160, -4, 130, 420, 300, earth("#b9a279", "#c9b48a", "#a8926a", 0.5))
    mesh(
        "sea",
        [(-900, 84, -1.1), (900, 84, -1.1), (900, 3500, -1.1), (-900, 3500, -1.1)],
        [(0, 1, 2, 3)],
        water("#1f5a66", ripple=0.25, scale=0.5, stretch=(0.35, 1.6, 1), rough=0.12),
    )
    gm = grass("#5d6a3a", "#b7b57a", dry="#d8c88e", dryness=0.35)
    cl = [tuft(90, 0.35, 0.75, lean=0.55, width=0.007, seed=i, m=gm) for i in range(4)]
    path = lambda X, Y: np.abs(X - 2 - np.sin(Y * 0.09) * 3)
    scatter(
        cl,
        spread(
            ground,
            16000,
            -34,
            40,
            2,
            62,
            lambda X, Y: (path(X, Y) > 1.5) & (noise(X, Y, 21, 4, 0.14) > 0.0),
        ),
        0.7,
        1.5,
    )
    pl = planks("walk", "#9a8a73", "#c9bba2", 0.16, "Y")
    for i in range(230):
        y = 1 + i * 0.19
        x = 2 + math.sin(y * 0.09) * 3
        o = box(-0.75, 0.75, -0.08, 0.08, 0, 0.04, pl)
        o.location = (x, y, height_at(ground, x, y) + 0.08)
        o.rotation_euler = (0, 0, -math.atan(0.27 * math.cos(y * 0.09)))
    fm = plain("post", "#8d7f6a", 0.9)
    for i in range(16):
        y = 2 + i * 2.6
        for sd in (-1, 1):
            x = 2 + math.sin(y * 0.09) * 3 + sd * 0.95
            cylinder(x, y, height_at(ground, x, y) - 0.2, 0.045, 1.1, fm, 12)
    for x, y, ro, k in ((-19, 46, 0.5, 0), (21, 50, -0.45, 1), (-36, 58, 0.6, 1)):
        group(
            parts_of(cabin, kind=k, lit=0.01, pane=False),
            (x, y, height_at(ground, x, y) + 0.3),
            ro,
            0.95,
        )
    camera((2.1, -0.5, height_at(ground, 2, 0) + 1.75), (3, 40, height_at(ground, 2, 0) + 1.1), 28)
