import math

import numpy as np

from kit.bars import bar
from kit.materials import glowing, plain, planks
from kit.nature import chance, sky
from kit.shapes import ball, box, cylinder, group, parts_of, prism
from kit.stage import camera, lamp

LOOK = dict(stops=0.45, glow=0.2, warmth=0.02)


def arch(x, low, width, spring, depth=0.2, steps=14):
    """Returns the outline of a pointed window."""
    half = width / 2
    right = [
        (x + half - width * (1 - math.cos(a)), spring + width * math.sin(a))
        for a in np.linspace(0, math.pi / 3, steps)
    ]
    left = [(2 * x - px, pz) for px, pz in reversed(right[:-1])]
    return [(x - half, low), (x + half, low)] + right + left


def candle(x, y, z, height, radius=0.035):
    wax = plain("wax", "#f4e8cf", 0.45, noise=0.02)
    cylinder(x, y, z, radius, height, wax, 24)
    ball(x, y, z + height + 0.045, 0.014, glowing("#ffc267", 60), 2.3)
    ball(x, y, z + height - 0.012, radius * 0.9, glowing("#ffb45a", 1.5), 0.25)


def cello():
    """Creates a cello that leans on a chair. Its front faces -Y."""
    wood = plain("cello", "#a1502a", 0.18, noise=0.1, scale=5, spec=0.8)
    side = plain("rib", "#6f3219", 0.25, noise=0.05)
    black = plain("ebony", "#1a1513", 0.35)
    half = [
        (0.0, 0.0),
        (0.11, 0.005),
        (0.19, 0.05),
        (0.225, 0.14),
        (0.215, 0.24),
        (0.165, 0.31),
        (0.135, 0.355),
        (0.13, 0.42),
        (0.15, 0.47),
        (0.175, 0.53),
        (0.17, 0.62),
        (0.125, 0.7),
        (0.05, 0.735),
        (0.0, 0.74),
    ]
    outline = half + [(-x, z) for x, z in reversed(half[1:-1])]
    prism(outline, -0.06, 0.06, side)
    front = prism([(x * 1.03, 0.37 + (z - 0.37) * 1.02) for x, z in outline], -0.078, -0.058, wood)
    bevel = front.modifiers.new("b", "BEVEL")
    bevel.width, bevel.segments = 0.008, 3
    board = [(-0.016, 0.46), (0.016, 0.46), (0.012, 1.04), (-0.012, 1.04)]
    prism(board, -0.12, -0.1, black)
    bar((0, -0.09, 0.72), (0, -0.09, 1.1), 0.017, wood)
    ball(0, -0.09, 1.14, 0.032, wood)
    for z, sign in ((1.06, -1), (1.075, 1), (1.1, -1), (1.115, 1)):
        bar((0, -0.09, z), (sign * 0.06, -0.09, z), 0.007, black)
    box(-0.045, 0.045, -0.12, -0.078, 0.285, 0.3, black)
    prism([(-0.02, 0.05), (0.02, 0.05), (0.03, 0.22), (-0.03, 0.22)], -0.1, -0.085, black)
    for x in (-0.011, -0.004, 0.004, 0.011):
        bar((x, -0.095, 0.2), (x, -0.125, 0.3), 0.0012, plain("string", "#d9d2c0", 0.3))
        bar((x, -0.125, 0.3), (x * 0.7, -0.122, 1.05), 0.0012, plain("string", "#d9d2c0", 0.3))
    for x in (-0.085, 0.085):
        bar((x, -0.08, 0.27), (x * 0.82, -0.08, 0.37), 0.006, black)
    bar((0, 0, -0.28), (0, 0, 0), 0.006, plain("pin", "#b9bcbe", 0.3, metal=1))


def chair(wood, seat):
    box(-0.22, 0.22, -0.2, 0.22, 0.43, 0.48, seat, 0.02)
    box(-0.2, 0.2, 0.2, 0.24, 0.62, 0.95, seat, 0.02)
    for x in (-0.2, 0.2):
        bar((x, 0.21, 0), (x, 0.22, 0.95), 0.017, wood)
        bar((x, -0.18, 0), (x, -0.18, 0.45), 0.017, wood)


def stand(black):
    """Creates a music stand with a sheet of music."""
    bar((0, 0, 0), (0, 0, 1.05), 0.012, black)
    for angle in (0.5, 2.6, 4.7):
        bar((0, 0, 0.2), (0.24 * math.cos(angle), 0.24 * math.sin(angle), 0.01), 0.008, black)
    sheet = box(-0.24, 0.24, -0.005, 0.005, 0, 0.33, plain("paper", "#f5efe0", 0.8))
    sheet.location = (0, -0.02, 1.03)
    sheet.rotation_euler = (-0.35, 0, 0)
    for row in range(6):
        line = box(-0.2, 0.2, -0.007, -0.006, 0.04 + row * 0.045, 0.046 + row * 0.045, black)
        line.location = (0, -0.02, 1.03)
        line.rotation_euler = (-0.35, 0, 0)


def build():
    """Shows a cello and a hundred candles before a concert."""
    sky(-2.5, 60, 2.2, dust=1.2, clouds=0.6, seed=4)
    stone = plain("stone", "#cfc4b0", 0.9, noise=0.08, scale=5, bump=0.25)
    floor = planks("floor", "#6d6458", "#8d8374", 0.6, "X", 0.45, 0.3)
    box(-6, 6, -3, 7, -0.1, 0, floor)
    for x in (-5.2, 5.0):
        box(x, x + 0.2, -3, 7, 0, 7, stone)
    blue = glowing("#41597c", 0.34)
    for x in (-2.6, 0, 2.6):
        prism(arch(x, 1.3, 1.25, 3.4), 6.32, 6.36, blue)
    wall_with_windows(stone)
    wood, seat = planks("chair", "#5d3f28", "#7a5636", 0.1, "Z"), plain("seat", "#24476b", 0.9)
    black = plain("black", "#1b1c1e", 0.45)
    step = planks("step", "#7a5a3b", "#a17c55", 0.18, "X", 0.4)
    box(-3.2, 3.2, 2.6, 6.2, 0, 0.2, step)
    places = ((-1.7, 3.9, -0.5), (-0.62, 4.5, -0.18), (0.62, 4.5, 0.18), (1.75, 3.9, 0.5))
    for x, y, turn in places:
        group(parts_of(chair, wood, seat), (x, y, 0.2), turn)
        if x < 1:
            group(parts_of(stand, black), (x * 0.8, y - 0.75, 0.2), turn)
    instrument = group(parts_of(cello), (1.5, 3.2, 0.5), 0.2, 1.1)
    instrument.rotation_euler = (-0.2, 0.1, 0.25)
    for side in (-1, 1):
        for i in range(9):
            x = side * (2.15 + chance.uniform(0, 0.9))
            candle(x, 2.75 + i * 0.36, 0.2, chance.uniform(0.14, 0.42))
    for i in range(26):
        x = -3.1 + i * 0.25
        if abs(x) > 0.35:
            candle(x, 2.35 + chance.uniform(-0.12, 0.12), 0, chance.uniform(0.1, 0.3))
    for x in np.linspace(-3.6, 3.6, 15):
        candle(x, 6.0, 1.2, chance.uniform(0.16, 0.34))
    box(-4, 4, 5.85, 6.2, 1.1, 1.2, stone)
    for x, y, z, power in (
        (-2.6, 3.6, 0.75, 34),
        (2.6, 3.6, 0.75, 34),
        (-1.8, 2.2, 0.45, 16),
        (0, 2.2, 0.45, 16),
        (1.8, 2.2, 0.45, 16),
        (-2, 5.8, 1.7, 24),
        (0, 5.8, 1.7, 24),
        (2, 5.8, 1.7, 24),
    ):
        lamp(x, y, z, power, "#ffb45e", 0.25)
    camera((-0.75, -0.7, 1.25), (0.2, 4.0, 1.28), 30, fstop=3.5, focus=4.0)


def wall_with_windows(stone):
    """Creates a wall with three pointed windows."""
    edges = [-5.2]
    for x in (-2.6, 0, 2.6):
        edges += [x - 0.625, x + 0.625]
    edges.append(5.2)
    for left, right in zip(edges[::2], edges[1::2]):
        box(left, right, 6.2, 6.5, 0, 7, stone)
    for x in (-2.6, 0, 2.6):
        box(x - 0.625, x + 0.625, 6.2, 6.5, 0, 1.3, stone)
        top = arch(x, 1.3, 1.25, 3.4)[2:]
        for (x0, z0), (x1, z1) in zip(top, top[1:]):
            corners = [(x0, z0), (x0, 7), (x1, 7), (x1, z1)]
            prism(corners, 6.2, 6.5, stone)
        box(x - 0.025, x + 0.025, 6.25, 6.33, 1.3, 4.4, plain("mullion", "#8c8474", 0.9))
