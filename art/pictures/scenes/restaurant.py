import math

import numpy as np

from kit.house import house_materials
from kit.materials import earth, glass, glowing, plain, planks
from kit.nature import chance, greens, noise, pines, scatter, sky, spread, terrain, tree
from kit.shapes import ball, box, cylinder, group, parts_of
from kit.stage import camera, lamp


LOOK = dict(stops=0.15)


def build():
    sky(4, 70, 1.6, dust=2, clouds=0.5, seed=2)
    house = house_materials()
    ground = lambda X, Y: -0.6 + noise(X, Y, 3, 4, 0.1) * 0.5
    terrain(ground, -60, 60, 9, 90, 100, 80, earth("#4c5a2a", "#66703a"))
    scatter(pines() + greens(0.9), spread(ground, 260, -50, 50, 16, 70), 10, 18)
    wall = plain("wall", "#3d4b3f", 0.9, noise=0.03)
    ceil = planks("ceil", "#8a6540", "#b18a5c", 0.16, "Y", 0.6)
    fl = planks("floor", "#7a5a3b", "#a17c55", 0.18, "Y", 0.35)
    box(-5, 6, -2, 9, -0.1, 0, fl)
    box(-5.1, -5, -2, 9, 0, 3.4, wall)
    box(6, 6.1, -2, 9, 0, 3.4, wall)
    box(-5, 6, -2, 9, 3.3, 3.4, ceil)
    fr = house["frame"]
    for x in np.arange(-5, 6.1, 1.57):
        box(x - 0.04, x + 0.04, 8.95, 9.06, 0, 3.3, fr)
    box(-5, 6, 8.95, 9.06, 2.3, 2.36, fr)
    wood = planks("table", "#9a6f45", "#c29261", 0.12, "X", 0.4)
    wh = plain("plate", "#f4f0e8", 0.25, noise=0, spec=0.6)
    lea = plain("seat", "#a5623a", 0.5)
    nap = plain("nap", "#d9d2c2", 0.95)
    gl = glass(refl=0.14)

    def ch():
        box(-0.22, 0.22, -0.22, 0.22, 0.42, 0.48, lea, 0.02)
        o = box(-0.22, 0.22, 0.2, 0.24, 0.62, 0.92, lea, 0.02)
        for x in (-0.2, 0.2):
            box(x - 0.015, x + 0.015, 0.19, 0.22, 0, 0.9, fr)
            box(x - 0.015, x + 0.015, -0.21, -0.18, 0, 0.45, fr)

    def wine(x, y):
        cylinder(x, y, 0.76, 0.035, 0.006, gl, 24)
        cylinder(x, y, 0.765, 0.005, 0.09, gl, 10)
        o = ball(x, y, 0.91, 0.045, gl, 1.25)
        ball(
            x,
            y,
            0.895,
            0.036,
            plain("wine", "#7a1524", 0.1) if chance.rand() < 0.5 else plain("wine", "#e3cf8a", 0.1),
            0.8,
        )

    def tbl(n=2):
        box(-0.42, 0.42, -0.42, 0.42, 0.71, 0.75, wood, 0.008)
        cylinder(0, 0, 0, 0.04, 0.72, fr, 16)
        cylinder(0, 0, 0, 0.24, 0.03, fr, 32)
        for a in (0, math.pi):
            c, s_ = (math.cos(a), math.sin(a))
            cylinder(0, -0.24 * c, 0.752, 0.13, 0.012, wh, 40, r2=0.14)
            box(-0.21 * 1, -0.17, -0.24 * c - 0.08, -0.24 * c + 0.08, 0.752, 0.758, nap)
            wine(0.2, -0.12 * c)
            group(parts_of(ch), (0, -0.68 * c, 0), a + math.pi)
        cylinder(-0.02, 0, 0.752, 0.035, 0.07, gl, 20)
        ball(-0.02, 0, 0.79, 0.02, glowing("#ffb55a", 30))
        lamp(-0.02, 0, 0.86, 2.2, size=0.03)

    for i, (x, y, ro) in enumerate(
        (
            (-0.55, 1.9, 0.12),
            (2.0, 2.9, -0.05),
            (-2.7, 3.5, 0.05),
            (0.4, 5.0, 0),
            (3.6, 5.3, 0.1),
            (-2.4, 6.4, -0.1),
            (1.5, 7.3, 0),
        )
    ):
        group(parts_of(tbl), (x, y, 0), ro)
    sh = plain("shade", "#c79a5b", 0.5, metal=0.8)
    for x, y in (
        (-0.55, 1.9),
        (2.0, 2.9),
        (-2.7, 3.5),
        (0.4, 5.0),
        (3.6, 5.3),
        (-2.4, 6.4),
        (1.5, 7.3),
    ):
        cylinder(x, y, 2.05, 0.008, 1.3, fr, 8)
        cylinder(x, y, 1.85, 0.2, 0.2, sh, 40, r2=0.05)
        ball(x, y, 1.87, 0.055, glowing("#ffd08a", 16))
        lamp(x, y, 1.82, 75, size=0.1)
    for x, y in ((-4.4, 8.2), (5.3, 8.0)):
        t = tree("ashM_0", h=2.0)
        t.location = (x, y, 0.4)
        cylinder(x, y, 0, 0.25, 0.45, plain("pot", "#c98a5a", 0.8), 32, r2=0.3)
    lamp(0, 1, 3.1, 260, hex="#ffe3bd", size=5, kind="AREA")
    camera((0.75, -0.35, 1.42), (-0.1, 4.2, 0.98), 29, fstop=1.8, focus=2.6)
