import numpy as np

from kit.estate import beeches, manor
from kit.materials import earth, grass, plain
from kit.nature import greens, noise, scatter, sky, spread, terrain, tuft
from kit.shapes import box, group, parts_of
from kit.stage import camera

LOOK = dict(haze=(30, 260, "#f3e3be", 0.3), stops=0.75, warmth=0.04, glow=0.18)


def ground(x, y):
    return noise(x, y, 3, 4, 0.06) * 0.4 * np.clip((np.abs(x) - 2) / 3, 0, 1)


def build():
    """Shows an avenue of beeches in the morning sun."""
    sky(24, -78, 0.4, dust=2.0, clouds=0.4, seed=9)
    terrain(ground, -80, 80, -5, 200, 200, 200, earth("#6a5a34", "#7f6f3c", "#5b4326", 0.4))
    box(
        -1.7,
        1.7,
        -5,
        90,
        -0.1,
        0.03,
        plain("drive", "#b9a07a", 0.95, noise=0.1, scale=50, bump=0.5),
    )
    rows = [(side * (5.6 + 0.3 * (i % 2)), 4.5 + i * 9) for i in range(9) for side in (-1, 1)]
    beeches(rows, 15, 18)
    leaves = grass("#6b3f1c", "#c98a3a", dry="#d9a650", dryness=0.5)
    under = lambda x, y: np.abs(x) > 1.8
    scatter(
        [tuft(40, 0.5, 0.06, lean=3.5, width=0.03, seed=i, m=leaves) for i in range(2)],
        spread(ground, 5200, -12, 12, 0.8, 40, under),
        0.7,
        1.3,
    )
    green = grass("#46591f", "#a3a654", dryness=0.2)
    scatter(
        [tuft(80, 0.45, 0.22, seed=7 + i, m=green) for i in range(3)],
        spread(ground, 3600, -14, 14, 1, 40, under),
        0.7,
        1.2,
        seed=5,
    )
    wood = lambda x, y: np.abs(x) > 17
    scatter(greens(1.0), spread(ground, 150, -70, 70, 6, 150, wood), 11, 17, seed=4)
    group(parts_of(manor), (0, 96, 0))
    camera((0.55, -1.8, 1.65), (-0.1, 20, 3.6), 28)
