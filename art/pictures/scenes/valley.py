import numpy as np
from mathutils import Matrix

from kit.house import cabin
from kit.materials import earth, grass, plain
from kit.nature import greens, height_at, noise, pines, scatter, sky, spread, terrain, tuft
from kit.shapes import ball, group, parts_of
from kit.stage import camera


LOOK = dict(haze=(120, 900, "#cfdbe6", 0.5), stops=-0.7, warmth=0.02)


def build():
    sky(27, -112, 0.24, dust=1.0, clouds=0.8, seed=5)

    def ground(X, Y):
        return (
            noise(X, Y, 3, 4, 0.02) * 3
            + np.clip(np.abs(X + np.sin(Y * 0.02) * 8) - 26, 0, 1000000000.0)
            * 0.34
            * (1 + noise(X, Y, 8, 5, 0.014) * 1.6)
            + np.clip(Y - 330, 0, 240) * 0.42 * (1 + noise(X, Y, 12, 8, 0.006, gain=0.58) * 2.9)
        )

    terrain(
        ground, -520, 520, -6, 900, 420, 420, earth("#4d5a2b", "#6b7339", "#55552f", 0.02, rock=70)
    )
    scatter(
        pines(),
        spread(
            ground,
            5200,
            -260,
            260,
            70,
            420,
            lambda X, Y: (ground(X, Y) > 6)
            & (ground(X, Y) < 95)
            & (noise(X, Y, 9, 3, 0.02) > -0.08),
        ),
        11,
        19,
    )
    scatter(
        pines() + greens(0.95),
        spread(ground, 60, -40, 46, 55, 120, lambda X, Y: np.abs(X) > 17),
        7,
        13,
        seed=9,
    )
    gm = grass("#46561f", "#a9b062", dryness=0.25)
    scatter(
        [tuft(80, 0.5, 0.42, seed=i, m=gm) for i in range(3)],
        spread(ground, 9000, -15, 15, 1.5, 18),
        0.7,
        1.3,
        seed=3,
    )
    for c, n in (("#f3f1e7", 700), ("#e9b93a", 500), ("#a884c9", 450)):
        f = parts_of(lambda: ball(0, 0, 0, 0.034, plain("fl", c, 0.6), 1))[0]
        f.data.transform(Matrix.Diagonal((1, 1, 0.45, 1)))
        f.data.transform(Matrix.Translation((0, 0, 0.44)))
        scatter(
            [f],
            spread(
                ground, n, -12, 12, 2.5, 20, lambda X, Y: noise(X, Y, int(c[1], 16), 3, 0.3) > 0.02
            ),
            0.8,
            1.3,
            tilt=0.1,
            seed=n,
        )
    for x, y, ro, k in (
        (-12, 62, 0.3, 0),
        (3, 74, 0.1, 1),
        (17, 60, -0.3, 0),
        (-6, 96, 0.2, 0),
        (14, 102, -0.1, 1),
    ):
        group(
            parts_of(cabin, kind=k, lit=0.5, pane=False), (x, y, height_at(ground, x, y) + 0.15), ro
        )
    camera((0, 0, height_at(ground, 0, 0) + 1.7), (1, 70, height_at(ground, 0, 70) + 8.5), 38)
