"""Creates old houses of brick or plaster, with roofs of tiles, thatch or slate."""

import math

import numpy as np

from kit.materials import glowing, linear, material, output, plain, planks
from kit.shapes import box, cylinder, group, parts_of, prism


def brick(a="#8a4a35", b="#a5634a", joint="#b9ab97"):
    m, n = material("brick")
    tc = n("ShaderNodeTexCoord")
    xyz = n("ShaderNodeSeparateXYZ", {0: tc.outputs["Object"]})
    along = n.math("ADD", xyz.outputs[0], xyz.outputs[1])
    wall = n("ShaderNodeCombineXYZ", {0: along, 1: xyz.outputs[2]})
    stones = n(
        "ShaderNodeTexBrick",
        {
            "Vector": wall,
            "Color1": linear(a),
            "Color2": linear(b),
            "Mortar": linear(joint),
            "Scale": 1,
            "Mortar Size": 0.009,
            "Brick Width": 0.24,
            "Row Height": 0.085,
        },
    )
    bump = n(
        "ShaderNodeBump", {"Height": stones.outputs["Fac"], "Strength": -0.4, "Distance": 0.01}
    )
    output(
        n, n("ShaderNodeBsdfPrincipled", {"Base Color": stones, "Roughness": 0.9, "Normal": bump})
    )
    return m


def plaster(hex="#ece5d6"):
    return plain("plaster", hex, 0.9, noise=0.04, scale=3, bump=0.12)


def tiles(a="#7d3f2c", b="#a65a3e"):
    return planks("tiles", a, b, 0.2, "Z", 0.8, 0.5)


def thatch():
    return plain("thatch", "#5b5040", 0.98, noise=0.16, scale=22, bump=0.7)


def slate():
    return planks("slate", "#343a40", "#4c545c", 0.16, "Z", 0.6, 0.4)


def gabled(width, depth, eaves, ridge, walls, roof, thick=0.22, over=0.35):
    """Creates a house whose gable faces -Y."""
    half = width / 2
    prism([(-half, 0), (half, 0), (half, eaves), (0, ridge), (-half, eaves)], 0, depth, walls)
    slope = math.atan2(ridge - eaves, half)
    x, z = half + over * math.cos(slope), eaves - over * math.sin(slope)
    for side in (-1, 1):
        plane = [(0, ridge), (side * x, z), (side * x, z + thick), (0, ridge + thick * 1.25)]
        prism(plane if side == 1 else plane[::-1], -0.16, depth + 0.16, roof)


def broad(width, depth, eaves, ridge, walls, roof, **rest):
    """Creates a house whose long side faces -Y, from -width/2 to width/2."""
    parts = parts_of(gabled, depth, width, eaves, ridge, walls, roof, **rest)
    return group(parts, (width / 2, depth / 2, 0), math.pi / 2)


def window(x, z, width, height, lit=0, frame="#f2ede1", y=0, bars=(1, 2)):
    """Creates a window in a wall that faces -Y. `bars` contains the number of vertical and horizontal bars."""
    white = plain("frame", frame, 0.5, noise=0.01)
    pane = glowing("#ffc983", lit) if lit else plain("pane", "#26323a", 0.06, noise=0.01, spec=0.9)
    left, low = x - width / 2, z
    box(
        left - 0.07, left + width + 0.07, y - 0.05, y + 0.05, low - 0.07, low + height + 0.07, white
    )
    box(left, left + width, y - 0.06, y, low, low + height, pane)
    for at in np.linspace(left, left + width, bars[0] + 2)[1:-1]:
        box(at - 0.02, at + 0.02, y - 0.08, y, low, low + height, white)
    for at in np.linspace(low, low + height, bars[1] + 2)[1:-1]:
        box(left, left + width, y - 0.08, y, at - 0.02, at + 0.02, white)
    box(left - 0.14, left + width + 0.14, y - 0.14, y, low - 0.13, low - 0.06, white)


def door(x, width, height, colour, y=0, frame="#f2ede1"):
    white = plain("frame", frame, 0.5, noise=0.01)
    wood = planks("door", colour, colour, 0.16, "X", 0.5)
    box(x - width / 2 - 0.1, x + width / 2 + 0.1, y - 0.05, y + 0.05, 0, height + 0.1, white)
    box(x - width / 2, x + width / 2, y - 0.08, y, 0, height, wood)
    cylinder(
        x + width * 0.36,
        y - 0.11,
        height * 0.46,
        0.03,
        0.05,
        plain("knob", "#c9a24a", 0.3, metal=1),
        16,
    )


def chimney(x, y, z, height, m):
    box(x - 0.35, x + 0.35, y - 0.3, y + 0.3, z, z + height, m)
    box(x - 0.42, x + 0.42, y - 0.37, y + 0.37, z + height - 0.12, z + height, m)
