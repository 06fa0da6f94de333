"""Creates fir branches with single needles for close-ups, and a whole tree of such branches."""

import math

import bpy
import numpy as np
from mathutils import Matrix

from kit.materials import linear, material, output, plain
from kit.shapes import mesh

UP = np.array([0.0, 0.0, 1.0])


def unit(v):
    return v / np.maximum(np.linalg.norm(v, axis=-1, keepdims=True), 1e-9)


def needle_green():
    m, n = material("needle")
    uv = n("ShaderNodeUVMap")
    s = n("ShaderNodeSeparateXYZ", {0: uv})
    # Each needle has its own shade and a lighter tip.
    shade = n.mix(s.outputs[0], linear("#21512e"), linear("#5c9a52"))
    colour = n.mix(n.math("MULTIPLY", s.outputs[1], 0.35), shade, linear("#93b36a"))
    lit = n("ShaderNodeBsdfPrincipled", {"Base Color": colour, "Roughness": 0.45, "Specular": 0.4})
    through = n("ShaderNodeBsdfTranslucent", {0: colour})
    output(n, n("ShaderNodeMixShader", {0: 0.2, 1: lit, 2: through}))
    return m


def snow_white():
    m, n = material("snowcap")
    n_in = {
        "Base Color": linear("#eef3fa"),
        "Roughness": 0.55,
        "Subsurface": 0.25,
        "Subsurface Radius": (0.004, 0.006, 0.009),
        "Subsurface Color": linear("#dce8f8"),
    }
    output(n, n("ShaderNodeBsdfPrincipled", n_in))
    return m


class Shape:
    """Collects the vertices, faces and materials of a mesh."""

    def __init__(self):
        self.v, self.f, self.uv, self.kind, self.count = [], [], [], [], 0

    def add(self, v, f, uv, kind):
        v = np.asarray(v)
        self.v.append(v)
        self.uv.append(np.broadcast_to(uv, (len(v), 2)))
        self.f += [tuple(int(i) + self.count for i in face) for face in f]
        self.kind += [kind] * len(f)
        self.count += len(v)

    def build(self, name, materials):
        o = mesh(name, np.concatenate(self.v), self.f, None, np.concatenate(self.uv), smooth=True)
        for m in materials:
            o.data.materials.append(m)
        o.data.polygons.foreach_set("material_index", self.kind)
        o.data.update()
        return o


def twig(start, towards, length, droop, steps=9):
    t = np.linspace(0, 1, steps)[:, None]
    return start + unit(towards) * t * length - UP * droop * length * t**2


def add_stem(shape, line, thick, thin, sides=6):
    along = unit(np.gradient(line, axis=0))
    across = unit(np.cross(along, UP + 1e-3))
    over = np.cross(across, along)
    r = np.linspace(thick, thin, len(line))[:, None, None]
    a = np.arange(sides) * 2 * math.pi / sides
    ring = across[:, None] * np.cos(a)[None, :, None] + over[:, None] * np.sin(a)[None, :, None]
    v = (line[:, None] + ring * r).reshape(-1, 3)
    f = [
        (
            i * sides + k,
            i * sides + (k + 1) % sides,
            (i + 1) * sides + (k + 1) % sides,
            (i + 1) * sides + k,
        )
        for i in range(len(line) - 1)
        for k in range(sides)
    ]
    shape.add(v, f, (0.5, 0.5), 0)


def add_needles(shape, line, per_metre, size, width, r):
    length = np.linalg.norm(np.diff(line, axis=0), axis=1).sum()
    n = int(per_metre * length)
    t = r.uniform(0.03, 1, n) * (len(line) - 1.001)
    i, part = t.astype(int), (t % 1)[:, None]
    at = line[i] * (1 - part) + line[i + 1] * part
    along = unit(line[i + 1] - line[i])
    across = unit(np.cross(along, UP + 1e-3))
    over = np.cross(across, along)
    # Only a few needles grow on the underside of a branch.
    a = r.normal(math.pi / 2, 1.15, n)[:, None]
    out = across * np.cos(a) + over * np.sin(a)
    way = unit(along * r.uniform(0.45, 0.9, (n, 1)) + out)
    tip = at + way * size * r.uniform(0.65, 1.1, (n, 1))
    side = unit(np.cross(way, along + r.normal(0, 0.4, (n, 3)))) * width
    v = np.stack([at - side, at + side, tip + side * 0.35, tip - side * 0.35], 1).reshape(-1, 3)
    f = np.arange(4 * n).reshape(-1, 4)
    shade = np.repeat(r.uniform(0, 1, n), 4)
    uv = np.stack([shade, np.tile([0, 0, 1, 1], n)], 1)
    shape.v.append(v)
    shape.uv.append(uv)
    shape.f += [tuple(face) for face in (f + shape.count).tolist()]
    shape.kind += [1] * n
    shape.count += len(v)


def add_snow(shape, line, per_metre, size, r):
    """Adds clumps of snow to a twig."""
    length = np.linalg.norm(np.diff(line, axis=0), axis=1).sum()
    around, rings = 8, 5
    a = np.arange(around) * 2 * math.pi / around
    h = np.linspace(-0.5, 1, rings) * math.pi / 2
    ball = np.stack(
        [
            np.outer(np.cos(h), np.cos(a)),
            np.outer(np.cos(h), np.sin(a)),
            np.outer(np.sin(h) * 0.62, np.ones(around)),
        ],
        -1,
    ).reshape(-1, 3)
    f = [
        (
            i * around + k,
            i * around + (k + 1) % around,
            (i + 1) * around + (k + 1) % around,
            (i + 1) * around + k,
        )
        for i in range(rings - 1)
        for k in range(around)
    ]
    patch = r.uniform(0, 6.28)
    for t in r.uniform(0, 1, int(per_metre * length)):
        # The snow covers only parts of the branch.
        if math.sin(patch + t * 9) < -0.25:
            continue
        i = min(int(t * (len(line) - 1)), len(line) - 2)
        part = t * (len(line) - 1) - i
        at = line[i] * (1 - part) + line[i + 1] * part
        big = size * r.uniform(0.45, 1.15)
        at = at + UP * size * 0.35 + r.normal(0, size * 0.45, 3) * (1, 1, 0.2)
        shape.add(ball * big + at, f, (0.5, 0.5), 2)


def branch(seed, density, size, width, snow, cap, sides=11):
    """Creates one metre of branch from the origin towards +Y, with its side twigs.

    `density` is the number of needles per metre, and `size` their length. `snow` is the number of snow
    clumps per metre, and `cap` their size.
    """
    r = np.random.RandomState(seed)
    shape = Shape()
    main = twig(np.zeros(3), np.array([0.0, 1.0, 0.06]), 1, 0.12)
    lines = [(main, 0.008)]
    for i in range(sides):
        t = 0.1 + 0.82 * (i + r.uniform(-0.25, 0.25)) / sides
        at = main[int(t * 8)] * (1 - (t * 8) % 1) + main[int(t * 8) + 1] * ((t * 8) % 1)
        for turn in (-1, 1):
            a = turn * r.uniform(0.7, 0.95)
            way = np.array([math.sin(a), math.cos(a), r.uniform(-0.08, 0.1)])
            long = (0.46 * (1 - t) ** 0.8 + 0.09) * r.uniform(0.75, 1.1)
            side = twig(at, way, long, 0.14)
            lines.append((side, 0.0032))
            for k in (2, 4, 6):
                if long < 0.2:
                    continue
                b = a + r.choice([-1, 1]) * 0.7
                way = np.array([math.sin(b), math.cos(b), r.uniform(-0.1, 0.1)])
                lines.append((twig(side[k], way, long * 0.3 * r.uniform(0.6, 1.2), 0.1), 0.002))
    for line, thick in lines:
        add_stem(shape, line, thick, thick * 0.35)
        add_needles(shape, line, density, size, width, r)
        if snow:
            add_snow(shape, line, snow, cap, r)
    return shape


def materials():
    return [plain("twig", "#5b4433", 0.9), needle_green(), snow_white()]


def branches(seeds, **look):
    """Creates hidden branches, which `place` copies."""
    kinds = materials()
    sources = [branch(seed, **look).build("branch", kinds) for seed in seeds]
    for each in sources:
        each.hide_render = True
        each.location = (0, 0, -50)
    return sources


def place(source, at, turn=0.0, tilt=0.0, roll=0.0, scale=1.0):
    """Copies a branch. `turn` is its angle around the vertical axis, and `tilt` its angle above the horizon."""
    o = bpy.data.objects.new("branch", source.data)
    bpy.context.scene.collection.objects.link(o)
    o.matrix_world = (
        Matrix.Translation(at)
        @ Matrix.Rotation(turn, 4, "Z")
        @ Matrix.Rotation(tilt, 4, "X")
        @ Matrix.Rotation(roll, 4, "Y")
        @ Matrix.Scale(scale, 4)
    )
    return o


def reach(height, z):
    """Returns the length of the branches at a height from 0 to 1."""
    return height * 0.33 * (1 - z) ** 0.85 + 0.02 * height


def fir(x, y, ground, height, seed=1):
    """Creates a whole tree."""
    r = np.random.RandomState(seed)
    seeds = range(seed * 10, seed * 10 + 4)
    sources = branches(seeds, density=260, size=0.034, width=0.0016, snow=60, cap=0.016)
    for z in np.arange(0.07, 0.985, 0.021):
        count = 9 if z < 0.8 else 6
        first = r.uniform(0, 6.28)
        for k in range(count):
            turn = first + k * 6.283 / count + r.uniform(-0.25, 0.25)
            tilt = -0.32 + 0.95 * z**1.5 + r.uniform(-0.08, 0.08)
            long = reach(height, z) * r.uniform(0.82, 1.08) / math.cos(tilt)
            place(
                sources[r.randint(4)],
                (x, y, ground + z * height),
                turn,
                tilt,
                r.uniform(-0.25, 0.25),
                long,
            )
    stem = Shape()
    line = np.stack([np.full(6, x), np.full(6, y), ground + np.linspace(0, 0.98, 6) * height], 1)
    add_stem(stem, line + np.linspace(0, 1e-3, 6)[:, None], 0.018 * height, 0.004)
    stem.build("trunk", materials())
