from pathlib import Path

import bpy


TEXTURES = str(Path(__file__).parents[2] / "node_modules/@dgreenheck/ez-tree/src/lib/assets") + "/"


class Nodes:
    def __init__(self, tree):
        self.t = tree
        tree.nodes.clear()

    def __call__(self, kind, inp=None, **kw):
        n = self.t.nodes.new(kind)
        for k, v in kw.items():
            setattr(n, k, v)
        for k, v in (inp or {}).items():
            if isinstance(v, bpy.types.NodeSocket):
                self.t.links.new(v, n.inputs[k])
            elif isinstance(v, bpy.types.Node):
                self.t.links.new(v.outputs[0], n.inputs[k])
            else:
                n.inputs[k].default_value = v
        return n

    def math(self, op, a, b=0.0, clamp=False):
        return self("ShaderNodeMath", {0: a, 1: b}, operation=op, use_clamp=clamp)

    def ramp(self, fac, stops, interp="LINEAR"):
        n = self("ShaderNodeValToRGB", {0: fac})
        cr = n.color_ramp
        cr.interpolation = interp
        while len(cr.elements) < len(stops):
            cr.elements.new(0.5)
        for e, (p, c) in zip(cr.elements, stops):
            e.position = p
            e.color = (*c, 1) if len(c) == 3 else c
        return n

    def mix(self, f, a, b, bt="MIX"):
        return self("ShaderNodeMixRGB", {0: f, 1: a, 2: b}, blend_type=bt)


def material(name):
    m = bpy.data.materials.new(name)
    m.use_nodes = True
    return (m, Nodes(m.node_tree))


def linear(h):
    h = h.lstrip("#")
    c = [int(h[i : i + 2], 16) / 255 for i in (0, 2, 4)]
    return tuple((x / 12.92 if x <= 0.04045 else ((x + 0.055) / 1.055) ** 2.4 for x in c)) + (1,)


def output(n, shader):
    n("ShaderNodeOutputMaterial", {0: shader})


def plain(name, hex, rough=0.6, metal=0, noise=0.08, scale=6, spec=0.5, bump=0):
    m, n = material(name)
    tc = n("ShaderNodeTexCoord")
    nz = n("ShaderNodeTexNoise", {"Vector": tc.outputs["Object"], "Scale": scale, "Detail": 6})
    c = linear(hex)
    d = n.mix(
        nz.outputs["Fac"],
        tuple((x * (1 - noise * 2) for x in c[:3])) + (1,),
        tuple((min(1, x * (1 + noise * 2)) for x in c[:3])) + (1,),
    )
    i = {"Base Color": d, "Roughness": rough, "Metallic": metal, "Specular": spec}
    if bump:
        i["Normal"] = n(
            "ShaderNodeBump", {"Height": nz.outputs["Fac"], "Strength": bump, "Distance": 0.02}
        )
    output(n, n("ShaderNodeBsdfPrincipled", i))
    return m


def planks(name, a, b, width=0.14, axis="X", rough=0.65, grain=1.0):
    """Creates the material of wooden boards with dark joints. The colour varies from board to board."""
    m, n = material(name)
    tc = n("ShaderNodeTexCoord")
    xyz = n("ShaderNodeSeparateXYZ", {0: tc.outputs["Object"]})
    if axis == "XY":
        u = n.math("ADD", xyz.outputs["X"], xyz.outputs["Y"])
    else:
        u = xyz.outputs[axis]
    q = n.math("DIVIDE", u, width)
    idx = n.math("FLOOR", q)
    fr = n.math("FRACT", q)
    rnd = n("ShaderNodeTexWhiteNoise", {"W": idx}, noise_dimensions="1D")
    st = {"X": (8, 0.7, 0.7), "Y": (0.7, 8, 0.7), "Z": (0.7, 0.7, 8), "XY": (8, 8, 0.7)}[axis]
    mp = n("ShaderNodeMapping", {"Vector": tc.outputs["Object"], "Scale": st})
    off = n("ShaderNodeVectorMath", {0: mp, 1: rnd.outputs["Color"]}, operation="MULTIPLY_ADD")
    off.inputs[1].default_value = (1, 1, 1)
    t = m.node_tree
    t.links.new(rnd.outputs["Color"], off.inputs[2])
    g = n("ShaderNodeTexNoise", {"Vector": off, "Scale": 6, "Detail": 8, "Roughness": 0.65})
    f = n.math(
        "ADD",
        n.math("MULTIPLY", rnd.outputs["Value"], 0.55),
        n.math("MULTIPLY", g.outputs["Fac"], 0.5 * grain),
        True,
    )
    col = n.mix(f, linear(a), linear(b))
    e = n.math("MINIMUM", fr, n.math("SUBTRACT", 1.0, fr))
    gap = n.ramp(e, [(0.0, (0.12, 0.12, 0.12)), (0.05, (1, 1, 1))])
    col = n.mix(1.0, col, gap, "MULTIPLY")
    bp = n(
        "ShaderNodeBump",
        {
            "Height": n.math("ADD", gap.outputs[0], n.math("MULTIPLY", g.outputs["Fac"], 0.25)),
            "Strength": 0.5,
            "Distance": 0.01,
        },
    )
    output(
        n,
        n(
            "ShaderNodeBsdfPrincipled",
            {"Base Color": col, "Roughness": rough, "Normal": bp, "Specular": 0.3},
        ),
    )
    return m


def glass(tint="#e8f1f0", rough=0.0, refl=0.12):
    """Creates a glass that renders quickly: it is transparent, and reflects only at flat angles."""
    m, n = material("glass")
    f = n("ShaderNodeFresnel", {"IOR": 1.5})
    fac = n.math("ADD", n.math("MULTIPLY", f, 1.3), refl, True)
    output(
        n,
        n(
            "ShaderNodeMixShader",
            {
                0: fac,
                1: n("ShaderNodeBsdfTransparent", {0: linear(tint)}),
                2: n("ShaderNodeBsdfGlossy", {0: (1, 1, 1, 1), 1: rough}),
            },
        ),
    )
    return m


def glowing(hex, s):
    m, n = material("emit")
    output(n, n("ShaderNodeEmission", {0: linear(hex), 1: s}))
    return m


def water(
    deep="#0c2a2b",
    ripple=0.06,
    scale=1.2,
    rough=0.02,
    stretch=(1, 3, 1),
    clear=False,
    shallow="#7fd3d6",
):
    m, n = material("water")
    tc = n("ShaderNodeTexCoord")
    mp = n("ShaderNodeMapping", {"Vector": tc.outputs["Object"], "Scale": stretch})
    a = n(
        "ShaderNodeTexNoise",
        {"Vector": mp, "Scale": scale, "Detail": 5, "Roughness": 0.55, "Distortion": 0.4},
    )
    b = n("ShaderNodeBump", {"Height": a.outputs["Fac"], "Strength": ripple, "Distance": 1.0})
    if clear:
        f = n("ShaderNodeFresnel", {"IOR": 1.33, "Normal": b})
        under = n("ShaderNodeBsdfRefraction", {0: linear(shallow), 1: 0.0, 2: 1.2, "Normal": b})
        output(
            n,
            n(
                "ShaderNodeMixShader",
                {
                    0: f,
                    1: under,
                    2: n("ShaderNodeBsdfGlossy", {0: (1, 1, 1, 1), 1: rough, "Normal": b}),
                },
            ),
        )
    else:
        f = n("ShaderNodeFresnel", {"IOR": 1.45, "Normal": b})
        output(
            n,
            n(
                "ShaderNodeMixShader",
                {
                    0: f,
                    1: n("ShaderNodeBsdfDiffuse", {0: linear(deep)}),
                    2: n("ShaderNodeBsdfGlossy", {0: (1, 1, 1, 1), 1: rough, "Normal": b}),
                },
            ),
        )
    return m


def image(path, data=False):
    i = bpy.data.images.load(path, check_existing=True)
    if data:
        i.colorspace_settings.name = "Non-Color"
    return i


def bark(kind):
    m, n = material("bark")
    k = kind if kind in ("pine", "oak", "birch", "willow") else "oak"
    t = n("ShaderNodeTexImage", image=image(TEXTURES + f"bark/{k}_color_1k.jpg"))
    output(
        n,
        n(
            "ShaderNodeBsdfPrincipled",
            {"Base Color": t.outputs[0], "Roughness": 0.9, "Specular": 0.1},
        ),
    )
    return m


def leaf(kind, tint=(1, 1, 1), hue=0.5, sat=1.0, val=1.0, trans=0.35):
    m, n = material("leaf")
    t = n("ShaderNodeTexImage", image=image(TEXTURES + f"leaves/{kind}_color.png"))
    oi = n("ShaderNodeObjectInfo")
    hs = n(
        "ShaderNodeHueSaturation",
        {
            "Hue": n.math("ADD", hue - 0.025, n.math("MULTIPLY", oi.outputs["Random"], 0.05)),
            "Saturation": sat,
            "Value": n.math("ADD", val - 0.15, n.math("MULTIPLY", oi.outputs["Random"], 0.3)),
            "Color": t.outputs[0],
        },
    )
    c = n.mix(1.0, hs, (*tint, 1), "MULTIPLY")
    d = n(
        "ShaderNodeMixShader",
        {
            0: trans,
            1: n(
                "ShaderNodeBsdfPrincipled", {"Base Color": c, "Roughness": 0.55, "Specular": 0.25}
            ),
            2: n("ShaderNodeBsdfTranslucent", {0: n.mix(1.0, c, (1.5, 1.5, 0.7, 1), "MULTIPLY")}),
        },
    )
    a = n.math("GREATER_THAN", t.outputs["Alpha"], 0.5)
    output(n, n("ShaderNodeMixShader", {0: a, 1: n("ShaderNodeBsdfTransparent"), 2: d}))
    return m


def grass(lo, hi, dry="#b9a768", dryness=0.15):
    m, n = material("grass")
    uv = n("ShaderNodeUVMap")
    s = n("ShaderNodeSeparateXYZ", {0: uv})
    oi = n("ShaderNodeObjectInfo")
    c = n.mix(s.outputs[1], linear(lo), linear(hi))
    wn = n(
        "ShaderNodeTexWhiteNoise",
        {"W": n.math("ADD", n.math("MULTIPLY", s.outputs[0], 91.0), oi.outputs["Random"])},
        noise_dimensions="1D",
    )
    c = n.mix(
        n.math("MULTIPLY", n.math("GREATER_THAN", wn.outputs["Value"], 1 - dryness), 0.8),
        c,
        linear(dry),
    )
    c = n(
        "ShaderNodeHueSaturation",
        {"Value": n.math("ADD", 0.75, n.math("MULTIPLY", wn.outputs["Value"], 0.5)), "Color": c},
    )
    output(
        n,
        n(
            "ShaderNodeMixShader",
            {
                0: 0.4,
                1: n(
                    "ShaderNodeBsdfPrincipled", {"Base Color": c, "Roughness": 0.6, "Specular": 0.2}
                ),
                2: n("ShaderNodeBsdfTranslucent", {0: c}),
            },
        ),
    )
    return m


def earth(a, b, c=None, scale=0.35, rock=None):
    m, n = material("ground")
    tc = n("ShaderNodeTexCoord")
    z = n(
        "ShaderNodeTexNoise",
        {"Vector": tc.outputs["Object"], "Scale": scale, "Detail": 8, "Roughness": 0.6},
    )
    f = n("ShaderNodeTexNoise", {"Vector": tc.outputs["Object"], "Scale": scale * 40, "Detail": 6})
    col = n.ramp(z.outputs["Fac"], [(0.38, linear(a)), (0.6, linear(b))])
    col = n.mix(n.math("MULTIPLY", f.outputs["Fac"], 0.5), col, linear(c or a))
    if rock:
        hz = n("ShaderNodeSeparateXYZ", {0: tc.outputs["Object"]})
        k = n(
            "ShaderNodeTexNoise",
            {"Vector": tc.outputs["Object"], "Scale": 0.05, "Detail": 12, "Roughness": 0.72},
        )
        h = n.ramp(
            n.math(
                "ADD",
                n.math("DIVIDE", hz.outputs[2], rock),
                n.math("MULTIPLY", k.outputs["Fac"], 0.7),
            ),
            [(0.72, (0, 0, 0)), (0.95, (1, 1, 1))],
        )
        st = n.ramp(k.outputs["Fac"], [(0.38, linear("#5c6064")), (0.6, linear("#a2a19c"))])
        col = n.mix(h, col, st)
    output(
        n,
        n(
            "ShaderNodeBsdfPrincipled",
            {
                "Base Color": col,
                "Roughness": 0.95,
                "Specular": 0.05,
                "Normal": n(
                    "ShaderNodeBump",
                    {"Height": f.outputs["Fac"], "Strength": 0.6, "Distance": 0.05},
                ),
            },
        ),
    )
    return m
