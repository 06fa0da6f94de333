import numpy as np

from kit.bars import bar
from kit.materials import earth, glowing, grass, plain, planks
from kit.nature import (
    greens,
    height_at,
    noise,
    pines,
    scatter,
    sky,
    spread,
    terrain,
    tuft,
)
from kit.shapes import ball, box, cylinder, group, parts_of
from kit.stage import camera
from kit.village import brick, slate

LOOK = dict(haze=(80, 2200, "#d9c0ba", 0.45), stops=-0.1, warmth=0.02)


def ground(x, y):
    """Returns the height of the ground: flat land with one hill."""
    hill = 24 * np.exp(-((np.maximum(y - 2, 0) / 38) ** 2) - (x / 90) ** 2)
    return hill + noise(x, y, 3, 4, 0.03) * 1.2


def steeple(high):
    box(-3, 3, 0, 6, 0, high * 0.55, brick())
    spire = cylinder(0, 3, high * 0.55, 4.3, high * 0.45, slate(), 4, r2=0.05)
    spire.rotation_euler = (0, 0, np.pi / 4)
    box(-2.5, 2.5, 6, 26, 0, high * 0.3, brick())


def bench():
    wood, iron = planks("slat", "#8a6540", "#b18a5c", 0.11, "X"), plain("iron", "#25282a", 0.5)
    for y in (-0.2, -0.06, 0.08):
        box(-0.85, 0.85, y, y + 0.11, 0.43, 0.47, wood)
    for z in (0.62, 0.78):
        box(-0.85, 0.85, -0.27, -0.24, z, z + 0.12, wood)
    for x in (-0.7, 0.7):
        bar((x, 0.16, 0), (x, 0.14, 0.43), 0.022, iron)
        bar((x, -0.3, 0), (x, -0.24, 0.92), 0.022, iron)
        bar((x, 0.16, 0.42), (x, -0.26, 0.42), 0.02, iron)


def build():
    """Shows a bench on a hill at sunset, with four distant church towers."""
    sky(8, -66, 0.42, dust=1.3, clouds=1.1, cloudcol="#ffd2b8", seed=47, cscale=0.9)
    terrain(ground, -700, 700, -6, 2600, 320, 320, earth("#4c4f2c", "#666b38", "#57492f", 0.02))
    bloom = grass("#3a3f22", "#9c6597", dry="#6f7040", dryness=0.4)
    near = lambda x, y: (np.hypot(x - 0.9, y - 4.4) > 1.5) & (np.abs(x - 1.4) > 0.7 - 0.02 * y)
    heather = [tuft(110, 0.34, 0.4, lean=0.5, width=0.013, seed=i, m=bloom) for i in range(3)]
    scatter(heather, spread(ground, 11000, -16, 18, 0.8, 30, near), 0.7, 1.3)
    moor = grass("#3f4a20", "#9a9a56", dryness=0.35)
    scatter(
        [tuft(80, 0.4, 0.45, seed=20, m=moor)],
        spread(ground, 3000, -16, 18, 1, 26, near),
        0.7,
        1.3,
        seed=6,
    )
    place = (0.9, 4.4, height_at(ground, 0.9, 4.4))
    group(parts_of(bench), place, 0.08)
    land = lambda x, y: noise(x, y, 9, 3, 0.006) > 0.0
    scatter(greens(0.95) + pines(), spread(ground, 5200, -420, 420, 70, 900, land), 8, 15, seed=3)
    for x, y, high in ((-105, 430, 46), (62, 360, 38), (-30, 760, 60), (215, 620, 54)):
        group(parts_of(steeple, high), (x, y, 0), 0.3)
    ball(-420, 2300, 640, 4.5, glowing("#ffffff", 30))
    pine = height_at(ground, -6.5, 12)
    scatter(pines(), np.array([(-6.8, 12, pine - 0.1), (-8.6, 14.5, pine - 0.6)]), 7, 9)
    camera(
        (0.3, -1.4, height_at(ground, 0.3, 0) + 1.7), (0.2, 30, height_at(ground, 0, 0) - 1.2), 30
    )
