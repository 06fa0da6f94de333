import numpy as np

from kit.house import cabin
from kit.materials import earth, glowing, grass, plain
from kit.nature import (
    chance,
    greens,
    height_at,
    noise,
    pines,
    scatter,
    sky,
    spread,
    terrain,
    tree,
    tuft,
)
from kit.shapes import cylinder, group, parts_of
from kit.stage import camera, lamp


def clearing(kind, dusk):
    """Creates a house among trees, with stepping stones to its veranda."""
    if dusk:
        sky(-0.6, 60, 1.9, dust=1.5, clouds=0.6, seed=8)
    else:
        sky(24, -128, 0.22, dust=1, clouds=0.6, seed=2)
    ground = (
        lambda X, Y: noise(X, Y, 3, 4, 0.08) * 0.8 * np.clip((np.hypot(X, Y - 12) - 8) / 6, 0, 1)
        + np.clip(Y - 26, 0, 99) * 0.06
    )
    terrain(ground, -70, 70, -3, 110, 200, 200, earth("#4c4a2a", "#66703a", "#57492f", 0.3))
    keep = lambda X, Y: np.hypot(X, Y - 14) > 9.5
    scatter(
        pines(),
        spread(ground, 300, -55, 55, 23, 90, lambda X, Y: keep(X, Y) & (np.hypot(X, Y - 14) > 11)),
        14,
        22,
    )
    scatter(
        greens(),
        spread(ground, 26, -26, 26, 17, 30, lambda X, Y: keep(X, Y) & (np.abs(X) > 8.5)),
        7,
        11,
        seed=3,
    )
    scatter(
        [tree("bush1_0", h=1, val=0.85), tree("bush2_1", h=1, val=0.85)],
        spread(ground, 80, -16, 16, 7, 24, lambda X, Y: np.abs(X) > 5.6),
        0.7,
        1.5,
        seed=8,
    )
    gm = grass("#34451a", "#8a9a4c", dryness=0.2)
    path = lambda X, Y: np.abs(X - (9.0 - Y) * 0.22)
    scatter(
        [tuft(80, 0.4, 0.3, seed=i, m=gm) for i in range(3)],
        spread(
            ground,
            7500,
            -13,
            13,
            1.0,
            17,
            lambda X, Y: (path(X, Y) > 0.85) & ~((np.abs(X) < 4.4) & (Y > 8.9)),
        ),
        0.6,
        1.3,
        seed=3,
    )
    st = plain("stone", "#b9b2a4", 0.9, noise=0.15, bump=0.3)
    for i in range(10):
        y = 1.6 + i * 0.8
        o = cylinder(0, 0, 0, 0.42, 0.08, st, 9)
        o.scale = (1.15, 0.72, 1)
        o.location = (
            (9 - y) * 0.22 + chance.uniform(-0.05, 0.05),
            y,
            height_at(ground, 0, y) + 0.03,
        )
        o.rotation_euler = (0, 0, chance.uniform(0, 3))
    group(parts_of(cabin, kind=kind, lit=2.2 if dusk else 0.5), (0, 12, 0.18), 0.0)
    if dusk:
        for x in (-3.2, 3.2):
            cylinder(x, 9.0, 0.1, 0.09, 0.35, glowing("#ffcf8a", 9))
            lamp(x, 8.7, 0.5, 22, size=0.1)
    camera((4.9, -1.3, 1.55), (-0.35, 12, 2.2), 31)
