import numpy as np

from kit.house import cabin
from kit.materials import earth, grass, water
from kit.nature import greens, height_at, noise, pines, scatter, sky, spread, terrain, tree, tuft
from kit.shapes import group, mesh, parts_of
from kit.stage import camera


LOOK = dict(haze=(70, 500, "#dfe6ea", 0.55), stops=0.4, warmth=0.03, saturation=0.92)


def build():
    sky(13, -62, 0.32, dust=1.2, clouds=0.7, seed=3)
    d = lambda X, Y: ((X - 4) / 34) ** 2 + ((Y - 34) / 23) ** 2
    free = (
        lambda X, Y: (np.hypot(X + 13, Y - 62) > 9)
        & (np.hypot(X - 4, Y - 65) > 9)
        & (np.hypot(X - 21, Y - 61) > 9)
    )
    ground = (
        lambda X, Y: np.clip((d(X, Y) - 1) * 2.2, -1.5, 1.4) * 0.5
        + np.clip(Y - 60, 0, 400) * 0.05
        + noise(X, Y, 3, 5, 0.03) * np.clip(d(X, Y) - 1, 0, 4) * 2.2
        + np.clip(Y - 110, 0, 1000000000.0) * 0.2 * (1 + noise(X, Y, 5, 4, 0.006) * 2.4)
    )
    terrain(ground, -260, 260, -6, 420, 260, 260, earth("#4a5a26", "#6d7a34", "#3a3a1e"))
    mesh(
        "lake",
        [(-80, -10, -0.12), (90, -10, -0.12), (90, 80, -0.12), (-80, 80, -0.12)],
        [(0, 1, 2, 3)],
        water(ripple=0.035, scale=0.9),
    )
    scatter(
        pines(),
        spread(
            ground,
            2600,
            -170,
            170,
            60,
            300,
            lambda X, Y: (d(X, Y) > 1.6) & (noise(X, Y, 9, 3, 0.03) > -0.12) & free(X, Y),
        ),
        13,
        21,
    )
    scatter(
        greens(),
        spread(ground, 90, -70, 75, 58, 76, lambda X, Y: (d(X, Y) > 1.5) & free(X, Y)),
        6,
        12,
    )
    scatter(
        [tree("bush1_0", h=1, val=0.8), tree("bush2_1", h=1, val=0.8)],
        spread(
            ground,
            140,
            -60,
            70,
            50,
            66,
            lambda X, Y: (d(X, Y) > 1.12)
            & (d(X, Y) < 1.5)
            & (np.abs(X + 13) > 5)
            & (np.abs(X - 4) > 5)
            & (np.abs(X - 21) > 5),
        ),
        0.8,
        1.8,
    )
    scatter(
        [
            tuft(
                60,
                0.5,
                1.0,
                lean=0.15,
                width=0.012,
                seed=i + 9,
                m=grass("#4a4a1c", "#a89a58", dryness=0.3),
            )
            for i in range(2)
        ],
        spread(
            ground,
            900,
            -20,
            20,
            6,
            18,
            lambda X, Y: (d(X, Y) > 0.96) & (d(X, Y) < 1.12) & (noise(X, Y, 2, 3, 0.2) > 0.02),
        ),
        0.8,
        1.4,
        seed=5,
    )
    for x, y, ro, k in ((-13, 58.5, 0.25, 0), (4, 61, -0.05, 1), (21, 57, -0.3, 0)):
        group(parts_of(cabin, kind=k, pane=False), (x, y, height_at(ground, x, y) + 0.1), ro)
    camera((-3, 3.5, 2.6), (2, 57, 3.6), 40)
