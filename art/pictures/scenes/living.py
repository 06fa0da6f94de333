import math


from kit.house import house_materials
from kit.materials import earth, glass, glowing, linear, material, output, plain, planks
from kit.nature import greens, noise, pines, scatter, sky, spread, terrain, tree
from kit.shapes import ball, box, cylinder, group, mesh, parts_of
from kit.stage import camera, lamp


LOOK = dict(stops=0.6, saturation=0.92, warmth=-0.02)


def build():
    sky(30, 75, 1.0, dust=1, clouds=0.5, seed=2, sun=0.35)
    house = house_materials()
    ground = lambda X, Y: -0.5 + noise(X, Y, 3, 4, 0.1) * 0.5
    terrain(ground, -60, 60, 5.4, 90, 120, 100, earth("#4c5a2a", "#66703a"))
    scatter(pines() + greens(1.0), spread(ground, 300, -40, 40, 12, 70), 10, 18)
    scatter(
        [tree("bush1_0", h=1), tree("bush2_1", h=1)], spread(ground, 60, -14, 14, 7.5, 12), 0.8, 1.6
    )
    wall = plain("wall", "#efe8dc", 0.9, noise=0.01)
    W = planks("ceil", "#b98f62", "#d8b387", 0.16, "X", 0.5)
    fl = planks("floor", "#a88058", "#c8a078", 0.2, "Y", 0.32)
    box(-4, 4, -3, 5, -0.1, 0, fl)
    box(-4.1, -4, -3, 5, 0, 3.4, wall)
    box(4, 4.1, -3, 5, 0, 3.4, W if False else wall)
    box(-4, 4, -3.1, -3, 0, 3.4, wall)
    box(-4.1, 4.1, -3.1, 5.6, 3.0, 3.15, W)
    fr = house["frame"]
    mesh("pane", [(-4, 5, 0), (4, 5, 0), (4, 5, 3), (-4, 5, 3)], [(0, 1, 2, 3)], glass(refl=0.03))
    for x in (-4, -2, 0, 2, 4):
        box(x - 0.04, x + 0.04, 4.95, 5.06, 0, 3, fr)
    for z in (0, 2.94):
        box(-4, 4, 4.95, 5.06, z, z + 0.06, fr)
    cu, n = material("curtain")
    output(
        n,
        n(
            "ShaderNodeMixShader",
            {
                0: 0.4,
                1: n("ShaderNodeBsdfDiffuse", {0: linear("#e9e2d2")}),
                2: n("ShaderNodeBsdfTranslucent", {0: linear("#efe7d6")}),
            },
        ),
    )
    for x0, sg in ((-3.95, 1), (3.95, -1)):
        V = []
        F = []
        k = 60
        for i in range(k + 1):
            x = x0 + sg * i / k * 0.9
            y = 4.8 + 0.06 * math.sin(i * 0.9)
            V += [(x, y, 0.02), (x, y, 2.95)]
        for i in range(k):
            F.append((2 * i, 2 * i + 2, 2 * i + 3, 2 * i + 1))
        mesh("c", V, F, cu, smooth=True)
    so = plain("sofa", "#7d8f7a", 0.95, noise=0.05, scale=60, bump=0.15)
    cuh = [plain("k", c, 0.95, bump=0.1, scale=80) for c in ("#e0a03f", "#efe6d6", "#c96f3f")]

    def sofa(w=2.5):
        box(-w / 2, w / 2, -0.45, 0.45, 0.16, 0.44, so, 0.07)
        box(-w / 2, w / 2, 0.3, 0.52, 0.3, 0.86, so, 0.09)
        box(-w / 2 - 0.16, -w / 2 + 0.02, -0.45, 0.5, 0.16, 0.64, so, 0.07)
        box(w / 2 - 0.02, w / 2 + 0.16, -0.45, 0.5, 0.16, 0.64, so, 0.07)
        for i in range(2):
            box(
                -w / 2 + 0.04 + i * w / 2,
                -w / 2 + w / 2 - 0.02 + i * w / 2,
                -0.43,
                0.28,
                0.42,
                0.56,
                so,
                0.05,
            )
        for i, (x, c) in enumerate(((-0.95, 0), (-0.62, 1), (0.9, 2))):
            o = box(-0.22, 0.22, -0.07, 0.07, -0.22, 0.22, cuh[c], 0.06)
            o.location = (x, 0.16, 0.76)
            o.rotation_euler = (-0.3, 0, 0.1 * (i - 1))
        for x in (-w / 2 + 0.1, w / 2 - 0.1):
            for y in (-0.35, 0.35):
                cylinder(x, y, 0, 0.025, 0.17, house["floor"], 10)

    group(parts_of(sofa), (-2.1, 2.5, 0), -1.35 + math.pi)
    rug = plain("rug", "#e7dcc6", 0.98, noise=0.06, scale=50, bump=0.5)
    o = cylinder(0, 2.4, 0.0, 1.55, 0.015, rug, 48)
    cylinder(0.1, 2.4, 0.36, 0.5, 0.04, house["floor"], 48)
    [
        cylinder(
            0.1 + 0.33 * math.cos(a), 2.4 + 0.33 * math.sin(a), 0, 0.022, 0.37, house["floor"], 10
        )
        for a in (0, 2.1, 4.2)
    ]
    cylinder(0.2, 2.5, 0.4, 0.05, 0.09, house["white"], 24)
    b = cylinder(-0.1, 2.3, 0.4, 0.07, 0.18, plain("v", "#c98a5a", 0.6), 24)
    t = tree("bush2_0", h=0.34)
    t.location = (-0.1, 2.3, 0.55)

    def arm():
        box(-0.36, 0.36, -0.36, 0.36, 0.3, 0.44, cuh[1], 0.06)
        o = box(-0.36, 0.36, 0.28, 0.4, 0.36, 0.98, cuh[1], 0.06)
        o.rotation_euler = (-0.16, 0, 0)
        for x in (-0.38, 0.38):
            box(x - 0.025, x + 0.025, -0.36, 0.4, 0.56, 0.6, house["floor"], 0.01)
            [
                box(x - 0.02, x + 0.02, y - 0.02, y + 0.02, 0, 0.58, house["floor"])
                for y in (-0.32, 0.34)
            ]

    group(parts_of(arm), (2.0, 2.9, 0), -0.9 + math.pi * 0)
    cylinder(3.3, 4.0, 0.0, 0.28, 1.15, house["frame"], 32)
    cylinder(3.3, 4.0, 1.15, 0.08, 2.0, house["frame"], 24)
    mesh(
        "f",
        [(3.0, 3.78, 0.45), (3.28, 3.71, 0.45), (3.28, 3.71, 0.9), (3.0, 3.78, 0.9)],
        [(0, 1, 2, 3)],
        glowing("#ff9a3c", 3),
    )
    cylinder(0.1, 2.4, 2.2, 0.012, 0.8, fr, 8)
    o = cylinder(0.1, 2.4, 1.95, 0.32, 0.26, plain("lamp", "#d9b57d", 0.8), 40, r2=0.1)
    ball(0.1, 2.4, 1.97, 0.07, glowing("#ffd9a0", 10))
    lamp(0.1, 2.4, 1.9, 25, size=0.1)
    pl = tree("ashM_0", h=1.7, val=1.0)
    pl.location = (-3.3, 4.2, 0.35)
    cylinder(-3.3, 4.2, 0, 0.2, 0.42, plain("pot", "#efe8dc", 0.8), 32, r2=0.25)
    l = lamp(0, -1.5, 2.9, 70, hex="#fff1dd", size=3, kind="AREA")
    camera((1.5, -2.6, 1.35), (-0.35, 3.2, 1.12), 23)
