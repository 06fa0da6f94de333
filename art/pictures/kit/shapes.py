import math

import bpy
import numpy as np


def mesh(name, v, f, m=None, uv=None, smooth=False):
    me = bpy.data.meshes.new(name)
    me.from_pydata([tuple(x) for x in v], [], [tuple(x) for x in f])
    if uv is not None:
        l = me.uv_layers.new()
        idx = np.empty(len(me.loops), int)
        me.loops.foreach_get("vertex_index", idx)
        l.data.foreach_set("uv", np.asarray(uv)[idx].ravel())
    if smooth:
        me.polygons.foreach_set("use_smooth", [True] * len(me.polygons))
    me.update()
    o = bpy.data.objects.new(name, me)
    bpy.context.scene.collection.objects.link(o)
    if m:
        me.materials.append(m)
    return o


def box(x0, x1, y0, y1, z0, z1, m, bev=0):
    v = [(x, y, z) for z in (z0, z1) for y in (y0, y1) for x in (x0, x1)]
    f = [(0, 2, 3, 1), (4, 5, 7, 6), (0, 1, 5, 4), (2, 6, 7, 3), (0, 4, 6, 2), (1, 3, 7, 5)]
    o = mesh("box", v, f, m)
    if bev:
        b = o.modifiers.new("b", "BEVEL")
        b.width = bev
        b.segments = 3
    return o


def prism(corners, y0, y1, m):
    """Extrudes a polygon in the XZ plane along Y. Its corners are counter-clockwise when seen from -Y."""
    k = len(corners)
    v = [(x, y0, z) for x, z in corners] + [(x, y1, z) for x, z in corners]
    return mesh(
        "prism",
        v,
        [tuple(range(k)), tuple(range(2 * k - 1, k - 1, -1))]
        + [(i, i + k, (i + 1) % k + k, (i + 1) % k) for i in range(k)],
        m,
    )


def cylinder(x, y, z, r, h, m, seg=32, r2=None, axis="Z"):
    import bmesh

    me = bpy.data.meshes.new("cyl")
    b = bmesh.new()
    bmesh.ops.create_cone(
        b, cap_ends=True, segments=seg, radius1=r, radius2=r if r2 is None else r2, depth=h
    )
    b.to_mesh(me)
    b.free()
    o = bpy.data.objects.new("cyl", me)
    bpy.context.scene.collection.objects.link(o)
    me.materials.append(m)
    me.polygons.foreach_set("use_smooth", [len(p.vertices) == 4 for p in me.polygons])
    o.location = (x, y, z + h / 2)
    if axis == "X":
        o.rotation_euler = (0, math.pi / 2, 0)
    if axis == "Y":
        o.rotation_euler = (math.pi / 2, 0, 0)
    return o


def ball(x, y, z, r, m, sz=1):
    import bmesh

    me = bpy.data.meshes.new("ball")
    b = bmesh.new()
    bmesh.ops.create_uvsphere(b, u_segments=32, v_segments=16, radius=r)
    b.to_mesh(me)
    b.free()
    me.polygons.foreach_set("use_smooth", [True] * len(me.polygons))
    o = bpy.data.objects.new("ball", me)
    bpy.context.scene.collection.objects.link(o)
    me.materials.append(m)
    o.location = (x, y, z)
    o.scale = (1, 1, sz)
    return o


def group(objs, loc=(0, 0, 0), rot=0, scale=1):
    e = bpy.data.objects.new("group", None)
    bpy.context.scene.collection.objects.link(e)
    for o in objs:
        if o.parent is None:
            o.parent = e
    e.location = loc
    e.rotation_euler = (0, 0, rot)
    e.scale = (scale,) * 3
    return e


def parts_of(fn, *a, **k):
    before = set(bpy.data.objects)
    fn(*a, **k)
    return [o for o in bpy.data.objects if o not in before]


def star(size, lit, shaded):
    """Creates a star of folded metal."""
    v, f = [(0, -0.3 * size, 0), (0, 0.3 * size, 0)], []
    for i in range(10):
        a = i * math.pi / 5 + math.pi / 2
        r = size if i % 2 == 0 else size * 0.4
        v.append((r * math.cos(a), 0, r * math.sin(a)))
    for i in range(10):
        f += [(2 + i, 2 + (i + 1) % 10, 0), (2 + (i + 1) % 10, 2 + i, 1)]
    o = mesh("star", v, f, lit)
    o.data.materials.append(shaded)
    o.data.polygons.foreach_set("material_index", [i // 2 % 2 for i in range(len(f))])
    return o
