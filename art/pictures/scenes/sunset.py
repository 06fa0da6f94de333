import numpy as np

from kit.materials import earth, glowing, grass, plain, planks, water
from kit.nature import height_at, noise, pines, scatter, sky, spread, terrain, tuft
from kit.house import cabin
from kit.shapes import ball, box, cylinder, group, mesh, parts_of
from kit.stage import camera, lamp

RATIO = 0.75
LOOK = dict(haze=(60, 700, "#f3c9a8", 0.5), stops=0.1, warmth=0.07, saturation=1.12)


def shore(x, y):
    return ((x - 2) / 60) ** 2 + ((y - 52) / 59) ** 2


def ground(x, y):
    bank = np.clip((shore(x, y) - 1) * 3, -1.5, 1.4) * 0.6
    hills = np.clip(y - 110, 0, 999) * 0.2 * (1 + noise(x, y, 5, 4, 0.006) * 2.2)
    return bank + hills + noise(x, y, 3, 4, 0.03) * np.clip(shore(x, y) - 1, 0, 3)


def lake():
    """Creates a lake with reeds, houses on its far shore, and a landing stage with two chairs."""
    terrain(ground, -330, 330, -8, 520, 280, 260, earth("#3c4526", "#56602f", "#3a3a1e"))
    surface = [(-120, -20, 0), (120, -20, 0), (120, 130, 0), (-120, 130, 0)]
    mesh("lake", surface, [(0, 1, 2, 3)], water("#173440", ripple=0.025, scale=0.7))
    wood = lambda x, y: (shore(x, y) > 1.12) & (noise(x, y, 9, 3, 0.03) > -0.14)
    scatter(pines(), spread(ground, 3200, -240, 240, 84, 380, wood), 13, 22)
    reeds = grass("#4a4a1c", "#a89a58", dryness=0.3)
    sides = lambda x, y: (np.abs(x) > 3.2) & (noise(x, y, 2, 3, 0.3) > -0.05)
    tufts = [tuft(60, 0.45, 1.15, lean=0.15, width=0.012, seed=i, m=reeds) for i in range(2)]
    flat = lambda x, y: 0 * x - 0.1
    scatter(tufts, spread(flat, 260, -10, 10, 3, 13, sides), 0.8, 1.4)
    for x, y, turn in ((-26, 99, 0.2), (-9, 102, 0.05), (24, 100, -0.2)):
        place = (x, y, height_at(ground, x, y) + 0.3)
        group(parts_of(cabin, kind=1, lit=2.2, pane=False), place, turn)
    landing = planks("landing", "#7d6c58", "#ab9a80", 0.16, "Y")
    post = plain("post", "#5a4c3e", 0.9)
    box(-1.0, 1.0, -4, 8.5, 0.42, 0.52, landing)
    box(-2.6, 2.6, 8.5, 12.5, 0.42, 0.52, landing)
    for x, y in [(a, b) for a in (-0.95, 0.95) for b in (0.6, 4.4, 8.3)] + [
        (a, b) for a in (-2.5, 2.5) for b in (8.6, 12.4)
    ]:
        cylinder(x, y, -1.2, 0.09, 2.2, post, 12)
    for x, turn in ((-1.0, 0.25), (0.75, -0.2)):
        group(parts_of(lounge_chair), (x, 10.6, 0.52), turn)
    cylinder(-0.12, 10.9, 0.52, 0.22, 0.4, post, 24)
    for x, y in ((-0.8, 6.2), (0.8, 3.0), (2.3, 8.9)):
        cylinder(x, y, 0.52, 0.075, 0.24, post, 16)
        ball(x, y, 0.66, 0.06, glowing("#ffc680", 16))
        lamp(x, y, 0.9, 7, size=0.08)


def lounge_chair():
    """Creates a wide wooden chair that faces +Y."""
    wood = planks("slat", "#a5764a", "#c99a6a", 0.09, "X")
    seat = box(-0.3, 0.3, -0.3, 0.32, 0, 0.035, wood)
    seat.location = (0, 0, 0.34)
    seat.rotation_euler = (0.16, 0, 0)
    back = box(-0.3, 0.3, -0.02, 0.02, 0, 0.82, wood)
    back.location = (0, -0.3, 0.3)
    back.rotation_euler = (0.38, 0, 0)
    for x in (-0.37, 0.37):
        box(x - 0.07, x + 0.07, -0.42, 0.36, 0.56, 0.59, wood)
        for y in (-0.3, 0.3):
            box(x - 0.02, x + 0.02, y - 0.04, y + 0.04, 0, 0.57, wood)


def build():
    """Shows the lake at sunset from the path to the landing stage."""
    sky(2.2, -28, 0.6, dust=3.2, clouds=1.0, cloudcol="#ffc79a", seed=19, cscale=1.1)
    lake()
    camera((0.5, -3.4, 2.35), (-0.2, 30, 2.75), 28)
