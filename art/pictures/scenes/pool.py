import math

import numpy as np

from kit.house import cabin, house_materials
from kit.materials import earth, linear, material, output, plain, planks
from kit.nature import greens, pines, scatter, sky, spread, terrain, tree
from kit.shapes import box, cylinder, group, mesh, parts_of
from kit.stage import camera


LOOK = dict(stops=-0.95, saturation=0.93)


def build():
    sky(42, -130, 0.2, dust=0.6, clouds=0.8, seed=21, cscale=1.0)
    ground = lambda X, Y: np.full_like(np.asarray(X, float), -0.02) - 0 * Y
    terrain(ground, -80, 80, 22.5, 80, 40, 40, earth("#5b7a2d", "#76913c", scale=0.3))
    tile, n = material("tile")
    tc = n("ShaderNodeTexCoord")
    br = n(
        "ShaderNodeTexBrick",
        {
            "Vector": tc.outputs["Object"],
            "Color1": linear("#8fdce0"),
            "Color2": linear("#7fd0d8"),
            "Mortar": linear("#c9f0f0"),
            "Scale": 1,
            "Mortar Size": 0.02,
            "Brick Width": 0.4,
            "Row Height": 0.4,
        },
        offset=0.0,
    )
    output(n, n("ShaderNodeBsdfPrincipled", {"Base Color": br, "Roughness": 0.4}))
    dk = planks("deck", "#a88f70", "#cdb796", 0.18, "X", 0.6)
    edge = plain("edge", "#ece6da", 0.7, bump=0.1)
    X0, X1, Y0, Y1 = (-7.5, 5.5, 4.2, 18)
    box(-40, X0, -6, 22.5, -0.2, 0, dk)
    box(X1, 40, -6, 22.5, -0.2, 0, dk)
    box(X0, X1, -6, Y0, -0.2, 0, dk)
    box(X0, X1, Y1, 22.5, -0.2, 0, dk)
    for a in (
        (X0 - 0.4, X0, Y0 - 0.4, Y1 + 0.4),
        (X1, X1 + 0.4, Y0 - 0.4, Y1 + 0.4),
        (X0, X1, Y0 - 0.4, Y0),
        (X0, X1, Y1, Y1 + 0.4),
    ):
        box(*a, -0.1, 0.05, edge, 0.02)
    box(X0, X1, Y0, Y1, -1.7, -1.5, tile)
    box(X0 - 0.1, X0, Y0, Y1, -1.6, 0, tile)
    box(X1, X1 + 0.1, Y0, Y1, -1.6, 0, tile)
    box(X0, X1, Y1, Y1 + 0.1, -1.6, 0, tile)
    box(X0, X1, Y0 - 0.1, Y0, -1.6, 0, tile)
    m, n = material("poolw")
    tc = n("ShaderNodeTexCoord")
    nz = n(
        "ShaderNodeTexNoise",
        {"Vector": tc.outputs["Object"], "Scale": 1.6, "Detail": 3, "Distortion": 0.6},
    )
    b = n("ShaderNodeBump", {"Height": nz.outputs["Fac"], "Strength": 0.25, "Distance": 0.25})
    f = n("ShaderNodeFresnel", {"IOR": 1.33, "Normal": b})
    output(
        n,
        n(
            "ShaderNodeMixShader",
            {
                0: f,
                1: n(
                    "ShaderNodeMixShader",
                    {
                        0: 0.28,
                        1: n("ShaderNodeBsdfTransparent", {0: linear("#b5ecec")}),
                        2: n("ShaderNodeBsdfDiffuse", {0: linear("#3fb4c4")}),
                    },
                ),
                2: n("ShaderNodeBsdfGlossy", {0: (1, 1, 1, 1), 1: 0.02, "Normal": b}),
            },
        ),
    )
    mesh(
        "w", [(X0, Y0, -0.12), (X1, Y0, -0.12), (X1, Y1, -0.12), (X0, Y1, -0.12)], [(0, 1, 2, 3)], m
    )
    house = house_materials()
    wh = plain("canvas", "#f6f1e6", 0.9)
    tw = [plain("tw", c, 0.95) for c in ("#f0a03a", "#5aa423", "#e8e2d4")]

    def lounger(i):
        box(-0.34, 0.34, -0.2, 1.25, 0.3, 0.36, house["floor"])
        o = box(-0.34, 0.34, 0, 0.72, 0, 0.06, house["floor"])
        o.location = (0, 1.2, 0.32)
        o.rotation_euler = (0.75, 0, 0)
        box(-0.31, 0.31, -0.15, 1.2, 0.36, 0.43, wh, 0.03)
        o = box(-0.31, 0.31, 0, 0.66, 0.06, 0.13, wh, 0.03)
        o.location = (0, 1.2, 0.32)
        o.rotation_euler = (0.75, 0, 0)
        for x in (-0.3, 0.3):
            for y in (0, 1.1):
                box(x - 0.03, x + 0.03, y - 0.03, y + 0.03, 0, 0.3, house["floor"])
        box(-0.2, 0.2, 0.0, 0.45, 0.43, 0.47, tw[i % 3], 0.02)

    def parasol():
        cylinder(0, 0, 0, 0.03, 2.5, house["floor"], 12)
        o = cylinder(0, 0, 2.05, 1.55, 0.55, wh, 10, r2=0.03)
        cylinder(0, 0, 0, 0.28, 0.08, house["frame"], 24)

    for i, y in enumerate((6.2, 7.6, 10.4, 11.8, 14.6, 16)):
        group(parts_of(lounger, i), (6.9, y, 0), -math.pi / 2)
    for y in (6.9, 11.1, 15.3):
        group(parts_of(parasol), (8.0, y, 0))
    group(parts_of(cabin, kind=0, w=9, d=9, lit=0.3), (-3, 25, 0), 0.0)
    group(parts_of(cabin, kind=1, w=7, d=9, lit=0.3), (9.5, 27, 0), -0.15)
    scatter(greens(1) + pines(), spread(ground, 240, -60, 60, 34, 75), 9, 16)
    scatter(
        [tree("bush1_0", h=1), tree("bush2_1", h=1)],
        spread(
            ground,
            90,
            -30,
            30,
            22.8,
            25,
            lambda X, Y: (np.abs(X + 3) > 5.4) & (np.abs(X - 9.5) > 4.4),
        ),
        0.8,
        1.5,
    )
    pot = plain("pot", "#c98a5a", 0.8)
    for x, y in ((-8.6, 5), (-8.6, 11), (-8.6, 17)):
        cylinder(x, y, 0, 0.3, 0.6, pot, 24, r2=0.42)
        b = tree("bush1_1", h=1.3)
        b.location = (x, y, 0.55)
    camera((-4.6, -1.2, 2.0), (1.7, 14, 0.35), 26)
