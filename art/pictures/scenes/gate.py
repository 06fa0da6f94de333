import math

import numpy as np

from kit.materials import glowing, linear, material, output, plain, planks
from kit.nature import chance, sky
from kit.shapes import ball, box, cylinder, group, parts_of
from kit.stage import camera, lamp
from kit.woods import stones, woods

LOOK = dict(stops=0.35)
INNER, OUTER, SPRING = 0.95, 1.4, 1.5


def arch():
    """Creates the stones around a door."""
    greys = [
        plain(f"stone{i}", colour, 0.95, noise=0.16, scale=9, bump=0.5)
        for i, colour in enumerate(("#8b8678", "#77735f", "#989384"))
    ]

    def block(x, z, width, height, turn=0.0):
        depth = 0.34 + chance.uniform(-0.04, 0.05)
        colour = greys[chance.randint(3)]
        stone = box(-width / 2, width / 2, -depth, depth, -height / 2, height / 2, colour, 0.035)
        stone.location, stone.rotation_euler = (x, 0, z), (0, turn, 0)

    middle = (INNER + OUTER) / 2
    for side in (-1, 1):
        for i in range(4):
            width = OUTER - INNER + chance.uniform(-0.03, 0.12)
            block(side * (middle + 0.02), SPRING * (i + 0.5) / 4, width, SPRING / 4 - 0.015)
    count = 9
    for i in range(count):
        turn = math.pi * (i + 0.5) / count
        x, z = middle * math.cos(turn), SPRING + middle * math.sin(turn)
        block(x, z, OUTER - INNER + 0.04, math.pi * middle / count - 0.02, -turn)


def door():
    """Creates a door towards +X. Its hinge is at the origin."""
    wood = planks("door", "#6a4126", "#8f5d35", 0.2, "X", 0.6)
    iron = plain("iron", "#2f3437", 0.45, metal=1)
    width = 2 * INNER
    for i in range(10):
        x0, x1 = width * i / 10, width * (i + 1) / 10
        off = (x0 + x1) / 2 - INNER
        box(x0, x1, -0.04, 0.04, 0, SPRING + math.sqrt(max(0, INNER**2 - off**2)) - 0.03, wood)
    for z in (0.45, 1.55):
        box(0, width * 0.8, -0.055, 0.055, z - 0.05, z + 0.05, iron, 0.01)
    ball(width * 0.88, -0.09, 1.05, 0.06, iron)


def daylight():
    """Creates the light behind the door, which is brightest in the middle."""
    m, n = material("daylight")
    place = n("ShaderNodeTexCoord").outputs["Generated"]
    away = n("ShaderNodeVectorMath", {0: place, 1: (0.62, 0.5, 0.42)}, operation="DISTANCE")
    colour = n.ramp(
        away.outputs["Value"],
        [(0.0, linear("#fff3cf")), (0.22, linear("#ffcf7a")), (0.62, linear("#c8641c"))],
        "EASE",
    )
    output(n, n("ShaderNodeEmission", {0: colour, 1: 3.2}))
    return m


def lantern(x, y):
    iron = plain("lantern", "#2f3437", 0.45, metal=1)
    cylinder(x, y, 0, 0.035, 1.15, iron, 10)
    cylinder(x, y, 1.15, 0.1, 0.2, glowing("#ffb75c", 4), 12)
    cylinder(x, y, 1.35, 0.14, 0.1, iron, 12, r2=0.02)
    lamp(x, y - 0.25, 1.25, 26, "#ffb864", 0.1)


def build():
    """Shows a door in the woods with light behind it."""
    sky(-0.6, 60, 3.6, dust=1.5, clouds=0.6, seed=8)
    path = lambda x, y: np.abs(x - 0.12 * (6 - y)) > 0.55
    woods(lambda x, y: path(x, y) | (y > 6.2))
    group(parts_of(arch), (0, 6, 0), 0.0)
    group(parts_of(door), (-INNER, 6.05, 0), 0.85)
    box(-1.15, 1.15, 6.75, 6.8, 0, 2.45, daylight())
    lamp(0.1, 6.55, 1.3, 130, "#ffc56a", 0.4)
    flags = plain("flag", "#a39c8b", 0.9, noise=0.15, bump=0.3)
    for i in range(8):
        y = 0.9 + i * 0.66
        stone = cylinder(0, 0, 0, 0.38, 0.07, flags, 9)
        stone.scale, stone.location = (1.2, 0.75, 1), (0.12 * (6 - y), y, 0.03)
        stone.rotation_euler = (0, 0, chance.uniform(0, 3))
    stones([(-1.9, 5.7, 0.34), (-2.3, 5.2, 0.2), (1.9, 5.8, 0.28), (2.25, 5.4, 0.17)], "#77735f")
    lantern(-1.75, 4.3)
    lantern(1.75, 4.7)
    for _ in range(26):
        x, y, z = chance.uniform(-3, 3), chance.uniform(3, 8), chance.uniform(0.4, 3.2)
        ball(x, y, z, 0.011, glowing("#ffcf70", 9))
    camera((0.9, -0.9, 1.4), (-0.02, 6, 1.45), 36)
