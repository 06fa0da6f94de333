"""Creates a table in morning light, and the food that the park's shop sells."""

import math

import bpy
from mathutils import Vector, noise

from kit.materials import Nodes, linear, material, output, plain, planks
from kit.nature import chance
from kit.shapes import box, mesh
from kit.stage import camera, lamp


def table():
    w = bpy.data.worlds.new("w")
    bpy.context.scene.world = w
    w.use_nodes = True
    n = Nodes(w.node_tree)
    n("ShaderNodeOutputWorld", {0: n("ShaderNodeBackground", {0: linear("#d3dadb"), 1: 0.4})})
    box(-3, 3, -2, 4, -0.05, 0, planks("t", "#a87f55", "#c9a27a", 0.13, "X", 0.45))
    box(-4, 4, 2.2, 2.3, -1, 3, plain("back", "#6f7f6a", 0.95))
    for place, power, tint, size in (
        ((-1.1, 1.3, 1.15), 32, "#fff0d8", 0.7),
        ((1.2, -0.6, 1.0), 6, "#dfe9f5", 1.2),
    ):
        light = lamp(*place, power, hex=tint, size=size, kind="AREA")
        aim = Vector((0, 0.1, 0.04)) - Vector(place)
        light.rotation_euler = aim.to_track_quat("-Z", "Y").to_euler()


def look(height=0.04, distance=1.0, above=0.3, lens=72):
    """Places the camera at the eye level of somebody in front of the table."""
    place = Vector((0.06, -0.4, above)) * distance
    aim = Vector((0, 0.1, height))
    camera(place, aim, lens, fstop=5.6, focus=(aim - place).length - 0.03)


def lathe(profile, m, x=0, y=0, z=0, seg=64):
    """Creates a solid of revolution from a list of radii and heights."""
    k = len(profile)
    v = [
        (r * math.cos(2 * math.pi * i / seg), r * math.sin(2 * math.pi * i / seg), h)
        for i in range(seg)
        for r, h in profile
    ]
    f = [
        (i * k + j, (i + 1) % seg * k + j, (i + 1) % seg * k + j + 1, i * k + j + 1)
        for i in range(seg)
        for j in range(k - 1)
    ]
    o = mesh("lathe", v, f, m, smooth=True)
    o.location = (x, y, z)
    return o


def crust(name, pale, gold, dark, flour=0.0):
    """Creates the material of bread: pale where it was cut, dark on top, optionally with flour."""
    m, n = material(name)
    tc = n("ShaderNodeTexCoord")
    up = n("ShaderNodeSeparateXYZ", {0: tc.outputs["Generated"]})
    spots = n("ShaderNodeTexNoise", {"Vector": tc.outputs["Object"], "Scale": 45, "Detail": 6})
    fine = n("ShaderNodeTexNoise", {"Vector": tc.outputs["Object"], "Scale": 320, "Detail": 3})
    baked = n.math("ADD", up.outputs[2], n.math("MULTIPLY", spots.outputs["Fac"], 0.5))
    color = n.ramp(
        baked, [(0.3, linear(pale)), (0.72, linear(gold)), (1.0, linear(dark))]
    )
    if flour:
        dust = n("ShaderNodeTexNoise", {"Vector": tc.outputs["Object"], "Scale": 90, "Detail": 8})
        lies = n.math("MULTIPLY", dust.outputs["Fac"], up.outputs[2])
        amount = n.ramp(lies, [(0.36, (0, 0, 0)), (0.56, (flour, flour, flour))])
        color = n.mix(amount, color, linear("#f4ead8"))
    output(
        n,
        n(
            "ShaderNodeBsdfPrincipled",
            {
                "Base Color": color,
                "Roughness": 0.55,
                "Specular": 0.35,
                "Subsurface": 0.05,
                "Subsurface Radius": (0.01, 0.005, 0.002),
                "Subsurface Color": linear(gold),
                "Normal": n(
                    "ShaderNodeBump",
                    {
                        "Height": n.math("ADD", spots.outputs["Fac"], fine.outputs["Fac"]),
                        "Strength": 0.35,
                        "Distance": 0.002,
                    },
                ),
            },
        ),
    )
    return m


def bread(x, y, z, size, m, turn=0, cuts=1, tilt=0):
    """Creates a round or long loaf with cuts. `size` is half of its length, width and height."""
    a, b, h = size
    rows, seg = 72, 128
    v, f = [], []
    shift = Vector((chance.uniform(0, 99), chance.uniform(0, 99), 0))
    for i in range(rows + 1):
        polar = math.pi * i / rows
        for j in range(seg):
            around = 2 * math.pi * j / seg
            p = Vector(
                (
                    math.sin(polar) * math.cos(around),
                    math.sin(polar) * math.sin(around),
                    math.cos(polar),
                )
            )
            swell = 1 + 0.05 * noise.noise(p * 2.2 + shift) + 0.012 * noise.noise(p * 9 + shift)
            if p.z > 0:
                for cut in range(cuts):
                    middle = (cut + 0.5) / cuts * 2 - 1
                    along = (p.x - middle * 0.8) if cuts > 1 else p.y
                    across = p.y if cuts > 1 else p.x
                    depth = math.exp(-((along / (0.11 if cuts > 1 else 0.13)) ** 2))
                    lip = math.exp(-((abs(along) - 0.24) / 0.08) ** 2)
                    reach = max(0, 1 - abs(across / 0.85) ** 4) * min(1, p.z * 2.5)
                    swell += reach * (0.05 * lip - 0.2 * depth)
            low = 0.55 if p.z < 0 else 1
            v.append((a * p.x * swell, b * p.y * swell, h * p.z * swell * low))
    for i in range(rows):
        for j in range(seg):
            k = (j + 1) % seg
            f.append((i * seg + j, (i + 1) * seg + j, (i + 1) * seg + k, i * seg + k))
    o = mesh("bread", v, f, m, smooth=True)
    o.location = (x, y, z + h * 0.5)
    o.rotation_euler = (tilt, 0, turn)
    return o


def croissant(x, y, z, m, turn=0, size=0.062):
    """Creates a croissant."""
    steps, seg, folds = 210, 48, 7
    v, f = [], []
    for i in range(steps + 1):
        t = i / steps
        bow = math.radians(-72 + 144 * t)
        fold = t * folds % 1
        thick = 0.005 + math.sin(math.pi * t) ** 0.75
        # Each fold overlaps the next one towards the middle.
        rise = fold if t < 0.5 else 1 - fold
        radius = size * 0.56 * thick * (0.84 + 0.2 * rise**1.4)
        cx, cy = size * 1.05 * math.sin(bow), size * 1.05 * (math.cos(bow) - 0.75)
        for j in range(seg):
            around = 2 * math.pi * j / seg
            # The underside is flat, because the folds don't reach it.
            wide = radius if around < math.pi else size * 0.52 * thick
            out, up = wide * math.cos(around), wide * 0.86 * math.sin(around)
            v.append((cx + out * math.sin(bow), cy + out * math.cos(bow), max(up, -size * 0.25)))
    for i in range(steps):
        for j in range(seg):
            k = (j + 1) % seg
            f.append((i * seg + j, i * seg + k, (i + 1) * seg + k, (i + 1) * seg + j))
    o = mesh("croissant", v, f, m, smooth=True)
    o.location = (x, y, z + size * 0.25)
    o.rotation_euler = (0, 0, turn)
    return o


def egg(x, y, z, m, lean=(0, 0), size=0.022):
    profile = []
    for i in range(33):
        t = math.pi * i / 32
        profile.append((size * math.sin(t) * (1 - 0.13 * math.cos(t)), -size * 1.3 * math.cos(t)))
    o = lathe(profile, m, x, y, z + size * 1.05, 48)
    o.rotation_euler = (*lean, chance.rand() * 6)
    return o


def bowl(x, y, radius, hex="#e9e2d3"):
    r = radius
    lathe(
        [
            (0, 0),
            (0.45 * r, 0),
            (0.5 * r, 0.06 * r),
            (0.8 * r, 0.26 * r),
            (r, 0.58 * r),
            (0.965 * r, 0.59 * r),
            (0.77 * r, 0.3 * r),
            (0.45 * r, 0.12 * r),
            (0, 0.1 * r),
        ],
        plain("bowl", hex, 0.3, noise=0, spec=0.6),
        x,
        y,
    )


def cloth(x, y, width, depth, hex, turn=0):
    o = box(
        -width / 2, width / 2, -depth / 2, depth / 2, 0, 0.003, plain("cloth", hex, 0.95, bump=0.3, scale=200)
    )
    o.location = (x, y, 0.0005)
    o.rotation_euler = (0, 0, turn)


def board(x, y, width, depth, turn=0):
    wood = planks("board", "#8a5f38", "#a97a4c", 0.06, "X", 0.5)
    o = box(-width / 2, width / 2, -depth / 2, depth / 2, 0, 0.016, wood, 0.005)
    o.location = (x, y, 0.0005)
    o.rotation_euler = (0, 0, turn)
    return 0.0165


def bottle(x, y):
    """Creates a bottle of milk."""
    milk = plain("milk", "#fbf8f1", 0.12, noise=0, spec=0.7)
    cap = plain("cap", "#2f6f5a", 0.35, noise=0.02, spec=0.5)
    lathe(
        [
            (0, 0),
            (0.036, 0),
            (0.04, 0.004),
            (0.04, 0.105),
            (0.037, 0.125),
            (0.024, 0.152),
            (0.0185, 0.166),
            (0.0185, 0.185),
            (0.021, 0.188),
            (0.021, 0.194),
            (0, 0.194),
        ],
        milk,
        x,
        y,
    )
    lathe([(0.0235, 0.183), (0.0245, 0.186), (0.0245, 0.2), (0.022, 0.203), (0, 0.203)], cap, x, y)


def cheese(x, y, z, turn=0, radius=0.13, height=0.062):
    """Creates a piece of cheese with its rind."""
    m, n = material("cheese")
    tc = n("ShaderNodeTexCoord")
    nz = n("ShaderNodeTexNoise", {"Vector": tc.outputs["Object"], "Scale": 30, "Detail": 6})
    eyes = n("ShaderNodeTexVoronoi", {"Vector": tc.outputs["Object"], "Scale": 58})
    depth = n.ramp(eyes.outputs["Distance"], [(0.13, (0, 0, 0)), (0.2, (1, 1, 1))])
    body = n.ramp(nz.outputs["Fac"], [(0.3, linear("#e3a23c")), (0.75, linear("#efc06a"))])
    output(
        n,
        n(
            "ShaderNodeBsdfPrincipled",
            {
                "Base Color": n.mix(depth, linear("#a8701f"), body),
                "Normal": n("ShaderNodeBump", {"Height": depth, "Strength": 0.6, "Distance": 0.002}),
                "Roughness": 0.42,
                "Subsurface": 0.2,
                "Subsurface Radius": (0.01, 0.007, 0.003),
                "Subsurface Color": linear("#eeb95c"),
            },
        ),
    )
    rind = plain("rind", "#c98a2b", 0.3, noise=0.06, spec=0.6)
    angle, k = math.radians(42), 24

    def piece(inner, outer, m, bevel):
        arc = [angle * (i / k - 0.5) for i in range(k + 1)]
        flat = [(inner * math.cos(a), inner * math.sin(a)) for a in reversed(arc)] if inner else [(0, 0)]
        flat += [(outer * math.cos(a), outer * math.sin(a)) for a in arc]
        c = len(flat)
        v = [(px, py, h) for h in (0, height) for px, py in flat]
        f = [tuple(reversed(range(c))), tuple(range(c, 2 * c))]
        f += [(i, (i + 1) % c, (i + 1) % c + c, i + c) for i in range(c)]
        o = mesh("piece", v, f, m)
        b = o.modifiers.new("b", "BEVEL")
        b.width, b.segments, b.limit_method = bevel, 3, "ANGLE"
        o.location = (x, y, z)
        o.rotation_euler = (0, 0, turn)
        return o

    piece(0, radius, m, 0.002)
    piece(radius, radius + 0.003, rind, 0.001)
