"""Shows the wishing tree, a fir with lights and cards, beside a lit house."""

import math

import numpy as np

from kit.closeup import night
from kit.fir import fir, reach
from kit.house import cabin
from kit.materials import glowing, linear, material, output, plain
from kit.nature import chance, height_at, noise, scatter, terrain, tree
from kit.shapes import ball, box, group, parts_of, star
from kit.stage import camera, lamp

RATIO = 1.4
LOOK = dict(stops=0.4, glow=0.16, warmth=0.01)
TREE = (1.15, 6.6)
TALL = 4.3


def snowfield():
    m, n = material("snow")
    tc = n("ShaderNodeTexCoord")
    drifts = n("ShaderNodeTexNoise", {"Vector": tc.outputs["Object"], "Scale": 3, "Detail": 8})
    grains = n("ShaderNodeTexNoise", {"Vector": tc.outputs["Object"], "Scale": 90, "Detail": 3})
    height = n.math("ADD", drifts.outputs["Fac"], n.math("MULTIPLY", grains.outputs["Fac"], 0.06))
    look = {
        "Base Color": linear("#e6edf7"),
        "Roughness": 0.6,
        "Normal": n("ShaderNodeBump", {"Height": height, "Strength": 0.5, "Distance": 0.12}),
    }
    output(n, n("ShaderNodeBsdfPrincipled", look))
    return m


def snowy(name):
    """Creates a tree with snow on its branches."""
    o = tree(name, h=1, sat=0.7, val=0.8)
    m = o.data.materials[1].node_tree
    n = lambda kind: m.nodes.new(kind)
    for leaf in [each for each in m.nodes if each.type == "BSDF_PRINCIPLED"]:
        colour = leaf.inputs["Base Color"]
        green = colour.links[0].from_socket
        where, patches, edge, mix = map(
            n,
            (
                "ShaderNodeNewGeometry",
                "ShaderNodeTexNoise",
                "ShaderNodeValToRGB",
                "ShaderNodeMixRGB",
            ),
        )
        patches.inputs["Scale"].default_value = 2.2
        patches.inputs["Detail"].default_value = 5
        edge.color_ramp.elements[0].position = 0.46
        edge.color_ramp.elements[1].position = 0.56
        mix.inputs[2].default_value = (0.85, 0.9, 1, 1)
        for source, target in (
            (where.outputs["Position"], patches.inputs["Vector"]),
            (patches.outputs["Fac"], edge.inputs[0]),
            (edge.outputs[0], mix.inputs[0]),
            (green, mix.inputs[1]),
            (mix.outputs[0], colour),
        ):
            m.links.new(source, target)
    return o


def on_tree(share, turn, out=1.0):
    """Returns a position on the outside of the tree. At `turn` 0 it faces the camera."""
    r = reach(TALL, share) * out
    return (TREE[0] + r * math.sin(turn), TREE[1] - r * math.cos(turn), share * TALL)


def lights(ground):
    colours = [glowing(c, 13) for c in ("#ffd08a", "#ffb95e", "#ffe3b0", "#ffc777")]
    for _ in range(420):
        share = 0.06 + 0.9 * (1 - math.sqrt(chance.uniform(0, 1)))
        x, y, z = on_tree(share, chance.uniform(-1.9, 1.9), chance.uniform(0.72, 1.0))
        ball(x, y, ground + z - 0.25 * reach(TALL, share) + 0.03, 0.015, colours[chance.randint(4)])


def cards(ground):
    paper = [plain("paper", c, 0.8, noise=0.02) for c in ("#f7efdf", "#f3e3c8", "#fbf6ec")]
    red = plain("cord", "#b3202c", 0.6)
    for share, turn in (
        (0.17, -0.55),
        (0.2, 0.25),
        (0.16, 0.95),
        (0.31, -0.15),
        (0.33, 0.65),
        (0.3, -0.95),
        (0.45, 0.2),
        (0.47, -0.6),
        (0.44, 1.0),
        (0.58, -0.2),
        (0.6, 0.6),
        (0.71, 0.1),
    ):
        x, y, z = on_tree(share, turn, 1.03)

        def card():
            box(-0.1, 0.1, -0.002, 0.002, -0.29, 0, paper[chance.randint(3)], 0.004)
            box(-0.002, 0.002, -0.002, 0.002, 0, 0.1, red)
            ball(0, -0.004, -0.09, 0.03, red, 1).scale = (1, 0.1, 1)

        place = (x, y, ground + z - 0.25 * reach(TALL, share))
        group(parts_of(card), place, turn * 0.6 + chance.uniform(-0.3, 0.3))


def presents(ground):
    papers = [
        plain("gift", c, 0.5, noise=0.02) for c in ("#b3202c", "#e9e2d3", "#2f6b4a", "#d59a3a")
    ]
    gold = plain("ribbon", "#f3d08a", 0.35)
    sizes = (
        (-0.5, -1.55, 0.2, 0.16, 0.15),
        (0.05, -1.75, 0.15, 0.15, 0.1),
        (0.95, -1.5, 0.22, 0.17, 0.13),
    )
    for i, (dx, dy, a, b, c) in enumerate(sizes):

        def gift():
            box(-a, a, -b, b, 0, c * 1.5, papers[i], 0.008)
            box(-0.02, 0.02, -b - 0.003, b + 0.003, 0, c * 1.5 + 0.003, gold)
            box(-a - 0.003, a + 0.003, -0.02, 0.02, 0, c * 1.5 + 0.003, gold)

        at = (TREE[0] + dx, TREE[1] + dy, ground + 0.01)
        group(parts_of(gift), at, chance.uniform(-0.5, 0.5))


def build():
    night("#0c2446", "#86a6cc")
    moon = lamp(-9, -8, 12, 0.35, "#a9c8ff", 0.1, "SUN")
    moon.rotation_euler = (math.radians(48), 0, math.radians(-40))
    ground = lambda X, Y: noise(X, Y, 3, 5, 0.09) * 0.5 + np.clip(Y - 24, 0, 99) * 0.07
    terrain(ground, -70, 70, -3, 110, 260, 260, snowfield())
    X, Y = chance.uniform(-50, 50, 420), chance.uniform(15, 70, 420)
    free = (np.hypot(X - TREE[0], Y - TREE[1]) > 9) & (np.hypot(X + 6, Y - 21) > 7)
    woods = np.stack([X[free], Y[free], ground(X[free], Y[free]) - 0.1], 1)
    scatter([snowy(name) for name in ("pineL_0", "pineM_1", "pineS_0")], woods, 7, 13)

    z = height_at(ground, *TREE)
    fir(*TREE, z - 0.1, TALL)
    lights(z)
    cards(z)
    presents(z)
    gold = glowing("#ffdf9a", 6)
    star(0.24, gold, gold).location = (*TREE, z + TALL + 0.12)
    for share, power in ((0.2, 40), (0.45, 26), (0.75, 12)):
        x, y, up = on_tree(share, 0, 1.5)
        lamp(x, y, z + up, power, size=0.5)
    house = parts_of(cabin, kind=1, lit=1.6, pane=False)
    group(house, (-6, 21, height_at(ground, -6, 21) + 0.2), 0.28)
    flake = parts_of(lambda: ball(0, 0, 0, 0.01, plain("flake", "#ffffff", 0.8)))
    spots = [chance.uniform(*ends, 1100) for ends in ((-6, 6), (0.5, 12), (0.2, 6))]
    scatter(flake, np.stack(spots, 1), 0.6, 1.5)
    camera((0.1, -2.8, 1.5), (0.1, 6.6, 2.3), 41)
