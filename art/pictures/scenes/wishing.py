import json
import math

import numpy as np

from kit.house import cabin
from kit.materials import glowing, linear, material, output, plain
from kit.nature import PLANTS, chance, noise, scatter, sky, terrain, tree
from kit.shapes import ball, box, group, mesh, parts_of
from kit.stage import camera, lamp


LOOK = dict(stops=0.3)


def build():
    sky(-1.2, 50, 2.2, dust=1.2, clouds=0.6, seed=8)
    ground = lambda X, Y: noise(X, Y, 3, 5, 0.09) * 0.7 + np.clip(Y - 24, 0, 99) * 0.07
    m, n = material("snow")
    tc = n("ShaderNodeTexCoord")
    a = n("ShaderNodeTexNoise", {"Vector": tc.outputs["Object"], "Scale": 3, "Detail": 8})
    b = n("ShaderNodeTexNoise", {"Vector": tc.outputs["Object"], "Scale": 90, "Detail": 3})
    output(
        n,
        n(
            "ShaderNodeBsdfPrincipled",
            {
                "Base Color": linear("#eef2f7"),
                "Roughness": 0.6,
                "Subsurface": 0.1,
                "Subsurface Radius": (0.1, 0.15, 0.2),
                "Subsurface Color": linear("#dfe9f7"),
                "Normal": n(
                    "ShaderNodeBump",
                    {
                        "Height": n.math(
                            "ADD", a.outputs["Fac"], n.math("MULTIPLY", b.outputs["Fac"], 0.06)
                        ),
                        "Strength": 0.5,
                        "Distance": 0.12,
                    },
                ),
            },
        ),
    )
    terrain(ground, -70, 70, -3, 110, 260, 260, m)

    def snowy(name, h):
        o = tree(name, h=h, sat=0.7, val=0.7)
        t = o.data.materials[1].node_tree
        for nd in [x for x in t.nodes if x.type == "BSDF_PRINCIPLED"]:
            old = nd.inputs["Base Color"].links[0].from_socket
            g = t.nodes.new("ShaderNodeNewGeometry")
            sx = t.nodes.new("ShaderNodeSeparateXYZ")
            t.links.new(g.outputs["Position"], sx.inputs[0])
            nz = t.nodes.new("ShaderNodeTexNoise")
            nz.inputs["Scale"].default_value = 2.2
            nz.inputs["Detail"].default_value = 5
            t.links.new(g.outputs["Position"], nz.inputs["Vector"])
            rp = t.nodes.new("ShaderNodeValToRGB")
            rp.color_ramp.elements[0].position = 0.47
            rp.color_ramp.elements[1].position = 0.56
            t.links.new(nz.outputs["Fac"], rp.inputs[0])
            mx = t.nodes.new("ShaderNodeMixRGB")
            t.links.new(rp.outputs[0], mx.inputs[0])
            t.links.new(old, mx.inputs[1])
            mx.inputs[2].default_value = (0.85, 0.9, 1, 1)
            t.links.new(mx.outputs[0], nd.inputs["Base Color"])
        return o

    X = chance.uniform(-50, 50, 260)
    Y = chance.uniform(17, 70, 260)
    k = (np.hypot(X, Y - 9) > 11) & (np.hypot(X + 7, Y - 20) > 7)
    P = np.stack([X[k], Y[k], ground(X[k], Y[k]) - 0.1], 1)
    scatter([snowy("pineL_0", 1), snowy("pineM_1", 1), snowy("pineS_0", 1)], P, 8, 15)
    t = snowy("pineM_0", 6.6)
    t.location = (1.5, 9, float(ground(np.array([1.5]), np.array([9.0]))[0]) - 0.1)
    d = json.loads((PLANTS / "pineM_0.json").read_text())
    L = np.array(d["leaves"]["positions"]).reshape(-1, 3)
    L = np.stack([L[:, 0], -L[:, 2], L[:, 1]], 1)
    Bz = np.array(d["branches"]["positions"]).reshape(-1, 3)[:, 1].max()
    L *= 6.6 / max(Bz, L[:, 2].max())
    R = np.hypot(L[:, 0], L[:, 1])
    hh = L[:, 2]
    keep = []
    cols = ["#ffd08a", "#ffb95e", "#ffe3b0", "#ffd08a", "#ff8a5c"]
    for z in np.arange(0.7, 6.3, 0.24):
        for a in np.arange(0, 6.28, max(0.14, 0.42 / max(0.3, (6.9 - z) * 0.36))):
            sel = np.where(
                (abs(hh - z) < 0.14)
                & (abs((np.arctan2(L[:, 1], L[:, 0]) - a + math.pi) % 6.2832 - math.pi) < 0.12)
            )[0]
            if len(sel):
                keep.append(L[sel[np.argmax(R[sel])]])
    E = [glowing(c, 14) for c in cols]
    for i, p in enumerate(keep):
        ball(
            t.location[0] + p[0] * 1.01,
            t.location[1] + p[1] * 1.01,
            t.location[2] + p[2],
            0.034,
            E[i % 5],
        )
    V = []
    F = []
    for i in range(10):
        a = i * math.pi / 5 + math.pi / 2
        rr = 0.3 if i % 2 == 0 else 0.125
        V.append((rr * math.cos(a), 0, rr * math.sin(a)))
    V += [(0, -0.07, 0), (0, 0.07, 0)]
    for i in range(10):
        F += [(i, (i + 1) % 10, 10), ((i + 1) % 10, i, 11)]
    o = mesh("star", V, F, glowing("#ffdf9a", 7))
    o.location = (t.location[0], t.location[1], t.location[2] + 6.75)
    for z, pw in ((1.2, 90), (3, 60), (5, 30)):
        lamp(t.location[0], t.location[1] - 1.9 + z * 0.25, z, pw, size=0.6)
    group(
        parts_of(cabin, kind=1, lit=1.6, pane=False),
        (-7, 19, float(ground(np.array([-7.0]), np.array([19.0]))[0]) + 0.2),
        0.28,
    )
    pc = [plain("g", c, 0.5, noise=0.02) for c in ("#b3202c", "#e9e2d3", "#2f6b4a", "#d59a3a")]
    gold = plain("rib", "#f3d08a", 0.35)
    for i, (x, y, a, b, c) in enumerate(
        (
            (0.2, 7.3, 0.34, 0.3, 0.3),
            (1.0, 6.9, 0.26, 0.26, 0.2),
            (2.5, 7.1, 0.4, 0.3, 0.24),
            (3.0, 7.7, 0.24, 0.24, 0.34),
        )
    ):
        z = float(ground(np.array([x]), np.array([y]))[0]) + 0.02

        def g():
            box(-a / 1, a / 1, -b, b, 0, c * 1.5, pc[i], 0.01)
            box(-0.035, 0.035, -b - 0.004, b + 0.004, 0, c * 1.5 + 0.005, gold)
            box(-a - 0.004, a + 0.004, -0.035, 0.035, 0, c * 1.5 + 0.005, gold)

        group(parts_of(g), (x, y, z), chance.uniform(-0.5, 0.5), 0.8)
    fl = parts_of(lambda: ball(0, 0, 0, 0.012, plain("flake", "#ffffff", 0.8)))[0]
    scatter(
        [fl],
        np.stack(
            [
                chance.uniform(-9, 9, 1500),
                chance.uniform(1, 14, 1500),
                chance.uniform(0.2, 7, 1500),
            ],
            1,
        ),
        0.6,
        1.5,
    )
    camera((-0.6, -2.6, 1.6), (-0.15, 9, 2.75), 28)
