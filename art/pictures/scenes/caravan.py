import math

import numpy as np

from kit.house import chair, house_materials
from kit.materials import earth, glass, glowing, grass, linear, material, output, plain
from kit.nature import greens, noise, pines, scatter, sky, spread, terrain, tree, tuft
from kit.shapes import ball, box, cylinder, group, mesh, parts_of
from kit.stage import camera, lamp

LOOK = dict(haze=(30, 250, "#e8e4d4", 0.3), stops=-0.3, saturation=0.95, warmth=0.02)


def ground(x, y):
    return noise(x, y, 3, 4, 0.08) * 0.3 + np.clip(y - 24, 0, 99) * 0.05


def wheel(x, y):
    cylinder(x, y, 0.18, 0.36, 0.2, plain("tyre", "#1c1d1e", 0.9), axis="Y")
    cylinder(x, y - 0.02, 0.18, 0.2, 0.22, plain("rim", "#b9bcbe", 0.3, metal=1), axis="Y")


def caravan():
    """Creates a caravan along X. Its door faces -Y."""
    white = plain("body", "#f1ede2", 0.3, noise=0.01)
    green = plain("stripe", "#6f9c48", 0.35, noise=0.01)
    frame = plain("frame", "#2a2c2d", 0.4)
    body = box(-2.5, 2.5, 0, 2.2, 0.42, 2.7, white)
    soft = body.modifiers.new("soft", "BEVEL")
    soft.width = 0.38
    soft.segments = 8
    box(-2.52, 2.52, -0.012, 0.02, 0.98, 1.22, green)
    for x0, x1 in ((-1.95, -0.75), (1.05, 2.05)):
        box(x0 - 0.05, x1 + 0.05, -0.03, 0.02, 1.42, 2.14, frame, 0.03)
        box(x0, x1, -0.045, -0.02, 1.47, 2.09, glass(refl=0.2))
        box(x0, x1, -0.028, -0.01, 1.47, 2.09, glowing("#ffd9a0", 0.9))
    box(-0.25, 0.5, -0.03, 0.02, 0.6, 2.3, frame, 0.03)
    box(-0.2, 0.45, -0.045, 0, 0.65, 2.25, white, 0.03)
    box(0.3, 0.36, -0.08, -0.03, 1.38, 1.5, frame)
    wheel(-0.95, 0.05)
    box(2.5, 3.7, 1.05, 1.15, 0.42, 0.5, frame)
    cylinder(3.6, 1.1, 0, 0.04, 0.5, frame)
    box(-0.3, 0.55, -0.5, -0.1, 0.18, 0.24, frame)


def awning():
    cloth, nodes = material("awning")
    leaf = nodes("ShaderNodeBsdfTranslucent", {0: linear("#f0dfb8")})
    solid = nodes("ShaderNodeBsdfDiffuse", {0: linear("#efe2c4")})
    output(nodes, nodes("ShaderNodeMixShader", {0: 0.4, 1: solid, 2: leaf}))
    edge = [(-2.4, 0, 2.62), (2.4, 0, 2.62), (2.4, -2.7, 2.2), (-2.4, -2.7, 2.2)]
    mesh("awning", edge, [(0, 1, 2, 3)], cloth)
    hem = [(-2.4, -2.7, 2.2), (2.4, -2.7, 2.2), (2.4, -2.7, 2.02), (-2.4, -2.7, 2.02)]
    mesh("hem", hem, [(0, 1, 2, 3)], plain("hem", "#6f9c48", 0.9))
    pole = plain("pole", "#c9cccd", 0.3, metal=1)
    for x in (-2.35, 2.35):
        cylinder(x, -2.66, 0, 0.022, 2.2, pole, 12)
    for i in range(13):
        x = -2.3 + i * 0.383
        ball(x, -2.72, 1.93 + 0.04 * math.sin(i * 1.7), 0.04, glowing("#ffd9a0", 9))


def build():
    """Shows a caravan between trees, with a table and chairs under its awning."""
    sky(20, -122, 0.26, dust=1.2, clouds=0.7, seed=9)
    terrain(ground, -70, 70, -3, 110, 200, 200, earth("#4c4a2a", "#66703a", "#57492f", 0.3))
    free = lambda x, y: np.hypot(x + 0.5, (y - 11) * 1.2) > 9
    scatter(pines(), spread(ground, 170, -55, 55, 24, 80, free), 13, 20)
    scatter(greens(1.0), spread(ground, 46, -30, 30, 17, 32, free), 8, 12, seed=3)
    hedge = [tree("bush1_0", h=1, val=0.9), tree("bush2_1", h=1, val=0.85)]
    row = lambda x, y: np.abs(y - 15.5) < 0.9
    scatter(hedge, spread(ground, 420, -16, 16, 14, 17, row), 1.2, 1.9, seed=8)
    green = grass("#3a4a1c", "#8f9f4e", dryness=0.18)
    tufts = [tuft(80, 0.4, 0.17, seed=i, m=green) for i in range(3)]
    lawn = lambda x, y: ~((np.abs(x + 0.4) < 2.5) & (y > 7.2) & (y < 12.5))
    scatter(tufts, spread(ground, 9000, -12, 12, 0.8, 15, lawn), 0.7, 1.2, seed=3)
    mat_colour = plain("mat", "#b9ad92", 0.95, noise=0.08, scale=40, bump=0.3)
    box(-2.8, 2.0, 7.3, 9.9, 0.12, 0.15, mat_colour)

    house = house_materials()
    group(parts_of(caravan), (-0.4, 10.2, 0.02))
    group(parts_of(awning), (-0.4, 10.2, 0.05))
    for x, y, turn in ((-1.75, 8.4, -1.2), (0.35, 8.5, 1.15)):
        group(parts_of(chair, house), (x, y, 0.15), turn + math.pi)
    cylinder(-0.7, 8.4, 0.15, 0.42, 0.03, house["floor"], 40).location.z = 0.86
    cylinder(-0.7, 8.4, 0.15, 0.03, 0.72, house["frame"], 12)
    cylinder(-0.7, 8.4, 0.15, 0.25, 0.03, house["frame"], 32)
    cylinder(-0.78, 8.3, 0.875, 0.05, 0.11, plain("jug", "#c96f3f", 0.5), 24)
    plant = tree("bush2_0", h=0.3)
    plant.location = (-0.78, 8.3, 0.97)
    for x in (-0.5, -0.62):
        cylinder(x, 8.5 + (x + 0.5), 0.875, 0.035, 0.085, house["white"], 20)
    lamp(-0.6, 8.6, 2.0, 16, size=0.3)
    camera((4.0, -0.6, 1.55), (-0.65, 9.6, 1.25), 37)
