import math

import bpy
from mathutils import Vector

from kit.house import house_materials
from kit.materials import Nodes, glass, linear, material, output, plain, planks
from kit.nature import chance
from kit.shapes import ball, box, cylinder, mesh
from kit.stage import camera, lamp


LOOK = dict(stops=0.05, saturation=1.12)


def build():
    w = bpy.data.worlds.new("w")
    bpy.context.scene.world = w
    w.use_nodes = True
    n = Nodes(w.node_tree)
    n("ShaderNodeOutputWorld", {0: n("ShaderNodeBackground", {0: linear("#d5dadb"), 1: 0.4})})
    box(-3, 3, -2, 4, -0.07, -0.02, planks("t", "#4a3626", "#6d5138", 0.15, "X", 0.5))
    bd = planks("b", "#b98a58", "#d6ab78", 0.055, "X", 0.5)
    o = cylinder(0, 0.1, -0.02, 0.19, 0.018, bd, 96)
    box(-0.03, 0.03, 0.27, 0.4, -0.02, -0.002, bd, 0.006)
    k = 180
    L = [
        (0, 0.006),
        (0.5, 0.0065),
        (0.78, 0.007),
        (0.84, 0.011),
        (0.89, 0.019),
        (0.94, 0.0235),
        (0.98, 0.019),
        (1.0, 0.01),
        (0.97, 0.001),
    ]
    V = []
    F = []
    ph = chance.rand(8) * 6
    for i in range(k):
        a = 2 * math.pi * i / k
        w_ = (
            1
            + 0.014 * math.sin(2 * a + ph[0])
            + 0.01 * math.sin(5 * a + ph[1])
            + 0.006 * math.sin(11 * a + ph[2])
        )
        b = (
            1
            + 0.16 * math.sin(6 * a + ph[3])
            + 0.14 * math.sin(13 * a + ph[4])
            + 0.08 * math.sin(23 * a + ph[5])
        )
        for j, (p, h) in enumerate(L):
            V.append(
                (p * 0.16 * w_ * math.cos(a), p * 0.16 * w_ * math.sin(a), h * (b if j > 2 else 1))
            )
    for i in range(k):
        for j in range(len(L) - 1):
            F.append(
                (
                    i * len(L) + j,
                    (i + 1) % k * len(L) + j,
                    (i + 1) % k * len(L) + j + 1,
                    i * len(L) + j + 1,
                )
            )
    m, n = material("pizza")
    tc = n("ShaderNodeTexCoord")
    ln = n("ShaderNodeVectorMath", {0: tc.outputs["Object"]}, operation="LENGTH")
    d = ln.outputs["Value"]
    nz = n(
        "ShaderNodeTexNoise",
        {"Vector": tc.outputs["Object"], "Scale": 26, "Detail": 5, "Distortion": 0.8},
    )
    sp = n("ShaderNodeTexNoise", {"Vector": tc.outputs["Object"], "Scale": 70, "Detail": 4})
    fi = n("ShaderNodeTexNoise", {"Vector": tc.outputs["Object"], "Scale": 260, "Detail": 3})
    sauce = n.ramp(sp.outputs["Fac"], [(0.3, linear("#a32a12")), (0.7, linear("#d4481f"))])
    ch = n.ramp(
        sp.outputs["Fac"],
        [(0.3, linear("#f2cf86")), (0.55, linear("#e6b458")), (0.7, linear("#b8702c"))],
    )
    cm = n.ramp(nz.outputs["Fac"], [(0.47, (0, 0, 0)), (0.54, (1, 1, 1))])
    top = n.mix(cm, sauce, ch)
    cr = n.ramp(
        sp.outputs["Fac"],
        [(0.3, linear("#e9bd78")), (0.55, linear("#d08f42")), (0.72, linear("#6b3a17"))],
    )
    f = n.ramp(
        n.math("ADD", n.math("MULTIPLY", d, 6.25), n.math("MULTIPLY", sp.outputs["Fac"], 0.08)),
        [(0.84, (0, 0, 0)), (0.89, (1, 1, 1))],
    )
    rough = n.math("ADD", 0.28, n.math("MULTIPLY", f, 0.45))
    output(
        n,
        n(
            "ShaderNodeBsdfPrincipled",
            {
                "Base Color": n.mix(f, top, cr),
                "Roughness": rough,
                "Specular": 0.5,
                "Subsurface": 0.04,
                "Subsurface Radius": (0.01, 0.004, 0.002),
                "Subsurface Color": linear("#e8b25c"),
                "Normal": n(
                    "ShaderNodeBump",
                    {
                        "Height": n.math("ADD", cm, n.math("MULTIPLY", fi.outputs["Fac"], 0.35)),
                        "Strength": 0.55,
                        "Distance": 0.003,
                    },
                ),
            },
        ),
    )
    o = mesh("pizza", V, F, m, smooth=True)
    o.location = (0, 0.1, -0.001)
    o.modifiers.new("s", "SUBSURF").render_levels = 1
    moz, n = material("moz")
    tc = n("ShaderNodeTexCoord")
    nz = n("ShaderNodeTexNoise", {"Vector": tc.outputs["Object"], "Scale": 60, "Detail": 4})
    output(
        n,
        n(
            "ShaderNodeBsdfPrincipled",
            {
                "Base Color": n.ramp(
                    nz.outputs["Fac"],
                    [
                        (0.35, linear("#fff6df")),
                        (0.62, linear("#fbe9bd")),
                        (0.76, linear("#d79a4a")),
                    ],
                ),
                "Roughness": 0.3,
                "Subsurface": 0.2,
                "Subsurface Radius": (0.01, 0.008, 0.005),
                "Subsurface Color": linear("#fff1d0"),
            },
        ),
    )
    tom = plain("tom", "#c81e12", 0.18, noise=0.1, scale=40, spec=0.7)
    lf = plain("bas", "#3c7d22", 0.4, noise=0.18, scale=70, bump=0.3)
    used = []

    def spot(R, lim):
        for _ in range(400):
            a = chance.rand() * 6.283
            d = math.sqrt(chance.rand()) * lim
            x, y = (d * math.cos(a), d * math.sin(a))
            if all((math.hypot(x - u, y - v) > R + w for u, v, w in used)):
                used.append((x, y, R))
                return (x, y + 0.1)
        return None

    for i in range(8):
        p = spot(0.021, 0.105)
        if p:
            b = ball(*p, 0.0065, 0.019 * chance.uniform(0.8, 1.15), moz, 0.24)
            b.rotation_euler = (0, 0, chance.rand() * 6)
            b.scale = (chance.uniform(0.85, 1.2), chance.uniform(0.8, 1.1), 0.24)
    for i in range(9):
        p = spot(0.013, 0.112)
        if p:
            b = ball(*p, 0.0075, 0.0115, tom, 0.72)
    for i in range(9):
        p = spot(0.013, 0.1)
        if not p:
            continue
        V = []
        F = []
        Ln = chance.uniform(0.026, 0.036)
        for i_ in range(13):
            t = i_ / 12
            wd = Ln * 0.34 * math.sin(math.pi * min(1, t * 0.95 + 0.03)) ** 0.75
            h = 0.004 + 0.007 * math.sin(t * 3)
            V += [
                (Ln * (t - 0.5), -wd, h + wd * 0.35),
                (Ln * (t - 0.5), 0, h),
                (Ln * (t - 0.5), wd, h + wd * 0.35),
            ]
        for i_ in range(12):
            F += [
                (3 * i_, 3 * i_ + 3, 3 * i_ + 4, 3 * i_ + 1),
                (3 * i_ + 1, 3 * i_ + 4, 3 * i_ + 5, 3 * i_ + 2),
            ]
        o = mesh("basil", V, F, lf, smooth=True)
        o.location = (p[0], p[1], 0.0085)
        o.rotation_euler = (chance.uniform(-0.2, 0.2), chance.uniform(-0.2, 0.2), chance.rand() * 6)
    bowl = plain("bowl", "#e9e2d3", 0.3, noise=0, spec=0.6)
    cylinder(0.27, 0.33, -0.02, 0.035, 0.04, bowl, 48, r2=0.055)
    ol = plain("olive", "#4b5a1e", 0.25, noise=0.15, scale=50)
    for i in range(12):
        a = chance.rand() * 6.28
        d = chance.rand() ** 0.5 * 0.034
        b = ball(
            0.27 + d * math.cos(a),
            0.33 + d * math.sin(a),
            0.022 + chance.rand() * 0.006,
            0.0105,
            ol,
            1,
        )
        b.scale = (1.25, 0.9, 0.9)
        b.rotation_euler = (0, 0, chance.rand() * 6)
    gl = glass(refl=0.12)
    cylinder(-0.24, 0.43, -0.018, 0.03, 0.1, plain("lem", "#f2d675", 0.1, noise=0.02), 48, r2=0.034)
    cylinder(-0.24, 0.43, 0.082, 0.034, 0.03, gl, 48, r2=0.0355)
    nap = plain("nap", "#d9d2c2", 0.95, bump=0.3, scale=200)
    o = box(-0.06, 0.06, -0.11, 0.11, 0, 0.004, nap)
    o.location = (-0.27, 0.06, -0.019)
    o.rotation_euler = (0, 0, 0.2)
    st = plain("steel", "#cccccc", 0.2, metal=1)
    o = box(-0.005, 0.005, -0.085, 0.085, 0, 0.003, st, 0.001)
    o.location = (-0.27, 0.06, -0.014)
    o.rotation_euler = (0, 0, 0.2)
    for loc, e, h, sz in (
        ((-1.0, 1.3, 1.0), 30, "#fff0d8", 0.6),
        ((1.2, -0.5, 1.1), 6, "#dfe9f5", 1.2),
    ):
        l = lamp(*loc, e, hex=h, size=sz, kind="AREA")
        l.rotation_euler = (Vector((0, 0.1, 0)) - Vector(loc)).to_track_quat("-Z", "Y").to_euler()
    camera((0.06, -0.36, 0.36), (-0.004, 0.105, 0.0), 47, fstop=5.6, focus=0.55)
