import math

import numpy as np

from kit.bars import bar, ring
from kit.materials import earth, glowing, grass, plain, planks
from kit.nature import greens, noise, pines, scatter, sky, spread, terrain, tree, tuft
from kit.shapes import ball, box, cylinder, group, parts_of, prism
from kit.stage import camera, lamp

LOOK = dict(haze=(40, 300, "#e8e6da", 0.3), stops=-0.4, warmth=0.02)


def ground(x, y):
    return noise(x, y, 3, 4, 0.08) * 0.3 * np.clip((y - 14) / 6, 0, 1)


def bicycle(colour):
    """Creates a bicycle along Y. Its front wheel is at -Y."""
    paint = plain("paint", colour, 0.3, noise=0.01)
    black = plain("black", "#1d1e1f", 0.6)
    metal = plain("metal", "#c4c7c9", 0.25, metal=1)
    leather = plain("leather", "#8a5a34", 0.6)
    front, back = (0, -0.54, 0.34), (0, 0.5, 0.34)
    pedals, seat, head = (0, 0.06, 0.29), (0, 0.24, 0.86), (0, -0.36, 0.86)
    for hub in (front, back):
        ring(hub, 0.335, 0.019, black)
        ring(hub, 0.312, 0.008, metal)
        for i in range(14):
            angle = i * math.pi / 7
            rim = (hub[0], hub[1] + 0.31 * math.cos(angle), hub[2] + 0.31 * math.sin(angle))
            bar(hub, rim, 0.0018, metal)
        bar((-0.05, *hub[1:]), (0.05, *hub[1:]), 0.022, metal)
    for start, end in ((pedals, seat), (pedals, head), (seat, head), (pedals, back), (seat, back)):
        bar(start, end, 0.016, paint)
    bar(head, front, 0.015, paint)
    bar(head, (0, -0.31, 1.04), 0.014, metal)
    bar(seat, (0, 0.27, 0.97), 0.013, metal)
    box(-0.07, 0.07, 0.17, 0.41, 0.965, 1.0, leather, 0.016)
    for side in (-1, 1):
        bar((0, -0.31, 1.04), (side * 0.25, -0.22, 1.07), 0.011, metal)
        bar((side * 0.25, -0.22, 1.07), (side * 0.28, -0.08, 1.05), 0.016, leather)
        bar((side * 0.03, 0.06, 0.29), (side * 0.06, 0.06 + side * 0.14, 0.22), 0.008, metal)
    ring(pedals, 0.085, 0.006, metal)
    basket = planks("basket", "#9a7346", "#c39a63", 0.02, "Z")
    box(-0.17, 0.17, -0.68, -0.42, 0.86, 1.05, basket, 0.02)
    ball(0, -0.46, 0.8, 0.035, glowing("#fff0c8", 2))


def shed():
    dark = planks("shed", "#7b5535", "#a5794d", 0.14, "X")
    roof = plain("roof", "#2d3032", 0.7, bump=0.2)
    post = planks("post", "#6a4a2e", "#8b6540", 0.1, "Z")
    box(-4.6, 4.6, 2.3, 2.42, 0, 2.7, dark)
    for side in (-4.6, 4.5):
        box(side, side + 0.1, 0, 2.4, 0, 2.6, dark)
    slope = [(-4.9, 2.5), (4.9, 2.5), (4.9, 2.64), (-4.9, 2.64)]
    cover = parts_of(prism, slope, -0.7, 2.7, roof)[0]
    cover.rotation_euler = (0.05, 0, 0)
    for x in np.linspace(-4.5, 4.5, 4):
        box(x - 0.06, x + 0.06, -0.05, 0.07, 0, 2.5, post)
    for x in (-3, 0, 3):
        ball(x, 0.9, 2.3, 0.09, glowing("#ffd9a0", 9))
        lamp(x, 0.9, 2.15, 26, size=0.15)


def build():
    """Shows rental bikes under a roof."""
    sky(19, -118, 0.26, dust=1.2, clouds=0.7, seed=23)
    terrain(ground, -60, 60, -3, 100, 160, 160, earth("#4c4a2a", "#66703a", "#57492f", 0.3))
    scatter(pines(), spread(ground, 200, -55, 55, 17, 80), 12, 20)
    scatter(greens(1.0), spread(ground, 36, -30, 30, 14, 24), 7, 11, seed=3)
    paving = plain("gravel", "#8b806d", 0.95, noise=0.14, scale=60, bump=0.6)
    box(-9, 9, 2.2, 11.2, -0.1, 0.03, paving)
    green = grass("#3f4f1f", "#93a24f", dryness=0.18)
    tufts = [tuft(80, 0.4, 0.26, seed=i, m=green) for i in range(3)]
    lawn = lambda x, y: (y < 2.1) | (np.abs(x) > 9.2)
    scatter(tufts, spread(ground, 5000, -14, 14, 0.6, 13, lawn), 0.7, 1.2, seed=3)
    group(parts_of(shed), (0, 8.2, 0.03))
    colours = ("#2f7f76", "#e08a2c", "#efe6d2", "#5f9a3a", "#b8452e", "#3c6f96", "#e3b53f")
    for i, colour in enumerate(colours):
        rider = group(parts_of(bicycle, colour), (-3.7 + i * 1.12, 8.35, 0.03), 0.34)
        rider.rotation_euler[1] = 0.07
    single = group(parts_of(bicycle, "#2f7f76"), (2.05, 4.7, 0.03), 1.2)
    single.rotation_euler[1] = 0.06
    for x in (-5.6, 5.6):
        cylinder(x, 7.6, 0.03, 0.34, 0.55, plain("pot", "#c98a5a", 0.8), 32, r2=0.42)
        plant = tree("bush1_1", h=1.2)
        plant.location = (x, 7.6, 0.5)
    camera((3.3, 1.3, 1.35), (-0.35, 8.0, 0.98), 32)
