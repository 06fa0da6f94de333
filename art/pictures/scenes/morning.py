import math

import numpy as np

from kit.bars import ring
from kit.house import house_materials
from kit.materials import earth, plain, planks, water
from kit.nature import chance, noise, pines, scatter, sky, spread, terrain, tree
from kit.shapes import ball, box, cylinder, group, mesh, parts_of
from kit.stage import camera

RATIO = 1
LOOK = dict(haze=(60, 800, "#f6d6b8", 0.45), stops=0.3, warmth=0.05, saturation=1.15)


def ground(x, y):
    shore = np.clip((np.abs(x) - 70) * 0.1, -1, 3) + np.clip((y - 130) * 0.1, -1, 3)
    hills = np.clip(y - 150, 0, 999) * 0.22 * (1 + noise(x, y, 5, 4, 0.006) * 2.2)
    return shore - 0.6 + hills


def plate(x, y, z, radius, china):
    cylinder(x, y, z, radius * 0.62, 0.012, china, 64, r2=radius)


def croissant(x, y, z, turn):
    """Seven rolls of dough along an arc, thick in the middle."""
    crust = plain("crust", "#b86d2a", 0.36, noise=0.2, scale=70, bump=0.35)

    def rolls():
        for i in range(9):
            t = i / 8 * 2 - 1
            thick = 0.031 * math.cos(t * 1.25) + 0.005
            roll = ball(
                0.062 * math.sin(t * 1.5), 0.05 * math.cos(t * 1.5), thick, thick, crust, 0.86
            )
            roll.scale = (0.62, 1.05, 0.86)
            roll.rotation_euler = (0, 0, -t * 1.5)

    group(parts_of(rolls), (x, y, z), turn)


def build():
    """Coffee and a croissant on the rail of the veranda, the lake waking up behind them."""
    sky(8, -38, 0.42, dust=2.4, clouds=0.9, cloudcol="#ffdcb8", seed=27, cscale=1.0)
    terrain(ground, -420, 420, 40, 620, 240, 200, earth("#46522a", "#5f6b34"))
    surface = [(-300, -30, -2.2), (300, -30, -2.2), (300, 400, -2.2), (-300, 400, -2.2)]
    mesh("lake", surface, [(0, 1, 2, 3)], water("#1c3f48", ripple=0.03, scale=0.6))
    wood = lambda x, y: ground(x, y) > 0.4
    scatter(pines(), spread(ground, 3600, -330, 330, 120, 420, wood), 11, 20)
    branch = tree("pineM_1", h=9, val=0.8)
    branch.location = (-5.2, 9.5, -3)

    house = house_materials()
    table = planks("table", "#94683f", "#bd8f60", 0.11, "X", 0.42)
    box(-1.2, 1.2, -0.6, 0.62, 0.7, 0.74, table, 0.006)
    box(-6, 6, 2.2, 2.28, 0.62, 0.7, house["dark"])
    for x in np.arange(-6, 6.1, 1.5):
        box(x - 0.04, x + 0.04, 2.2, 2.28, -1, 0.66, house["dark"])

    china = plain("china", "#f3efe6", 0.18, noise=0, spec=0.7)
    blue = plain("glaze", "#1f3f7d", 0.2, noise=0.02, spec=0.7)
    plate(-0.13, 0.08, 0.74, 0.085, china)
    cylinder(-0.13, 0.08, 0.75, 0.034, 0.062, blue, 64, r2=0.046)
    cylinder(-0.13, 0.08, 0.8095, 0.0435, 0.004, plain("coffee", "#5a3218", 0.12, noise=0.05), 64)
    cylinder(
        -0.13, 0.08, 0.8133, 0.031, 0.001, plain("foam", "#d9b07c", 0.5, noise=0.1, scale=120), 48
    )
    handle = parts_of(cup_handle, blue)
    group(handle, (-0.086, 0.07, 0.782), -0.35)
    plate(0.16, 0.1, 0.74, 0.12, china)
    croissant(0.155, 0.075, 0.757, 0.35)
    for x, y in ((0.085, 0.05), (0.1, 0.025), (0.235, 0.045)):
        ball(x, y, 0.765, 0.0095, plain("berry", "#b3182c", 0.35, noise=0.1, scale=60))
    spoon = plain("steel", "#c9c9c9", 0.2, metal=1)
    stick = box(-0.003, 0.003, -0.05, 0.05, 0, 0.002, spoon)
    stick.location, stick.rotation_euler = (-0.2, 0.03, 0.756), (0.05, 0, 0.5)
    for i in range(3):
        stem = tree(f"bush{1 + i % 2}_0", h=0.15 + 0.02 * i, val=1.0)
        stem.location = (0.42 + 0.012 * i, 0.36 + chance.uniform(-0.01, 0.01), 0.84)
    cylinder(0.43, 0.36, 0.74, 0.036, 0.11, china, 40, r2=0.028)
    camera((0.03, -0.44, 1.05), (0.02, 0.4, 0.755), 36, fstop=3.2, focus=0.7)


def cup_handle(colour):
    hoop = ring((0, 0, 0), 0.02, 0.0048, colour)
    hoop.rotation_euler = (math.pi / 2, 0, 0)
    hoop.scale = (1, 1.1, 1)
