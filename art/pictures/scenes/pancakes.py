import math

import bpy
from mathutils import Vector

from kit.house import house_materials
from kit.materials import Nodes, glass, linear, material, output, plain, planks
from kit.nature import chance, tree
from kit.shapes import ball, box, cylinder, mesh
from kit.stage import camera, lamp


LOOK = dict(stops=0.35, saturation=1.05)


def build():
    w = bpy.data.worlds.new("w")
    bpy.context.scene.world = w
    w.use_nodes = True
    n = Nodes(w.node_tree)
    n("ShaderNodeOutputWorld", {0: n("ShaderNodeBackground", {0: linear("#cfd6d8"), 1: 0.35})})
    wood = planks("t", "#a87f55", "#c9a27a", 0.13, "X", 0.45)
    box(-3, 3, -2, 4, -0.05, 0, wood)
    wh = plain("plate", "#f2efe8", 0.2, noise=0, spec=0.7)

    def plate(x, y, R):
        k = 64
        prof = [
            (0, 0.004),
            (0.6, 0.004),
            (0.68, 0.008),
            (0.82, 0.022),
            (1, 0.034),
            (1.0, 0.04),
            (0.82, 0.028),
            (0.66, 0.014),
            (0, 0.012),
        ]
        V = []
        F = []
        for i in range(k):
            a = 2 * math.pi * i / k
            for p, z in prof:
                V.append((p * R * math.cos(a), p * R * math.sin(a), z * R / 0.14 * 1.0))
        L = len(prof)
        for i in range(k):
            for j in range(L - 1):
                F.append((i * L + j, (i + 1) % k * L + j, (i + 1) % k * L + j + 1, i * L + j + 1))
        o = mesh("plate", V, F, wh, smooth=True)
        o.location = (x, y, 0)
        return o

    plate(0, 0.1, 0.155)
    pc, n = material("pan")
    tc = n("ShaderNodeTexCoord")
    ln = n("ShaderNodeVectorMath", {0: tc.outputs["Object"]}, operation="LENGTH")
    sz = n("ShaderNodeSeparateXYZ", {0: tc.outputs["Normal"]})
    nz = n("ShaderNodeTexNoise", {"Vector": tc.outputs["Object"], "Scale": 28, "Detail": 6})
    n2 = n("ShaderNodeTexNoise", {"Vector": tc.outputs["Object"], "Scale": 140, "Detail": 3})
    top = n.ramp(
        n.math(
            "ADD",
            n.math("MULTIPLY", ln.outputs["Value"], 5.2),
            n.math("MULTIPLY", nz.outputs["Fac"], 0.5),
        ),
        [(0.2, linear("#b06a26")), (0.62, linear("#c07a30")), (0.86, linear("#e3b066"))],
    )
    sd = n.ramp(n2.outputs["Fac"], [(0.35, linear("#e9c98a")), (0.65, linear("#f3dda6"))])
    f = n.ramp(n.math("ABSOLUTE", sz.outputs[2]), [(0.25, (0, 0, 0)), (0.7, (1, 1, 1))])
    output(
        n,
        n(
            "ShaderNodeBsdfPrincipled",
            {
                "Base Color": n.mix(f, sd, top),
                "Roughness": 0.6,
                "Subsurface": 0.12,
                "Subsurface Radius": (0.01, 0.005, 0.002),
                "Subsurface Color": linear("#e8b25c"),
                "Normal": n(
                    "ShaderNodeBump",
                    {"Height": n2.outputs["Fac"], "Strength": 0.35, "Distance": 0.002},
                ),
            },
        ),
    )
    z = 0.022
    for i in range(6):
        R = 0.093 * chance.uniform(0.95, 1.04)
        k = 96
        prof = [
            (0, 0),
            (0.8, 0),
            (0.94, 0.0025),
            (1, 0.0075),
            (0.95, 0.0125),
            (0.82, 0.0145),
            (0, 0.015),
        ]
        V = []
        F = []
        ph = chance.rand(3) * 6
        for q_ in range(k):
            a = 2 * math.pi * q_ / k
            w_ = (
                1
                + 0.018 * math.sin(2 * a + ph[0])
                + 0.012 * math.sin(3 * a + ph[1])
                + 0.006 * math.sin(7 * a + ph[2])
            )
            for p, h in prof:
                V.append(
                    (
                        p * R * w_ * math.cos(a),
                        p * R * w_ * math.sin(a),
                        h + 0.0016 * p * math.sin(2 * a + ph[1]),
                    )
                )
        L = len(prof)
        for q_ in range(k):
            for j in range(L - 1):
                F.append(
                    (q_ * L + j, (q_ + 1) % k * L + j, (q_ + 1) % k * L + j + 1, q_ * L + j + 1)
                )
        o = mesh("p", V, F, pc, smooth=True)
        o.location = (chance.uniform(-0.005, 0.005), 0.1 + chance.uniform(-0.005, 0.005), z)
        z += 0.0146
    sy, n = material("syrup")
    output(
        n,
        n(
            "ShaderNodeBsdfPrincipled",
            {
                "Base Color": linear("#b8590f"),
                "Roughness": 0.05,
                "Transmission": 0.35,
                "IOR": 1.45,
                "Specular": 0.8,
            },
        ),
    )
    k = 120
    V = [(0, 0, 0.0035)]
    F = []
    for i in range(k):
        a = 2 * math.pi * i / k
        R = (
            0.058
            + 0.012 * math.sin(3 * a + 1)
            + 0.01 * math.sin(5 * a)
            + 0.006 * math.sin(8 * a + 2)
        )
        V += [
            (R * 0.8 * math.cos(a), R * 0.8 * math.sin(a), 0.0032),
            (R * math.cos(a), R * math.sin(a), -0.0005),
        ]
    for i in range(k):
        j = (i + 1) % k
        F += [(0, 1 + 2 * i, 1 + 2 * j), (1 + 2 * i, 2 + 2 * i, 2 + 2 * j, 1 + 2 * j)]
    o = mesh("s", V, F, sy, smooth=True)
    o.location = (0, 0.1, z + 0.0012)
    for a, l in ((-1.95, 0.04), (-1.25, 0.058), (-0.45, 0.034), (-2.7, 0.05)):
        cu = bpy.data.curves.new("drip", "CURVE")
        cu.dimensions = "3D"
        cu.bevel_depth = 0.0048
        cu.bevel_resolution = 6
        sp = cu.splines.new("NURBS")
        P_ = [
            (0.05, z + 0.0005),
            (0.07, z + 0.0005),
            (0.086, z - 0.0005),
            (0.0945, z - 0.007),
            (0.0955, z - 0.016),
            (0.0955, z - 0.016 - l * 0.5),
            (0.0955, z - 0.016 - l),
        ]
        sp.points.add(len(P_) - 1)
        sp.use_endpoint_u = True
        sp.order_u = 4
        for i, (R, h) in enumerate(P_):
            sp.points[i].co = (R * math.cos(a), 0.1 + R * math.sin(a), h, 1)
            sp.points[i].radius = (0.5, 0.9, 1, 0.9, 0.8, 0.85, 1.25)[i]
        cu.use_fill_caps = True
        o = bpy.data.objects.new("drip", cu)
        bpy.context.scene.collection.objects.link(o)
        cu.materials.append(sy)
        ball(P_[-1][0] * math.cos(a), 0.1 + P_[-1][0] * math.sin(a), P_[-1][1], 0.006, sy, 1.05)
    zp = lambda x, y: (
        lambda p: (
            0.012
            if p < 0.66
            else 0.012 + 0.002 + (p - 0.66) / 0.16 * 0.014
            if p < 0.82
            else 0.028 + (p - 0.82) / 0.18 * 0.012
        )
        * 0.155
        / 0.14
    )(math.hypot(x, y - 0.1) / 0.155)
    blue, n = material("blue")
    tc = n("ShaderNodeTexCoord")
    nz = n("ShaderNodeTexNoise", {"Vector": tc.outputs["Object"], "Scale": 90, "Detail": 4})
    output(
        n,
        n(
            "ShaderNodeBsdfPrincipled",
            {
                "Base Color": n.ramp(
                    nz.outputs["Fac"], [(0.35, linear("#1c2140")), (0.7, linear("#5a6690"))]
                ),
                "Roughness": 0.55,
            },
        ),
    )
    red = plain("rasp", "#b3182c", 0.35, noise=0.1, scale=60, spec=0.6)

    def rasp(x, y, z, R=0.0105):
        o = []
        for j in range(5):
            ph = j / 5 * math.pi * 0.62 + 0.15
            nn = max(1, int(9 * math.sin(ph) + 2)) if j else 3
            for i in range(nn):
                a = 2 * math.pi * i / nn + j * 0.4
                o.append(
                    ball(
                        x + R * 0.8 * math.sin(ph) * math.cos(a),
                        y + R * 0.8 * math.sin(ph) * math.sin(a),
                        z + R * 0.9 * math.cos(ph),
                        R * 0.36,
                        red,
                    )
                )
        ball(x, y, z + 0.001, R * 0.75, red)

    zt = z + 0.004
    for x, y in ((-0.016, 0.1), (0.012, 0.118), (0.004, 0.085)):
        rasp(x, y, zt + 0.004)
    for x, y in (
        (0.03, 0.095),
        (-0.03, 0.122),
        (-0.008, 0.128),
        (0.022, 0.075),
        (-0.034, 0.088),
        (0.036, 0.12),
    ):
        ball(x, y, zt + 0.005, 0.0078, blue, 0.88)
    for x, y in ((-0.108, 0.04), (-0.092, 0.008), (0.112, 0.055), (0.098, 0.024), (0.118, 0.083)):
        ball(x, y, zp(x, y) + 0.0066, 0.0078, blue, 0.88)
    rasp(-0.117, 0.068, zp(-0.117, 0.068) + 0.005)
    rasp(0.075, -0.004, zp(0.075, -0.004) + 0.005)
    mint = [tree("ashM_0", h=1)]
    mint[0].hide_render = True
    lf = plain("mint", "#4d8a2f", 0.5, noise=0.15, scale=80, bump=0.2)
    for a in (0.4, 2.2, -1.2):
        V = []
        F = []
        for i in range(9):
            t = i / 8
            wd = 0.0075 * math.sin(math.pi * min(1, t * 0.93 + 0.05)) ** 0.8
            L = 0.026 * t
            V += [
                (L, -wd, 0.004 * math.sin(t * 2.6) + abs(wd) * 0.3),
                (L, 0, 0.004 * math.sin(t * 2.6)),
                (L, wd, 0.004 * math.sin(t * 2.6) + abs(wd) * 0.3),
            ]
        for i in range(8):
            F += [
                (3 * i, 3 * i + 3, 3 * i + 4, 3 * i + 1),
                (3 * i + 1, 3 * i + 4, 3 * i + 5, 3 * i + 2),
            ]
        o = mesh("m", V, F, lf, smooth=True)
        o.location = (-0.004, 0.104, zt + 0.013)
        o.rotation_euler = (0, -0.5, a)
    mug = plain("mug", "#e9e2d3", 0.35, noise=0, spec=0.6)
    cylinder(0.24, 0.36, 0.0, 0.04, 0.085, mug, 48, r2=0.043)
    cylinder(0.24, 0.36, 0.0775, 0.039, 0.008, plain("cof", "#4a2a14", 0.1), 48)
    gl = glass(refl=0.1)
    cylinder(
        -0.22, 0.4, 0.004, 0.031, 0.105, plain("oj", "#ff9d1a", 0.25, noise=0.02), 48, r2=0.0352
    )
    cylinder(-0.22, 0.4, 0.109, 0.0352, 0.022, gl, 48, r2=0.0368)
    st = plain("steel", "#c9c9c9", 0.22, metal=1)
    o = box(-0.006, 0.006, -0.09, 0.09, 0, 0.003, st, 0.001)
    o.location = (0.2, 0.06, 0.004)
    o.rotation_euler = (0, 0, -0.12)
    o = cylinder(0, 0, 0, 0.014, 0.003, st, 32)
    o.scale = (1, 1.5, 1)
    o.location = (0.21, 0.165, 0.005)
    o = box(-0.055, 0.055, -0.1, 0.1, 0, 0.003, plain("nap", "#8fa38c", 0.95, bump=0.3, scale=200))
    o.location = (0.205, 0.08, 0.001)
    o.rotation_euler = (0, 0, -0.12)
    l = lamp(-1.1, 1.5, 1.15, 34, hex="#fff0d8", size=0.7, kind="AREA")
    l.rotation_euler = (
        (Vector((0, 0.1, 0.05)) - Vector(l.location)).to_track_quat("-Z", "Y").to_euler()
    )
    l = lamp(1.2, -0.6, 1.0, 5, hex="#dfe9f5", size=1.2, kind="AREA")
    l.rotation_euler = (
        (Vector((0, 0.1, 0.05)) - Vector(l.location)).to_track_quat("-Z", "Y").to_euler()
    )
    box(-4, 4, 2.2, 2.3, -1, 3, plain("back", "#6f7f6a", 0.95))
    camera((0.05, -0.42, 0.255), (0.008, 0.115, 0.056), 48, fstop=5.0, focus=0.52)
