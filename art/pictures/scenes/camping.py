import math

import numpy as np

from kit.house import chair, house_materials
from kit.materials import earth, glowing, grass, linear, material, output, plain
from kit.nature import chance, noise, pines, scatter, sky, spread, terrain, tuft
from kit.shapes import ball, cylinder, group, mesh, parts_of
from kit.stage import camera, lamp


LOOK = dict(stops=0.3)


def build():
    sky(-0.8, 40, 2.6, dust=1.5, clouds=0.5, seed=8)
    ground = lambda X, Y: noise(X, Y, 3, 4, 0.08) * 0.35 + np.clip(Y - 26, 0, 99) * 0.05
    terrain(ground, -70, 70, -3, 110, 200, 200, earth("#3f3a22", "#5a5a30", "#4a3e28", 0.3))
    scatter(
        pines(), spread(ground, 150, -55, 55, 17, 60, lambda X, Y: np.hypot(X, Y - 8) > 10.5), 9, 16
    )
    scatter(
        [tuft(70, 0.4, 0.22, seed=i, m=grass("#34401a", "#7d8a46", dryness=0.3)) for i in range(3)],
        spread(
            ground,
            6000,
            -11,
            11,
            0.8,
            15,
            lambda X, Y: (np.hypot(X + 2.6, Y - 9) > 2.3) & (np.hypot(X - 1.9, Y - 6.2) > 0.9),
        ),
        0.6,
        1.2,
        seed=3,
    )
    cloth, n = material("tent")
    output(
        n,
        n(
            "ShaderNodeMixShader",
            {
                0: 0.55,
                1: n("ShaderNodeBsdfDiffuse", {0: linear("#d9c7a3")}),
                2: n("ShaderNodeBsdfTranslucent", {0: linear("#e8cf9f")}),
            },
        ),
    )
    k = 14
    R0 = 2.35
    V = [(0, 0, 2.75)]
    F = []
    for i in range(k):
        a = 2 * math.pi * i / k
        V += [
            (R0 * math.cos(a), R0 * math.sin(a), 0.75),
            (R0 * 1.02 * math.cos(a), R0 * 1.02 * math.sin(a), 0),
        ]
    for i in range(k):
        j = (i + 1) % k
        F.append((0, 1 + 2 * i, 1 + 2 * j))
        if i != 10:
            F.append((1 + 2 * i, 2 + 2 * i, 2 + 2 * j, 1 + 2 * j))
    t = mesh("tent", V, F, cloth)
    t.location = (-2.6, 9, 0.0)
    lamp(-2.6, 9, 1.5, 120, size=0.3, hex="#ffb764")
    cylinder(-2.6, 9, 0, 0.03, 2.9, plain("pole", "#6b4a2c"), 10)
    log = plain("log", "#4f3a26", 0.95, bump=0.5)
    stn = plain("stone", "#77736b", 0.95, bump=0.4)
    for i in range(11):
        a = i * 0.571
        ball(1.9 + 0.62 * math.cos(a), 6.2 + 0.62 * math.sin(a), 0.08, 0.15, stn, 0.7)
    for i in range(5):
        o = cylinder(0, 0, 0, 0.05, 0.85, log, 10)
        o.rotation_euler = (1.1, 0, i * 1.257)
        o.location = (
            1.9 + 0.17 * math.cos(i * 1.257 - 1.57),
            6.2 + 0.17 * math.sin(i * 1.257 - 1.57),
            0.27,
        )
    fl, n = material("fire")
    tc = n("ShaderNodeTexCoord")
    z = n("ShaderNodeSeparateXYZ", {0: tc.outputs["Generated"]})
    nz = n(
        "ShaderNodeTexNoise",
        {"Vector": tc.outputs["Object"], "Scale": 5, "Detail": 4, "Distortion": 1.2},
    )
    a = n.ramp(
        n.math("ADD", nz.outputs["Fac"], n.math("MULTIPLY", z.outputs[2], -0.42)),
        [(0.2, (0, 0, 0)), (0.42, (1, 1, 1))],
    )
    col = n.ramp(
        z.outputs[2], [(0, linear("#ffd070")), (0.55, linear("#ff8a25")), (1, linear("#ff4a12"))]
    )
    output(
        n,
        n(
            "ShaderNodeMixShader",
            {0: a, 1: n("ShaderNodeBsdfTransparent"), 2: n("ShaderNodeEmission", {0: col, 1: 7})},
        ),
    )
    for i in range(6):
        o = cylinder(
            1.9 + chance.uniform(-0.12, 0.12),
            6.2 + chance.uniform(-0.12, 0.12),
            0.12,
            0.19,
            chance.uniform(0.45, 0.85),
            fl,
            16,
            r2=0.0,
        )
    lamp(1.9, 6.1, 0.55, 130, size=0.25, hex="#ff9a45")
    m = house_materials()
    group(parts_of(chair, m), (3.2, 6.9, 0.05), -1.1)
    group(parts_of(chair, m), (0.7, 7.3, 0.05), 0.5)
    cols = ("#ffd28a", "#ffb870", "#ffe0a8")
    for i in range(26):
        u = i / 25
        x = -5.2 + u * 10.5
        z = 3.5 - 1.2 * 4 * u * (1 - u) + 0.1 * math.sin(i)
        ball(x, 10.8, z, 0.045, glowing(cols[i % 3], 16))
    camera((1.3, -1.7, 1.35), (-0.3, 9, 1.75), 29)
