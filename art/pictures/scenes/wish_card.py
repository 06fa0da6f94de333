"""Shows a card with a wish on a branch."""

import math

from kit.closeup import bokeh, boughs, light_and_lens, night
from kit.materials import glowing, plain
from kit.nature import chance
from kit.shapes import ball, box, cylinder, group, parts_of

RATIO = 1.5
LOOK = dict(stops=0.2, glow=0.14)


def write(start, end, z, ink):
    """Creates a line of illegible handwriting."""
    x, word = start, 0.0
    while x < end:
        if word <= 0:
            x, word = x + 0.004, chance.uniform(0.01, 0.026)
        high = chance.uniform(0.002, 0.0042) * (1.7 if chance.uniform() < 0.2 else 1)
        stroke = box(-0.0003, 0.0003, -0.0011, -0.0007, 0, high, ink)
        stroke.location, stroke.rotation_euler = (x, 0, z), (0, chance.uniform(0.1, 0.7), 0)
        joint = box(0, 0.0022, -0.0011, -0.0007, 0, 0.0005, ink)
        joint.location = (x - 0.0003, 0, z)
        x, word = x + 0.0019, word - 0.0019


def card():
    paper = plain("paper", "#f6ecd9", 0.85, noise=0.03, scale=60)
    line = plain("line", "#c9bfae", 0.9, noise=0)
    red = plain("red", "#b3202c", 0.6, noise=0.03)
    box(-0.068, 0.068, -0.0006, 0.0006, -0.19, 0, paper, 0.0005)
    for i in range(6):
        box(-0.054, 0.054, -0.0009, -0.0005, -0.085 - i * 0.016, -0.0843 - i * 0.016, line)
    for i, end in enumerate((0.05, 0.046, 0.051, 0.02)):
        write(-0.052, end, -0.0825 - i * 0.016, plain("ink", "#2b3f5c", 0.8, noise=0))
    for side in (-1, 1):
        ball(side * 0.0068, -0.0008, -0.046, 0.0098, red).scale = (1, 0.08, 1)
    tip = cylinder(0, -0.0008, -0.0625, 0.0001, 0.013, red, 4, r2=0.0162)
    tip.scale = (1, 0.06, 1)
    hole = cylinder(
        0, -0.0004, -0.0155, 0.0045, 0.002, plain("eyelet", "#c9a25a", 0.3, 1), 24, axis="Y"
    )
    hole.location = (0, -0.0005, -0.014)


def build():
    night()
    bokeh()
    boughs(
        [
            ((0.42, 0.22, 0.2), 1.75, -0.12, 0.2, 0.72),
            ((0.5, 0.1, 0.13), 1.45, -0.2, -0.2, 0.6),
            ((0.46, 0.3, -0.2), 1.2, 0.05, 0.1, 0.62),
            ((-0.5, 0.45, 0.26), -1.3, -0.15, 0, 0.7),
        ]
    )
    cord = plain("cord", "#b3202c", 0.7)
    cylinder(0.128, 0.0, 0.083, 0.0011, 0.09, cord, 8)
    group(parts_of(card), (0.128, -0.004, 0.09), math.radians(-9), 0.9)
    for x, y, z in ((0.01, 0.06, 0.12), (0.25, 0.02, 0.09), (0.2, 0.1, -0.1), (-0.09, 0.1, 0.1)):
        ball(x, y, z, 0.008, glowing("#ffcf8a", 14))
    light_and_lens(0.95)
