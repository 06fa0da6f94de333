import math

import numpy as np

from kit.bars import bar
from kit.materials import plain, planks
from kit.nature import chance, sky
from kit.shapes import box, cylinder, group, mesh, parts_of
from kit.stage import camera, lamp
from kit.woods import stones, woods

LOOK = dict(haze=(25, 200, "#8f9c80", 0.2), stops=-0.45)
WIDE, DEEP, HIGH = 0.62, 0.42, 0.42


def lid(wood, iron):
    """Creates the lid of a chest towards -Y. Its hinge is at the origin."""
    turns = np.linspace(0, math.pi, 13)
    arc = [(-DEEP + DEEP * math.cos(t), DEEP * 0.8 * math.sin(t)) for t in turns]

    def shell(x0, x1, out, colour):
        rim = [(y * out + (out - 1) * DEEP, z * out) for y, z in arc]
        corners = [(x, y, z) for y, z in rim for x in (x0, x1)]
        faces = [(2 * i, 2 * i + 1, 2 * i + 3, 2 * i + 2) for i in range(len(rim) - 1)]
        sheet = mesh("lid", corners, faces, colour, smooth=True)
        sheet.modifiers.new("thick", "SOLIDIFY").thickness = 0.03

    shell(-WIDE, WIDE, 1, wood)
    for x in (-0.44, 0.44):
        shell(x - 0.05, x + 0.05, 1.05, iron)
    for x in (-WIDE + 0.01, WIDE - 0.01):
        mesh("end", [(x, y, z) for y, z in arc], [tuple(range(len(arc)))], wood)


def chest():
    wood = planks("chest", "#6f4526", "#96633a", 0.105, "Z", 0.6)
    staves = planks("lid", "#6f4526", "#96633a", 0.1, "XY", 0.6)
    iron = plain("iron", "#3b4247", 0.4, metal=1, noise=0.1, bump=0.2)
    brass = plain("brass", "#d9a441", 0.3, metal=1)
    gold = plain("gold", "#f2b632", 0.22, metal=1, noise=0.05)
    box(-WIDE, WIDE, -DEEP, -DEEP + 0.03, 0, HIGH, wood, 0.006)
    box(-WIDE, WIDE, DEEP - 0.03, DEEP, 0, HIGH, wood, 0.006)
    for x in (-WIDE, WIDE - 0.03):
        box(x, x + 0.03, -DEEP, DEEP, 0, HIGH, wood, 0.006)
    for x in (-0.44, 0.44):
        box(x - 0.05, x + 0.05, -DEEP - 0.012, DEEP + 0.012, 0, HIGH + 0.006, iron, 0.004)
    box(-WIDE - 0.01, WIDE + 0.01, -DEEP - 0.01, DEEP + 0.01, 0.0, 0.05, iron, 0.004)
    box(-0.08, 0.08, -DEEP - 0.03, -DEEP, 0.2, 0.38, brass, 0.01)
    for _ in range(420):
        x, y = chance.uniform(-0.56, 0.56), chance.uniform(-0.36, 0.36)
        heap = 0.33 + 0.2 * (1 - (x / 0.6) ** 2) * (1 - (y / 0.42) ** 2)
        coin = cylinder(x, y, heap, 0.045, 0.009, gold, 20)
        coin.rotation_euler = tuple(chance.uniform(-0.6, 0.6, 3))
    cover = group(parts_of(lid, staves, iron), (0, DEEP, HIGH), 0)
    cover.rotation_euler = (-1.25, 0, 0)


def treasure_map():
    paper = plain("paper", "#b08f55", 0.95, noise=0.1, scale=12)
    red = plain("ink", "#c33a24", 0.8)
    steps = 16
    wave = [(0.62 * i / steps, 0.03 + 0.035 * math.sin(i * 0.7)) for i in range(steps + 1)]
    corners = [(x, y, z) for x, z in wave for y in (0, 0.44)]
    faces = [(2 * i, 2 * i + 1, 2 * i + 3, 2 * i + 2) for i in range(steps)]
    mesh("map", corners, faces, paper, smooth=True)
    bar((0.0, -0.01, 0.05), (0.0, 0.45, 0.05), 0.035, paper)
    for a, b in (((0.4, 0.24), (0.52, 0.34)), ((0.4, 0.34), (0.52, 0.24))):
        bar((*a, 0.075), (*b, 0.075), 0.012, red)


def build():
    """Shows an open treasure chest among trees."""
    sky(26, -120, 0.26, dust=1.1, clouds=0.5, seed=2)
    free = lambda x, y: (np.hypot(x, y - 3.6) > 0.9) & (np.hypot(x - 1.05, y - 2.4) > 0.5)
    woods(free)
    group(parts_of(chest), (-0.15, 3.6, 0), 0.32)
    group(parts_of(treasure_map), (0.75, 2.25, 0.02), 0.5)
    stones([(-1.5, 4.3, 0.28), (-1.75, 3.7, 0.16), (1.35, 4.6, 0.35), (1.7, 4.0, 0.17)])
    lamp(-0.9, 1.6, 1.6, 26, "#ffd9a0", 0.5)
    camera((0.8, -0.75, 1.2), (0.12, 3.6, 0.62), 38)
