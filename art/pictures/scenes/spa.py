import math

import numpy as np

from kit.estate import beeches
from kit.house import pavilion
from kit.materials import earth, glowing, grass, linear, material, output, plain, planks
from kit.nature import greens, noise, pines, scatter, sky, spread, terrain, tuft
from kit.shapes import ball, box, cylinder, group, mesh, parts_of
from kit.stage import camera, lamp

LOOK = dict(stops=0.95, saturation=1.04)


def ground(x, y):
    pool = (np.abs(x + 0.3) < 4.5) & (y > 2) & (y < 17)
    rough = noise(x, y, 3, 4, 0.06) * 0.5 * np.clip((np.hypot(x, y - 11) - 14) / 6, 0, 1)
    return np.where(pool, -3, rough - 0.08)


def lounger(wood, white, towel):
    box(-0.34, 0.34, -0.2, 1.25, 0.26, 0.32, wood)
    for x in (-0.3, 0.3):
        for y in (-0.1, 1.1):
            box(x - 0.03, x + 0.03, y - 0.03, y + 0.03, 0, 0.28, wood)
    box(-0.31, 0.31, -0.15, 1.2, 0.32, 0.4, white, 0.03)
    for low, depth, thick, tilt in ((0.32, 0.08, white, 0.75), (0.26, 0.06, wood, 0.75)):
        back = box(-0.31, 0.31, 0, 0.72, 0, depth, thick, 0.02)
        back.location = (0, 1.2, low)
        back.rotation_euler = (tilt, 0, 0)
    roll = cylinder(0, 0.9, 0.46, 0.075, 0.5, towel, 24, axis="X")
    roll.location = (0, 0.8, 0.48)


def build():
    """Shows a pool between old beeches in the evening."""
    sky(-0.7, -50, 1.9, dust=1.5, clouds=0.9, seed=44)
    terrain(ground, -90, 90, -5, 150, 180, 180, earth("#3f4a26", "#586534", "#4a3d28", 0.3))
    stone = plain("stone", "#6f7476", 0.7, noise=0.08, scale=5, bump=0.2)
    deck = planks("deck", "#7d6a53", "#a8927a", 0.16, "X", 0.5)
    x0, x1, y0, y1 = -3.6, 3.0, 4.2, 14
    for a in ((-12, x0, -5, 18), (x1, 12, -5, 18), (x0, x1, -5, y0), (x0, x1, y1, 18)):
        box(*a, -0.2, 0, deck)
    for a in (
        (x0 - 0.35, x0, y0 - 0.35, y1 + 0.35),
        (x1, x1 + 0.35, y0 - 0.35, y1 + 0.35),
        (x0, x1, y0 - 0.35, y0),
        (x0, x1, y1, y1 + 0.35),
    ):
        box(*a, -1.3, 0.05, stone, 0.02)
    tile = plain("tile", "#5fa7ae", 0.5, noise=0.05, scale=8)
    box(x0, x1, y0, y1, -1.35, -1.25, tile)
    mesh(
        "pool",
        [(x0, y0, -0.1), (x1, y0, -0.1), (x1, y1, -0.1), (x0, y1, -0.1)],
        [(0, 1, 2, 3)],
        warm_water(),
    )
    for y in (5.4, 8.0, 10.6, 13.2):
        for x in (x0 + 0.06, x1 - 0.06):
            ball(x, y, -0.7, 0.11, glowing("#fff0cc", 26))
            lamp(x * 0.93, y, -0.7, 26, hex="#ffe9c4", size=0.15)
    group(parts_of(pavilion, 11, 6, 1.7), (0.4, 21, 0.05))
    wood = planks("lounger", "#8a6540", "#b18a5c", 0.12, "Y")
    white = plain("canvas", "#f3eee2", 0.9)
    for i, y in enumerate((5.0, 6.6, 9.4, 11.0)):
        towel = plain("towel", ("#dfe8ec", "#3c6f96")[i % 2], 0.95)
        group(parts_of(lounger, wood, white, towel), (4.5, y, 0), -math.pi / 2)
    black = plain("lantern", "#24272a", 0.5)
    for x, y, high in (
        (-4.6, 4.0, 0.42),
        (-4.95, 4.5, 0.3),
        (-4.6, 9.5, 0.42),
        (4.0, 3.4, 0.36),
        (-4.6, 14.6, 0.42),
        (4.1, 14.8, 0.42),
    ):
        box(x - 0.11, x + 0.11, y - 0.11, y + 0.11, 0, 0.03, black)
        box(x - 0.11, x + 0.11, y - 0.11, y + 0.11, high, high + 0.03, black)
        for dx in (-0.1, 0.1):
            for dy in (-0.1, 0.1):
                box(x + dx - 0.008, x + dx + 0.008, y + dy - 0.008, y + dy + 0.008, 0, high, black)
        cylinder(x, y, 0.03, 0.045, high * 0.5, glowing("#ffcf8a", 9), 16)
        lamp(x, y, high * 0.8, 7, size=0.05)
    beeches([(-9.2, 15), (-8.0, 23), (9.6, 17), (8.4, 27), (-13, 9)], 14, 17)
    free = lambda x, y: (np.hypot(x, y - 12) > 18) & (y > 8)
    scatter(greens(0.9), spread(ground, 420, -60, 60, 20, 110, free), 11, 18, seed=4)
    scatter(pines(), spread(ground, 420, -70, 70, 32, 110), 13, 20, seed=6)
    green = grass("#34451a", "#8a9a4c", dryness=0.15)
    tufts = [tuft(80, 0.4, 0.24, seed=i, m=green) for i in range(3)]
    scatter(tufts, spread(ground, 3500, -20, 20, 17.5, 30, lambda x, y: np.abs(x) > 6.5), 0.7, 1.2)
    camera((-1.9, -0.9, 1.85), (0.7, 12, 0.9), 26)


def warm_water():
    m, n = material("pool")
    tc = n("ShaderNodeTexCoord")
    waves = n("ShaderNodeTexNoise", {"Vector": tc.outputs["Object"], "Scale": 1.3, "Detail": 3})
    bump = n("ShaderNodeBump", {"Height": waves.outputs["Fac"], "Strength": 0.18, "Distance": 0.25})
    fresnel = n("ShaderNodeFresnel", {"IOR": 1.33, "Normal": bump})
    clear = n("ShaderNodeBsdfTransparent", {0: linear("#bfeceb")})
    mirror = n("ShaderNodeBsdfGlossy", {0: (1, 1, 1, 1), 1: 0.03, "Normal": bump})
    output(n, n("ShaderNodeMixShader", {0: fresnel, 1: clear, 2: mirror}))
    return m
