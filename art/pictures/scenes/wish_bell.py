"""Shows the bell that announces the answer to a wish."""

import math

import numpy as np

from kit.closeup import bokeh, boughs, light_and_lens, night
from kit.materials import glowing, plain
from kit.shapes import ball, cylinder, group, mesh, parts_of

RATIO = 1.5
LOOK = dict(stops=0.2, glow=0.14)

# Outline of the bell as radius and height, in centimetres, from the top down the outside and up
# again inside.
OUTLINE = [
    (0.02, 0),
    (0.9, -0.05),
    (1.7, -0.35),
    (2.3, -0.95),
    (2.65, -1.9),
    (2.85, -3.2),
    (3.15, -4.5),
    (3.7, -5.6),
    (4.45, -6.4),
    (4.7, -6.62),
    (4.72, -6.85),
    (4.4, -6.9),
    (3.5, -5.9),
    (2.9, -4.6),
    (2.5, -2),
    (0.02, -0.6),
]


def turned(outline, m, around=72):
    r, z = np.array(outline).T / 100
    a = np.arange(around) * 2 * math.pi / around
    v = np.stack([np.outer(r, np.cos(a)), np.outer(r, np.sin(a)), np.outer(z, np.ones(around))], -1)
    f = [
        (
            i * around + k,
            (i + 1) * around + k,
            (i + 1) * around + (k + 1) % around,
            i * around + (k + 1) % around,
        )
        for i in range(len(r) - 1)
        for k in range(around)
    ]
    o = mesh("bell", v.reshape(-1, 3).tolist(), f, m, smooth=True)
    smooth = o.modifiers.new("s", "SUBSURF")
    smooth.levels = smooth.render_levels = 2
    return o


def strip(line, edge, m):
    """Creates a ribbon from the points of its middle and the direction to its edge."""
    v = np.concatenate([line - edge, line + edge])
    n = len(line)
    o = mesh(
        "ribbon", v.tolist(), [(i, i + 1, n + i + 1, n + i) for i in range(n - 1)], m, smooth=True
    )
    o.modifiers.new("t", "SOLIDIFY").thickness = 0.0006


def bow(m):
    loop, tail = np.linspace(0, 2 * math.pi, 40)[:, None], np.linspace(0, 1, 24)[:, None]
    for side in (-1, 1):
        out = (1 - np.cos(loop)) / 2
        line = np.hstack([side * 0.042 * out, 0.014 * np.sin(loop), 0.012 * out])
        strip(line, np.hstack([0 * out, 0.002 + 0 * out, 0.004 + 0.006 * out]), m)
        way = np.hstack([side * (0.004 + 0.032 * tail), -0.014 - 0.01 * tail, -0.066 * tail**1.2])
        strip(way, np.hstack([0.0075 + 0 * tail, 0 * tail, side * 0.003 + 0 * tail]), m)
    ball(0, -0.012, 0.001, 0.0085, m).scale = (1, 0.8, 0.95)


def build():
    night()
    bokeh()
    boughs(
        [
            ((0.44, 0.22, 0.2), 1.75, -0.12, 0.2, 0.74),
            ((0.5, 0.1, 0.14), 1.45, -0.16, -0.2, 0.6),
            ((0.42, 0.34, -0.2), 1.1, 0.05, 0.1, 0.62),
            ((-0.5, 0.45, 0.26), -1.3, -0.15, 0, 0.7),
        ]
    )
    gold = plain("gold", "#e8ac45", 0.27, 1, noise=0.03, scale=30)

    def bell():
        turned(OUTLINE, gold)
        ball(0, 0, -0.071, 0.0085, gold)
        cylinder(0, 0, 0, 0.004, 0.006, gold, 24)

    bell = group(parts_of(bell), (0.125, -0.01, 0.07), 0, 1.4)
    bell.rotation_euler = (math.radians(-10), math.radians(11), 0)
    group(
        parts_of(bow, plain("ribbon", "#b3202c", 0.42, noise=0.03)), (0.123, -0.034, 0.082), 0, 1.25
    )
    for x, y, z in ((0.01, 0.06, 0.12), (0.27, 0.02, 0.1), (0.24, 0.1, -0.1), (-0.09, 0.1, 0.1)):
        ball(x, y, z, 0.008, glowing("#ffcf8a", 14))
    light_and_lens(0.95)
