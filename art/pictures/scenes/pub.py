import numpy as np

from kit.bars import bar
from kit.materials import earth, glowing, grass, plain, planks
from kit.nature import noise, pines, scatter, sky, spread, terrain, tuft
from kit.shapes import ball, box, cylinder, group, parts_of
from kit.stage import camera, lamp
from kit.village import broad, chimney, door, plaster, slate, window

LOOK = dict(haze=(50, 700, "#b4bccb", 0.5), stops=0.35, warmth=0.01)


def ground(x, y):
    hills = np.clip(y - 60, 0, 300) * 0.5 * (0.75 + noise(x, y, 12, 6, 0.006) * 1.6)
    return hills + noise(x, y, 3, 4, 0.05) * 0.5 * np.clip((np.hypot(x, y - 14) - 12) / 6, 0, 1)


def inn():
    """Creates a low white inn."""
    white, stone = plaster("#f1ece0"), plain("stone", "#6d6a66", 0.9, noise=0.15, scale=6, bump=0.4)
    broad(13, 6.5, 2.9, 5.9, white, slate())
    box(-6.52, 6.52, -0.04, 0.2, 0, 0.5, stone)
    for x in (-5.0, -3.1, 1.7, 3.5, 5.3):
        window(x, 1.0, 1.1, 1.15, 2.6, frame="#24476b")
    door(-0.7, 1.1, 2.2, "#8c2f22")
    for x in (-4.7, 4.9):
        chimney(x, 3.25, 5.2, 1.9, stone)
    iron = plain("iron", "#22262a", 0.5)
    bar((-1.9, 0, 2.75), (-1.9, -1.1, 2.75), 0.025, iron)
    board = plain("sign", "#c8622c", 0.5)
    box(-1.94, -1.86, -1.05, -0.4, 1.95, 2.62, board, 0.01)
    cylinder(-1.95, -0.72, 2.12, 0.16, 0.02, plain("stag", "#f4e6c4", 0.5), 32, axis="X")
    for x in (-1.5, 0.15):
        ball(x, -0.2, 2.25, 0.1, glowing("#ffd08a", 16))
        lamp(x, -0.45, 2.2, 34, size=0.1)
    for x in (-4.05, 2.6, 4.4):
        lamp(x, -0.8, 1.5, 22, "#ffbf73", 0.4)


def table(wood):
    """Creates a table with a bench on each side."""
    box(-0.9, 0.9, -0.38, 0.38, 0.7, 0.76, wood)
    for y in (-0.68, 0.68):
        box(-0.9, 0.9, y - 0.14, y + 0.14, 0.42, 0.47, wood)
    for x in (-0.65, 0.65):
        bar((x, -0.72, 0), (x, 0.2, 0.72), 0.035, wood)
        bar((x, 0.72, 0), (x, -0.2, 0.72), 0.035, wood)


def pint(x, y, z):
    cylinder(x, y, z, 0.032, 0.11, plain("ale", "#a5541c", 0.08, noise=0.01, spec=0.9), 24, r2=0.04)
    cylinder(x, y, z + 0.11, 0.04, 0.02, plain("foam", "#f7eedb", 0.8), 24)


def barrel(x, y, oak, iron):
    for low, r0, r1 in ((0, 0.25, 0.33), (0.43, 0.33, 0.25)):
        cylinder(x, y, low, r0, 0.43, oak, 40, r2=r1)
    for z, r in ((0.1, 0.285), (0.72, 0.285), (0.34, 0.327), (0.5, 0.327)):
        cylinder(x, y, z, r + 0.004, 0.04, iron, 40)


def build():
    """Shows an inn below hills in the evening."""
    sky(-0.5, -55, 2.0, dust=1.5, clouds=1.1, seed=52)
    terrain(
        ground, -320, 320, -5, 620, 260, 260, earth("#4c4e2c", "#5f6636", "#5c5038", 0.05, rock=150)
    )
    gravel = plain("yard", "#7d7260", 0.95, noise=0.14, scale=40, bump=0.5)
    box(-8, 8, 3.0, 14, -0.1, 0.03, gravel)
    group(parts_of(inn), (0.6, 13.5, 0.03), 0.12)
    wood = planks("bench", "#6d5238", "#8f6f4c", 0.12, "Y", 0.5)
    for x, y, turn in ((2.3, 6.0, 0.35), (-3.7, 8.4, -0.2), (5.4, 9.6, 0.1)):
        group(parts_of(table, wood), (x, y, 0.03), turn)
        lamp(x, y, 1.15, 5, size=0.06)
        cylinder(x, y, 0.79, 0.04, 0.1, glowing("#ffb861", 5), 20)
    for x, y in ((1.85, 5.75), (2.65, 5.9), (2.35, 6.25)):
        pint(x, y, 0.79)
    oak, iron = (
        planks("barrel", "#7a5432", "#9c7146", 0.09, "XY"),
        plain("hoop", "#33383c", 0.4, metal=1),
    )
    for x, y in ((-4.6, 11.6), (-5.35, 11.9)):
        barrel(x, y, oak, iron)
    for i in range(34):
        stone = plain("wall", ("#77746f", "#8a867f", "#66635f")[i % 3], 0.9, noise=0.1, bump=0.4)
        for row in range(3):
            x = -13 + i * 0.42 + row * 0.2
            if x < -6.2 or x > 1e3:
                box(x, x + 0.4, 6.4, 6.85, row * 0.27, row * 0.27 + 0.25, stone, 0.05)
    green = grass("#3a4a1f", "#8a9a4c", dryness=0.2)
    tufts = [tuft(80, 0.4, 0.3, seed=i, m=green) for i in range(3)]
    lawn = lambda x, y: (y < 2.9) | (np.abs(x) > 8.1)
    scatter(tufts, spread(ground, 7000, -18, 18, 0.8, 24, lawn), 0.7, 1.3, seed=3)
    heather = grass("#3a3f22", "#8a5d88", dry="#6f7040", dryness=0.4)
    scatter(
        [tuft(60, 0.9, 0.5, lean=0.5, width=0.05, seed=9, m=heather)],
        spread(ground, 9000, -90, 90, 34, 150),
        1,
        2,
    )
    free = lambda x, y: (np.abs(x) > 11) & (noise(x, y, 9, 3, 0.03) > 0.0)
    scatter(pines(), spread(ground, 420, -110, 110, 20, 170, free), 9, 16, seed=3)
    camera((-1.3, -1.2, 1.65), (0.6, 13, 2.7), 29)
