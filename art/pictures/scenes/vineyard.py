import numpy as np

from kit.bars import bar
from kit.materials import earth, grass, plain, planks
from kit.nature import (
    greens,
    height_at,
    noise,
    scatter,
    sky,
    spread,
    terrain,
    tree,
    tuft,
)
from kit.shapes import ball, box, group, parts_of
from kit.stage import camera
from kit.village import broad, chimney, plaster, tiles, window
from scenes.bicycles import bicycle

LOOK = dict(haze=(70, 600, "#efe0c6", 0.5), stops=-0.25, warmth=0.05)


def ground(x, y):
    """Returns the height of the ground: low hills beside a river."""
    return (
        noise(x, y, 3, 3, 0.012) * 9 * np.clip((y - 10) / 60, 0, 1) + np.clip(y - 14, 0, 90) * 0.09
    )


def build():
    """Shows vines on a low hill, and a bicycle on the path."""
    sky(13, -72, 0.32, dust=1.7, clouds=0.8, seed=25)
    terrain(ground, -220, 220, -5, 480, 260, 240, earth("#6f6a3a", "#868048", "#8a7450", 0.3))
    vine = [tree("bush1_0", h=1, val=1.05), tree("bush2_1", h=1, val=1.0, tint=(1, 0.95, 0.6))]
    post = planks("post", "#7d6446", "#a18662", 0.06, "Z")
    rows = [row for row in np.arange(-33, 34, 2.6) if abs(row - 0.9) > 1.4]
    plants = []
    for row in rows:
        for y in np.arange(4.6, 76, 0.62):
            if y > 6 + 0.12 * abs(row):
                plants.append((row, y, height_at(ground, row, y) + 0.35))
        for y in np.arange(5.4, 60, 4.4):
            low = height_at(ground, row, y)
            bar((row, y, low), (row, y, low + 1.75), 0.045, post)
    scatter(vine, np.array(plants), 1.05, 1.45, seed=4)
    fruit = ball(0, 0, 0, 0.05, plain("grape", "#4a2a50", 0.3, spec=0.6), 1.7)
    near = [p for p in plants if p[1] < 16]
    bunches = np.array(
        [(x + s * 0.42, y, z + h) for x, y, z in near for s, h in ((-1, 0.25), (1, 0.4))]
    )
    scatter([fruit], bunches, 0.8, 1.3, seed=9)
    green = grass("#5b6428", "#b3ad5c", dryness=0.3)
    tufts = [tuft(80, 0.4, 0.24, seed=i, m=green) for i in range(3)]
    path = lambda x, y: (np.abs(x - 0.9) > 0.85) & (y > 0.6)
    scatter(tufts, spread(ground, 11000, -16, 16, 0.8, 34, path), 0.7, 1.2, seed=3)
    group(parts_of(bicycle, "#2f6f8f"), (1.75, 4.3, 0.03), 1.05).rotation_euler[1] = 0.06

    def farm():
        broad(15, 7, 3.6, 6.6, plaster("#ead9b8"), tiles())
        for x in (-5.4, -2.6, 2.6, 5.4):
            window(x, 1.0, 1.0, 1.5)
        box(-0.9, 0.9, -0.1, 0.1, 0, 2.6, plain("gate", "#5a3b28", 0.6))
        chimney(4.4, 3.5, 5.8, 2.0, plaster())

    group(parts_of(farm), (-9, 84, height_at(ground, -9, 84) - 0.2), 0.12)
    free = lambda x, y: (np.hypot(x + 9, y - 86) > 13) & (noise(x, y, 6, 3, 0.02) > -0.02)
    scatter(greens(0.95), spread(ground, 90, -60, 60, 82, 118, free), 8, 13, seed=2)
    scatter(greens(0.9), spread(ground, 1500, -220, 220, 112, 460, free), 9, 15, seed=3)
    camera((0.75, -1.5, 1.75), (0.2, 24, 2.2), 28)
