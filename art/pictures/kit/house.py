import math

import numpy as np

from kit.materials import glass, glowing, plain, planks
from kit.shapes import ball, box, cylinder, group, mesh, parts_of, prism
from kit.stage import lamp


def house_materials():
    return dict(
        wood=planks("wood", "#8a5f3a", "#c4935c", axis="XY"),
        dark=planks("dark", "#26241f", "#46403a", axis="XY"),
        roof=plain("roof", "#2b2d2f", 0.7, bump=0.2),
        deck=planks("deck", "#8b7a63", "#b7a58a", 0.14, "X"),
        frame=plain("frame", "#1d1f20", 0.4),
        wall=plain("wall", "#efe6d8", 0.8),
        floor=planks("floor", "#a87c4f", "#c99b69", 0.18, "X", 0.35),
        glass=glass(),
        cloth=plain("cloth", "#d9d3c6", 0.95),
        sofa=plain("sofa", "#8b9a8a", 0.95),
        white=plain("white", "#f4f1ea", 0.7),
    )


def cabin(kind=0, w=7.2, d=8.5, lit=1.0, m=None, pane=True):
    """Creates a holiday home with a gabled roof and a veranda.

    Its glass front faces -Y. `kind` is 0 for light and 1 for dark wood.
    """
    m = m or house_materials()
    clad = m["wood"] if kind == 0 else m["dark"]
    e = 2.5
    rr = w * 0.62 / 1.6 + e
    hw = w / 2
    t = 0.16
    box(-hw, -hw + t, 0, d, 0, e, clad)
    box(hw - t, hw, 0, d, 0, e, clad)
    prism([(-hw, 0), (hw, 0), (hw, e), (0, rr), (-hw, e)], d - t, d, clad)
    box(-hw + t, hw - t, 0.1, d - t, 0.02, 0.1, m["floor"])
    box(-hw + t, -hw + t + 0.04, 0.1, d - t, 0, e, m["wall"])
    box(hw - t - 0.04, hw - t, 0.1, d - t, 0, e, m["wall"])
    prism(
        [(-hw + t, 0), (hw - t, 0), (hw - t, e), (0, rr - 0.2), (-hw + t, e)],
        d * 0.62,
        d * 0.62 + 0.08,
        m["wall"],
    )
    a = math.atan2(rr - e, hw)
    ov = 0.55
    ox = hw + ov * math.cos(a)
    oz = e - ov * math.sin(a)
    for s in (-1, 1):
        p = [(0, rr + 0.02), (s * ox, oz + 0.02), (s * ox, oz + 0.24), (0, rr + 0.24)]
        if s == -1:
            p = p[::-1]
        prism(p, -1.9, d + 0.4, m["roof"])
        q = [(0, rr - 0.02), (s * ox, oz - 0.02), (s * ox, oz + 0.02), (0, rr + 0.02)]
        prism(q if s == 1 else q[::-1], -1.9, d + 0.4, m["wood"])
    fw = 0.07
    pane and mesh(
        "pane",
        [
            (-hw + t, 0.05, 0.1),
            (hw - t, 0.05, 0.1),
            (hw - t, 0.05, e),
            (0, 0.05, rr - 0.1),
            (-hw + t, 0.05, e),
        ],
        [(0, 1, 2, 3, 4)],
        m["glass"],
    )
    for x in np.linspace(-hw + t, hw - t, 5):
        z = e + (rr - e) * (1 - abs(x) / hw)
        box(x - fw / 2, x + fw / 2, 0, 0.1, 0.1, z - 0.05, m["frame"])
    box(-hw, hw, 0, 0.1, 2.28, 2.36, m["frame"])
    box(-hw, hw, 0, 0.1, 0.0, 0.12, m["frame"])
    box(-hw - 0.3, hw + 0.3, -2.6, 0, -0.12, 0.02, m["deck"])
    box(-hw - 0.3, hw + 0.3, -2.6, -2.5, -0.5, 0.0, m["dark"])
    for s in (-1, 1):
        box(s * (hw + 0.1) - 0.07, s * (hw + 0.1) + 0.07, -1.85, -1.71, 0, e - 0.25, m["frame"])
    for x, ro in ((-1.7, 0.4), (-0.4, -0.35)):
        group(parts_of(chair, m), (x, -1.5, 0.02), ro)
    cylinder(-1.05, -1.35, 0.02, 0.26, 0.42, m["frame"])
    box(-2.2, -0.2, 3.4, 4.3, 0.1, 0.5, m["sofa"], 0.06)
    box(-2.2, -0.2, 4.15, 4.45, 0.1, 0.95, m["sofa"], 0.06)
    box(0.8, 2.4, 3.2, 4.1, 0.1, 0.85, m["floor"])
    ball(1.6, 3.6, 1.75, 0.22, glowing("#ffd9a0", 6 * lit))
    if lit:
        lamp(0, 2.6, 2.3, 160 * lit, size=0.5)
        lamp(0, -0.9, 2.35, 18 * lit, size=0.15)
    box(hw - 1.5, hw - 0.9, d * 0.5, d * 0.5 + 0.6, e, rr + 0.75, m["dark"])


def chair(m):
    box(-0.3, 0.3, -0.3, 0.3, 0.34, 0.44, m["cloth"], 0.03)
    o = box(-0.3, 0.3, 0.26, 0.36, 0.4, 0.95, m["cloth"], 0.03)
    o.rotation_euler = (-0.2, 0, 0)
    for x in (-0.28, 0.28):
        for y in (-0.26, 0.26):
            box(x - 0.02, x + 0.02, y - 0.02, y + 0.02, 0, 0.36, m["floor"])


def a_frame(width=7.4, height=7.6, depth=8.5, lit=1.0):
    """Creates an A-frame house with a deck. Its glass front faces -Y."""
    m = house_materials()
    half = width / 2
    thick = 0.24
    for side in (-1, 1):
        plane = [
            (side * half, 0),
            (side * (half + thick), 0),
            (0, height + thick),
            (0, height - 0.1),
        ]
        prism(plane if side == 1 else plane[::-1], -1.3, depth, m["roof"])
        inner = [(side * (half - 0.06), 0), (side * half, 0), (0, height - 0.1), (0, height - 0.2)]
        prism(inner if side == 1 else inner[::-1], -1.3, depth, m["wood"])
    edge = [(-half, 0), (half, 0), (0, height - 0.1)]
    prism(edge, depth - 0.2, depth, m["wood"])
    prism(edge, depth * 0.6, depth * 0.6 + 0.08, m["wall"])
    mesh("pane", [(x, 0.05, z) for x, z in edge], [(0, 1, 2)], m["glass"])
    for x in np.linspace(-half * 0.62, half * 0.62, 4):
        top = (height - 0.1) * (1 - abs(x) / half)
        box(x - 0.04, x + 0.04, 0, 0.1, 0, top, m["frame"])
    for z in (2.35, 4.6):
        reach = half * (1 - z / height)
        box(-reach, reach, 0, 0.1, z, z + 0.08, m["frame"])
    box(-half, half, 0.1, depth, -0.1, 0.03, m["floor"])
    loft = half * 0.64
    box(-loft, loft, depth * 0.3, depth * 0.6, 2.35, 2.45, m["wood"])
    box(-half - 0.2, half + 0.2, -3.0, 0, -0.14, 0, m["deck"])
    box(-half - 0.2, half + 0.2, -3.0, -2.9, -0.6, -0.02, m["dark"])
    for x, turn in ((-1.5, 0.4), (-0.2, -0.35)):
        group(parts_of(chair, m), (x, -1.7, 0), turn)
    box(-2.2, -0.4, 3.4, 4.2, 0.05, 0.48, m["sofa"], 0.06)
    box(-2.2, -0.4, 4.05, 4.3, 0.05, 0.9, m["sofa"], 0.06)
    ball(1.1, 3.4, 1.9, 0.2, glowing("#ffd9a0", 6 * lit))
    if lit:
        lamp(0, 2.4, 2.1, 150 * lit, size=0.4)
        lamp(0, 2.6, 4.6, 60 * lit, size=0.3)


def pavilion(width=12, depth=7, lit=1.0):
    """Creates a long house with glass walls and a flat roof that covers the terrace."""
    m = house_materials()
    half = width / 2
    high = 2.9
    box(-half, -half + 0.18, 0, depth, 0, high, m["dark"])
    box(half * 0.45, half, 0, depth, 0, high, m["dark"])
    box(-half, half, depth - 0.18, depth, 0, high, m["dark"])
    box(-half + 0.18, half * 0.45, depth * 0.7, depth * 0.7 + 0.08, 0, high, m["wood"])
    box(-half - 0.5, half + 0.5, -2.2, depth + 0.3, high, high + 0.3, m["roof"])
    box(-half - 0.46, half + 0.46, -2.16, depth, high - 0.04, high, m["wood"])
    box(-half, half, 0.1, depth, -0.1, 0.04, m["floor"])
    box(-half - 0.5, half + 0.5, -3.2, 0, -0.16, 0, m["deck"])
    right = half * 0.45
    pane = [(-half, 0.05, 0), (right, 0.05, 0), (right, 0.05, high), (-half, 0.05, high)]
    mesh("pane", pane, [(0, 1, 2, 3)], m["glass"])
    for x in np.linspace(-half + 0.18, right, 6):
        box(x - 0.035, x + 0.035, 0, 0.1, 0, high, m["frame"])
    for x in (-half - 0.3, half + 0.3):
        box(x - 0.07, x + 0.07, -2.05, -1.91, 0, high, m["frame"])
    for x in np.linspace(-half + 1.6, right - 1.2, 3):
        ball(x, 2.4, 2.0, 0.17, glowing("#ffd9a0", 7 * lit))
        lamp(x, 2.4, 1.8, 70 * lit, size=0.3)
    box(-half + 1.0, -half + 3.2, 3.0, 3.8, 0.05, 0.5, m["sofa"], 0.06)
    box(0.2, 2.0, 2.6, 3.5, 0.68, 0.74, m["floor"])
    box(1.0, 1.2, 2.9, 3.2, 0.04, 0.7, m["frame"])
