import json
import math
from pathlib import Path

import bpy
import numpy as np

from kit.materials import Nodes, bark, leaf, linear
from kit.shapes import mesh

PLANTS = Path(__file__).parents[1] / "trees"

# One random generator for the whole image, so that each render gives the same result.
chance = np.random.RandomState(4)


def tree(name, leafmat=None, h=14, **kw):
    """Creates a hidden tree at the origin, h metres high. scatter() copies it into the scene."""
    d = json.loads((PLANTS / f"{name}.json").read_text())
    V = []
    F = []
    U = []
    mi = []
    for k, part in enumerate((d["branches"], d["leaves"])):
        p = np.array(part["positions"]).reshape(-1, 3)
        p = np.stack([p[:, 0], -p[:, 2], p[:, 1]], 1)
        o = len(V)
        V += p.tolist()
        U += np.array(part["uv"]).reshape(-1, 2).tolist()
        f = (np.array(part["triangles"]).reshape(-1, 3) + o).tolist()
        F += f
        mi += [k] * len(f)
    V = np.array(V)
    V *= h / V[:, 2].max()
    o = mesh(name, V, F, None, U)
    o.data.materials.append(bark(d["bark"]))
    o.data.materials.append(leafmat or leaf(d["leaf"], **kw))
    o.data.polygons.foreach_set("material_index", mi)
    o.data.update()
    return o


def noise(x, y, seed=0, oct=5, scale=1.0, gain=0.5):
    """Returns value noise with several octaves."""
    x = np.asarray(x, float)
    y = np.asarray(y, float)
    r = np.random.RandomState(seed)
    g = r.rand(256, 256)
    s = np.zeros_like(x)
    a = 1.0
    tot = 0
    f = scale
    for _ in range(oct):
        u = x * f + 31.7
        v = y * f + 17.3
        i = np.floor(u).astype(int)
        j = np.floor(v).astype(int)
        fu = u - i
        fv = v - j
        fu = fu * fu * (3 - 2 * fu)
        fv = fv * fv * (3 - 2 * fv)
        G = lambda a_, b_: g[a_ % 256, b_ % 256]
        s += a * (
            (G(i, j) * (1 - fu) + G(i + 1, j) * fu) * (1 - fv)
            + (G(i, j + 1) * (1 - fu) + G(i + 1, j + 1) * fu) * fv
        )
        tot += a
        a *= gain
        f *= 2.03
    return s / tot - 0.5


def terrain(fn, x0, x1, y0, y1, nx, ny, m):
    xs = np.linspace(x0, x1, nx)
    ys = y0 + (y1 - y0) * np.linspace(0, 1, ny) ** 1.6
    X, Y = np.meshgrid(xs, ys)
    Z = fn(X, Y)
    V = np.stack([X, Y, Z], -1).reshape(-1, 3)
    a = np.arange(nx * ny).reshape(ny, nx)
    F = np.stack([a[:-1, :-1], a[:-1, 1:], a[1:, 1:], a[1:, :-1]], -1).reshape(-1, 4)
    return mesh("ground", V.tolist(), F.tolist(), m, smooth=True)


def scatter(objs, points, smin=0.8, smax=1.2, tilt=0.03, seed=1):
    """Copies the objects to the points (N x 3). Blender instances them on the faces of a hidden mesh."""
    r = np.random.RandomState(seed)
    points = np.asarray(points)
    pick = r.randint(0, len(objs), len(points))
    for k, o in enumerate(objs):
        P = points[pick == k]
        if not len(P):
            o.hide_render = True
            continue
        a = r.rand(len(P)) * 6.283
        s = r.uniform(smin, smax, len(P))
        V = []
        for q in range(4):
            an = a + q * math.pi / 2 + math.pi / 4
            rad = s / math.sqrt(2)
            V.append(
                np.stack(
                    [
                        P[:, 0] + np.cos(an) * rad,
                        P[:, 1] + np.sin(an) * rad,
                        P[:, 2] + r.uniform(-tilt, tilt, len(P)) * s,
                    ],
                    1,
                )
            )
        V = np.stack(V, 1).reshape(-1, 3)
        F = np.arange(len(P) * 4).reshape(-1, 4)
        e = mesh("scatter", V.tolist(), F.tolist())
        e.instance_type = "FACES"
        e.use_instance_faces_scale = True
        e.instance_faces_scale = 1.0
        e.show_instancer_for_render = False
        o.parent = e
        o.location = (0, 0, 0)


def tuft(n=70, size=0.5, h=0.35, lean=0.35, width=0.009, m=None, seed=0, dry=0):
    r = np.random.RandomState(seed)
    V = []
    F = []
    U = []
    for i in range(n):
        x, y = r.uniform(-size, size, 2) / 1.0
        a = r.rand() * 6.28
        hh = h * r.uniform(0.45, 1.1)
        l = lean * r.uniform(0.2, 1.2) * hh
        dx, dy = (math.cos(a), math.sin(a))
        w = width * r.uniform(0.6, 1.3)
        b = len(V)
        for k, t in enumerate((0, 0.4, 0.75, 1)):
            cx = x + dx * l * t * t
            cy = y + dy * l * t * t
            z = hh * t * (1 - 0.12 * t)
            ww = w * (1 - t * 0.9)
            V += [(cx - dy * ww, cy + dx * ww, z), (cx + dy * ww, cy - dx * ww, z)]
            U += [(i / n, t)] * 2
        for k in range(3):
            F.append((b + 2 * k, b + 2 * k + 1, b + 2 * k + 3, b + 2 * k + 2))
    return mesh("grass", V, F, m, U)


def sky(
    elev=12,
    rot=0,
    strength=0.35,
    dust=1.5,
    air=1.0,
    clouds=0.5,
    cloudcol="#fff3e6",
    seed=0,
    ozone=1.0,
    cscale=1.3,
    sun=1.0,
    cgain=2.2,
):
    """Creates a sky with thin clouds.

    `elev` and `rot` are the sun's angles in degrees. At `rot` 0 the sun is in the direction +Y.
    """
    w = bpy.data.worlds.new("w")
    bpy.context.scene.world = w
    w.use_nodes = True
    n = Nodes(w.node_tree)
    s = n("ShaderNodeTexSky", sky_type="NISHITA")
    s.sun_elevation = math.radians(elev)
    s.sun_rotation = math.radians(rot)
    s.dust_density = dust
    s.air_density = air
    s.ozone_density = ozone
    s.sun_intensity = sun
    s.sun_size = math.radians(1.2)
    tc = n("ShaderNodeTexCoord")
    v = n("ShaderNodeSeparateXYZ", {0: tc.outputs["Generated"]})
    z = n.math("ADD", n.math("MAXIMUM", v.outputs[2], 0.0), 0.12)
    cv = n(
        "ShaderNodeCombineXYZ",
        {0: n.math("DIVIDE", v.outputs[0], z), 1: n.math("DIVIDE", v.outputs[1], z), 2: seed},
    )
    mp = n("ShaderNodeMapping", {"Vector": cv, "Scale": (0.55, 1.0, 1)})
    c = n(
        "ShaderNodeTexNoise",
        {"Vector": mp, "Scale": cscale, "Detail": 9, "Roughness": 0.58, "Distortion": 0.25},
    )
    f = n.ramp(c.outputs["Fac"], [(0.5, (0, 0, 0)), (0.78, (1, 1, 1))], "EASE")
    hor = n.ramp(v.outputs[2], [(0.0, (0, 0, 0)), (0.12, (1, 1, 1))])
    f = n.math("MULTIPLY", n.math("MULTIPLY", f, clouds), hor)
    br = n("ShaderNodeHueSaturation", {"Saturation": 0.35, "Value": cgain, "Color": s})
    cc = n.mix(1.0, br, linear(cloudcol), "MULTIPLY")
    n("ShaderNodeOutputWorld", {0: n("ShaderNodeBackground", {0: n.mix(f, s, cc), 1: strength})})


def spread(H, n, x0, x1, y0, y1, ok=lambda X, Y: X == X, sink=0.05):
    X = chance.uniform(x0, x1, n)
    Y = chance.uniform(y0, y1, n)
    k = ok(X, Y)
    X, Y = (X[k], Y[k])
    return np.stack([X, Y, H(X, Y) - sink], 1)


def height_at(H, x, y):
    return float(H(np.array([float(x)]), np.array([float(y)]))[0])


def pines(**k):
    return [
        tree("pineL_0", h=1, sat=0.85, val=0.8, **k),
        tree("pineM_1", h=1, sat=0.85, val=0.8, **k),
        tree("pineS_0", h=1, sat=0.85, val=0.75, **k),
    ]


def greens(v=0.9):
    return [
        tree("aspenM_0", h=1, val=v, sat=0.9, tint=(0.8, 0.95, 0.5)),
        tree("oakM_0", h=1, val=v),
        tree("ashM_1", h=1, val=v * 0.95),
    ]
