import math

import numpy as np

from kit.materials import linear, material, output, plain, planks
from kit.nature import chance, sky
from kit.shapes import box, group, parts_of, prism
from kit.stage import camera, lamp

LOOK = dict(stops=0.35, warmth=0.03)


def birch():
    """Creates the material of birch bark."""
    m, n = material("birch")
    tc = n("ShaderNodeTexCoord")
    stretched = n("ShaderNodeMapping", {"Vector": tc.outputs["Object"], "Scale": (6, 6, 40)})
    scars = n("ShaderNodeTexNoise", {"Vector": stretched, "Scale": 1.4, "Detail": 5})
    colour = n.ramp(
        scars.outputs["Fac"],
        [(0.36, linear("#3a322c")), (0.44, linear("#ded5c6")), (0.7, linear("#f3ecdf"))],
    )
    output(n, n("ShaderNodeBsdfPrincipled", {"Base Color": colour, "Roughness": 0.8}))
    return m


def rings():
    """Creates the material of cut wood, with rings that get darker towards the middle."""
    m, n = material("rings")
    at = n("ShaderNodeSeparateXYZ", {0: n("ShaderNodeTexCoord").outputs["Object"]})
    wobble = n("ShaderNodeTexNoise", {"Scale": 9, "Detail": 3})
    square = n.math("ADD", n.math("POWER", at.outputs[0], 2), n.math("POWER", at.outputs[2], 2))
    radius = n.math("ADD", n.math("SQRT", square), n.math("MULTIPLY", wobble.outputs["Fac"], 0.014))
    year = n.math("FRACT", n.math("MULTIPLY", radius, 95))
    wood = n.ramp(
        radius, [(0.008, linear("#a9773f")), (0.05, linear("#d8b27a")), (0.08, linear("#e6c897"))]
    )
    line = n.ramp(year, [(0.0, (0.72, 0.66, 0.6)), (0.4, (1, 1, 1))])
    output(
        n,
        n(
            "ShaderNodeBsdfPrincipled",
            {"Base Color": n.mix(1.0, wood, line, "MULTIPLY"), "Roughness": 0.85},
        ),
    )
    return m


def log(bark, cut, split, radius, length):
    """Creates a log along Y. Its cut end faces -Y, and some logs are split in two."""
    kind = chance.rand() < 0.22
    outline = [
        (radius * math.cos(a), radius * math.sin(a))
        for a in np.linspace(0, math.pi if kind else 2 * math.pi, 25)
    ]
    prism(outline[: None if kind else -1], 0.003, length, bark)
    prism(
        [(x * 0.94, z * 0.94 + (0.004 if kind else 0)) for x, z in outline[: None if kind else -1]],
        0,
        0.01,
        cut,
    )
    if kind:
        box(-radius * 0.98, radius * 0.98, 0.004, length, -0.003, 0.004, split)


def build():
    """Shows firewood in a rack, lit by a fire."""
    sky(15, -80, 0.12, seed=3)
    floor = planks("floor", "#8a6540", "#b18a5c", 0.18, "Y", 0.4)
    box(-3, 3, -2, 3, -0.05, 0, floor)
    box(-3, 3, 1.35, 1.45, 0, 3, plain("wall", "#e3dacb", 0.9, noise=0.03))
    bark = birch()
    cut = rings()
    split = plain("split", "#d0a66f", 0.8, noise=0.12, scale=14, bump=0.4)
    black = plain("stove", "#232527", 0.5, noise=0.02)
    for row in range(6):
        for i in range(6 - row % 2):
            radius = chance.uniform(0.073, 0.08)
            x = -0.62 + i * 0.155 + row % 2 * 0.078
            one = group(
                parts_of(log, bark, cut, split, radius, 0.42),
                (x, 0.35 + chance.uniform(-0.02, 0.02), 0.12 + row * 0.134),
            )
            one.rotation_euler = (0, chance.uniform(0, 6.28), 0)
    for x in (-0.74, 0.27):
        box(x, x + 0.025, 0.36, 0.72, 0, 1.0, black)
    box(-0.74, 0.295, 0.36, 0.72, 0.015, 0.04, black)
    lamp(1.0, -0.1, 0.6, 9, "#ff9a48", 0.3)
    light = lamp(-1.4, -0.9, 2.0, 46, "#fff0da", 1.0, "AREA")
    light.rotation_euler = (math.radians(45), 0, math.radians(-45))
    lamp(1.6, -1.4, 1.8, 12, "#dfe9f5", 0.8)
    camera((0.12, -1.5, 0.82), (-0.16, 0.5, 0.5), 42, fstop=5.6, focus=1.95)
