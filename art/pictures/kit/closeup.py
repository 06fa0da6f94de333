"""Creates close-ups of the wishing tree, with blurred lights in the background."""

import math

import bpy

from kit.fir import branches, place
from kit.materials import Nodes, glowing, linear
from kit.nature import chance
from kit.shapes import ball
from kit.stage import camera, lamp


def night(top="#16304a", bottom="#0a1826", strength=1.0):
    w = bpy.data.worlds.new("night")
    bpy.context.scene.world = w
    w.use_nodes = True
    n = Nodes(w.node_tree)
    tc = n("ShaderNodeTexCoord")
    v = n("ShaderNodeSeparateXYZ", {0: tc.outputs["Generated"]})
    sky = n.ramp(
        n.math("ADD", n.math("MULTIPLY", v.outputs[2], 0.5), 0.5),
        [(0.35, linear(bottom)), (0.75, linear(top))],
    )
    n("ShaderNodeOutputWorld", {0: n("ShaderNodeBackground", {0: sky, 1: strength})})


def bokeh(count=90):
    """Creates the blurred lights in the background."""
    colours = [glowing(c, 22) for c in ("#ffc46e", "#ffb04f", "#ffdca0", "#ff8f5a")]
    for _ in range(count):
        y = chance.uniform(1.2, 4.5)
        x = chance.uniform(-0.5, 0.5) * (y + 0.8) * 0.9
        z = chance.uniform(-0.36, 0.36) * (y + 0.8) * 0.9
        ball(x, y, z, 0.0065 * (1 + y * 0.35), colours[chance.randint(4)])


def boughs(near):
    """Creates the branches. `near` lists the branches in focus as (position, turn, tilt, roll, scale)."""
    sharp = branches((3, 4), density=1150, size=0.021, width=0.00085, snow=80, cap=0.0075)
    for i, (at, turn, tilt, roll, scale) in enumerate(near):
        place(sharp[i % 2], at, turn, tilt, roll, scale)
    for _ in range(26):
        at = (chance.uniform(-1.6, 1.6), chance.uniform(0.9, 2.4), chance.uniform(-1.1, 0.9))
        place(
            sharp[chance.randint(2)],
            at,
            chance.uniform(2.2, 4.1),
            chance.uniform(-0.5, 0.1),
            0,
            chance.uniform(0.8, 1.2),
        )


def light_and_lens(focus, lens=60, fstop=1.6, back=0.95):
    """Lights the scene with the moon from the upper left and with the tree's own lights."""
    moon = lamp(-1.2, -1.0, 1.4, 48, "#b9d2ff", 0.7, "AREA")
    moon.rotation_euler = (math.radians(48), 0, math.radians(-42))
    glow = lamp(0.75, -0.75, 0.1, 9, "#ffbe78", 0.5, "AREA")
    glow.rotation_euler = (math.radians(88), 0, math.radians(45))
    lamp(-0.35, 0.35, -0.1, 2.2, "#ffb864", 0.08)
    lamp(0.35, 0.5, 0.3, 2.2, "#ffb864", 0.08)
    camera((0, -back, 0.02), (0, 0, 0), lens, fstop, focus)
