import math

import bpy
from mathutils import Vector

from kit.materials import Nodes, glass, linear, material, output, plain, planks
from kit.nature import chance
from kit.shapes import box, cylinder, mesh
from kit.stage import camera, lamp

LOOK = dict(stops=0.3, saturation=1.06)


def light_from(x, y, z, power, hex, size):
    area = lamp(x, y, z, power, hex=hex, size=size, kind="AREA")
    towards = Vector((0, 0.1, 0.07)) - Vector(area.location)
    area.rotation_euler = towards.to_track_quat("-Z", "Y").to_euler()


def potato():
    fried, n = material("potato")
    place = n("ShaderNodeTexCoord").outputs["Object"]
    spots = n("ShaderNodeTexNoise", {"Vector": place, "Scale": 60, "Detail": 6})
    info = n("ShaderNodeObjectInfo").outputs["Random"]
    tone = n.math(
        "ADD", n.math("MULTIPLY", spots.outputs["Fac"], 0.75), n.math("MULTIPLY", info, 0.3)
    )
    colour = n.ramp(
        tone, [(0.3, linear("#f3d27a")), (0.62, linear("#e0a53c")), (0.85, linear("#a8641c"))]
    )
    bump = n("ShaderNodeBump", {"Height": spots.outputs["Fac"], "Strength": 0.3, "Distance": 0.002})
    look = {"Base Color": colour, "Roughness": 0.42, "Normal": bump, "Subsurface": 0.1}
    look |= {"Subsurface Radius": (0.01, 0.006, 0.002), "Subsurface Color": linear("#f0c868")}
    output(n, n("ShaderNodeBsdfPrincipled", look))
    return fried


def chip(colour, place, turn, length, mode="XYZ"):
    stick = box(-0.0048, 0.0048, -0.0048, 0.0048, -length / 2, length / 2, colour, 0.0012)
    stick.location = place
    stick.rotation_mode = mode
    stick.rotation_euler = turn


def paper_cone(x, y, foot, rim, height):
    """Creates a striped paper cup."""
    white, green = plain("paper", "#f3ecdc", 0.85, noise=0.01), plain("stripe", "#5f9a3a", 0.8)
    count = 48
    corners = []
    for i in range(count):
        angle = 2 * math.pi * i / count
        for radius, z in ((foot, 0.001), (rim, height + 0.004 * math.sin(angle * 6))):
            corners.append((x + radius * math.cos(angle), y + radius * math.sin(angle), z))
    faces = [
        (2 * i, 2 * i + 1, (2 * i + 3) % (2 * count), (2 * i + 2) % (2 * count))
        for i in range(count)
    ]
    cup = mesh("cup", corners, faces, white)
    cup.data.materials.append(green)
    cup.data.polygons.foreach_set("material_index", [(i // 3) % 2 for i in range(count)])
    cup.modifiers.new("thick", "SOLIDIFY").thickness = 0.0012


def build():
    """Shows a paper cup of chips and a bowl of mayonnaise on a wooden table."""
    world = bpy.data.worlds.new("room")
    bpy.context.scene.world = world
    world.use_nodes = True
    n = Nodes(world.node_tree)
    n("ShaderNodeOutputWorld", {0: n("ShaderNodeBackground", {0: linear("#d3d6d2"), 1: 0.35})})
    box(-3, 3, -2, 4, -0.05, 0, planks("table", "#8f6640", "#b98c5f", 0.13, "X", 0.45))
    fried = potato()
    x, y = -0.035, 0.12
    paper_cone(x, y, 0.036, 0.056, 0.1)
    for _ in range(130):
        angle, radius = chance.uniform(0, 2 * math.pi), 0.046 * math.sqrt(chance.rand())
        lean = 0.3 + radius * 6
        height = chance.uniform(0.085, 0.128) - radius * 0.5
        place = (x + radius * math.cos(angle), y + radius * math.sin(angle), height)
        turn = (-lean * math.sin(angle), lean * math.cos(angle), chance.uniform(0, 3))
        chip(fried, place, turn, chance.uniform(0.06, 0.088), "ZXY")
    for i in range(4):
        place = (-0.11 + 0.05 * i, 0.015 + 0.02 * math.sin(i * 2.2), 0.006 + 0.004 * (i % 2))
        chip(fried, place, (math.pi / 2, 0, chance.uniform(0, 3)), 0.068)
    china = plain("china", "#f1ede4", 0.2, noise=0, spec=0.7)
    cylinder(0.085, 0.085, 0, 0.027, 0.034, china, 48, r2=0.034)
    cylinder(0.085, 0.085, 0.032, 0.0315, 0.0035, plain("mayonnaise", "#f6e7b4", 0.25, noise=0), 48)
    swirl = plain("swirl", "#f9eec6", 0.22, noise=0)
    for i, (radius, height) in enumerate(((0.022, 0.007), (0.014, 0.013), (0.006, 0.019))):
        cylinder(
            0.085 + 0.001 * i,
            0.085,
            0.034 + i * 0.004,
            radius,
            height - i * 0.004,
            swirl,
            40,
            r2=radius * 0.6,
        )
    chip(fried, (0.098, 0.082, 0.06), (0.4, 0.5, 0.3), 0.07)
    drink = plain("lemonade", "#f0a83a", 0.15, noise=0.02)
    cylinder(0.17, 0.36, 0.004, 0.03, 0.11, drink, 48, r2=0.034)
    cylinder(0.17, 0.36, 0.114, 0.034, 0.03, glass(refl=0.1), 48, r2=0.0355)
    napkin = box(
        -0.06, 0.06, -0.06, 0.06, 0, 0.003, plain("napkin", "#8fa38c", 0.95, bump=0.3, scale=200)
    )
    napkin.location = (0.17, 0.05, 0.001)
    napkin.rotation_euler = (0, 0, 0.3)
    box(-4, 4, 2.2, 2.3, -1, 3, plain("back", "#66785f", 0.95))
    light_from(-1.1, 1.4, 1.15, 34, "#fff0d8", 0.7)
    light_from(1.2, -0.6, 1.0, 6, "#dfe9f5", 1.2)
    camera((0.06, -0.4, 0.24), (0.018, 0.11, 0.068), 48, fstop=5.6, focus=0.52)
