import math

import numpy as np

from kit.bars import bar, ring
from kit.materials import earth, grass, plain, planks
from kit.nature import greens, noise, pines, scatter, sky, spread, terrain, tuft
from kit.shapes import ball, box, cylinder, group, mesh, parts_of
from kit.stage import camera
from scenes.playground import tower

LOOK = dict(haze=(40, 320, "#e2e8de", 0.35), stops=-0.55, saturation=1.0)
HIGH = 8.0


def ground(x, y):
    return noise(x, y, 3, 4, 0.05) * 0.5


def band(points, width, colour, thickness=0.012):
    """Creates a strap through these points. Its width is along X."""
    corners = [(x + side * width / 2, y, z) for x, y, z in points for side in (-1, 1)]
    faces = [(2 * i, 2 * i + 1, 2 * i + 3, 2 * i + 2) for i in range(len(points) - 1)]
    strap = mesh("strap", corners, faces, colour, smooth=True)
    strap.modifiers.new("thick", "SOLIDIFY").thickness = thickness
    return strap


def harness():
    """Creates a harness that hangs from the origin."""
    orange = plain("pad", "#f2641f", 0.75, noise=0.04, scale=40, bump=0.2)
    strap = plain("webbing", "#1f4f63", 0.8, noise=0.05, scale=90, bump=0.3)
    steel = plain("steel", "#c9ced1", 0.25, metal=1)
    ring((0, 0, -0.06), 0.055, 0.011, steel)
    for side in (-1, 1):
        arc = [(side * 0.25 * math.sin(t * 1.5), -0.02, -0.1 - 0.72 * t) for t in np.linspace(0, 1, 9)]
        band(arc, 0.055, strap)
        loop = ring((side * 0.14, -0.03, -1.13), 0.1, 0.021, orange)
        loop.rotation_euler = (0.35, math.pi / 2 - side * 0.5, math.pi / 2)
        bar((side * 0.2, -0.03, -0.9), (side * 0.14, -0.04, -1.02), 0.018, strap)
        loop.scale = (1, 1, 1.9)
    belt = ring((0, 0, -0.86), 0.235, 0.024, orange)
    belt.rotation_euler = (0, 0, 0)
    belt.scale = (1, 0.72, 2.3)
    box(-0.04, 0.04, -0.2, -0.175, -0.9, -0.82, steel, 0.008)
    turns = np.linspace(0.42, math.pi - 0.42, 13)
    back = [(0.235 * math.cos(t), 0.17 * math.sin(t)) for t in turns]
    high = [-0.46 - 0.16 * abs(math.cos(t)) for t in turns]
    corners = [corner for (x, y), z in zip(back, high) for corner in ((x, y, -0.86), (x, y, z))]
    faces = [(2 * i, 2 * i + 2, 2 * i + 3, 2 * i + 1) for i in range(len(back) - 1)]
    pad = mesh("back", corners, faces, orange, smooth=True)
    pad.modifiers.new("thick", "SOLIDIFY").thickness = 0.03


def portal(wood):
    """Creates two masts and a beam with a pulley for the rope."""
    steel = plain("wheel", "#8f979b", 0.35, metal=1)
    rope = plain("rope", "#efe6d0", 0.85)
    for x in (-3.3, 3.3):
        cylinder(x, 0, -0.2, 0.15, HIGH + 2.7, wood, 20, r2=0.12)
    bar((-3.7, 0, HIGH + 2.1), (3.7, 0, HIGH + 2.1), 0.13, wood)
    ring((0, 0, HIGH + 1.85), 0.1, 0.035, steel)
    bar((0, 0, HIGH + 1.8), (0, 0, HIGH + 0.5), 0.014, rope)
    bar((0.1, 0, HIGH + 1.85), (6.2, 8.5, 0.9), 0.014, rope)


def build():
    """Shows a harness eight metres above a playing field."""
    sky(30, -112, 0.24, dust=0.9, clouds=0.9, seed=12, cscale=1.1)
    terrain(ground, -150, 150, -6, 330, 160, 160, earth("#434d27", "#5d6734", "#544d2c", 0.25))
    free = lambda x, y: np.hypot(x * 0.8, y - 22) > 26
    scatter(greens(1.05), spread(ground, 260, -70, 70, 30, 80, free), 8, 13, seed=3)
    scatter(pines(), spread(ground, 500, -110, 110, 52, 150, free), 11, 18, seed=5)
    scatter(pines(), spread(ground, 2200, -150, 150, 120, 320), 12, 20, seed=7)
    green = grass("#3c4a20", "#7f8d45", dryness=0.2)
    tufts = [tuft(60, 0.6, 0.3, width=0.02, seed=i, m=green) for i in range(3)]
    lawn = lambda x, y: np.hypot(x + 7.5, y - 27) > 5.8
    scatter(tufts, spread(ground, 26000, -34, 34, 5, 62, lawn), 0.7, 1.6, seed=3)
    wood = planks("masts", "#a5794d", "#c99e6d", 0.12, "Z")
    sand = plain("sand", "#cdb280", 0.95, noise=0.06, scale=30, bump=0.6)
    cylinder(-7.5, 27, 0.05, 5.5, 0.12, sand, 64)
    colours = {
        name: plain(name, colour, 0.35, noise=0.01)
        for name, colour in (("red", "#e2562b"), ("yellow", "#f2b233"), ("blue", "#2f8fb3"))
    }
    group(parts_of(tower, wood, colours), (-8.5, 28, 0.1), 0.5)
    ball(-4.6, 24.5, 0.4, 0.3, colours["red"])
    group(parts_of(portal, wood), (0, 4.2, 0))
    group(parts_of(harness), (0, 4.2, HIGH + 0.75), 0.35, 1.6)
    camera((0.5, -0.6, HIGH + 0.15), (0.05, 4.2, HIGH - 0.35), 34)
