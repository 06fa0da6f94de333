import math


from kit.food import lathe
from kit.materials import linear, material, output, plain, planks
from kit.nature import chance, sky, tree
from kit.shapes import ball, box, cylinder, group, mesh, parts_of
from kit.stage import camera
from kit.village import brick, chimney, door, gabled, plaster, tiles, window

LOOK = dict(haze=(40, 300, "#e8e4d6", 0.3), stops=-0.45, warmth=0.04)


def awning(colour, width=3.4):
    """Creates a striped roof on four poles above a table that is 0.85 m high."""
    white = plain("canvas", "#f7f2e6", 0.9)
    stripe = plain("stripe", colour, 0.9)
    wood = planks("table", "#8a6540", "#b18a5c", 0.14, "X")
    half, stripes = width / 2, 12
    for i in range(stripes):
        left, right = (-half + width * k / stripes for k in (i, i + 1))
        low = [(left, -0.75, 2.2), (right, -0.75, 2.2), (right, 1.0, 2.75), (left, 1.0, 2.75)]
        hem = [(left, -0.75, 1.98), (right, -0.75, 1.98)]
        mesh("cloth", low + hem, [(0, 1, 2, 3), (4, 5, 1, 0)], stripe if i % 2 else white)
    for x in (-half + 0.05, half - 0.05):
        for y, high in ((-0.7, 2.2), (0.95, 2.7)):
            box(x - 0.03, x + 0.03, y - 0.03, y + 0.03, 0, high, wood)
    box(-half, half, -0.45, 0.6, 0.8, 0.86, wood)
    box(-half, half, -0.42, -0.4, 0.12, 0.8, white)


def crate(x, y, z, colours, turn=0, size=0.034):
    """Creates a wooden crate full of fruit."""
    slat = planks("slat", "#b08a5c", "#d3b184", 0.05, "Z")
    fruit = [plain("fruit", colour, 0.25, noise=0.06, scale=9, spec=0.6) for colour in colours]

    def parts():
        for low in (0.0, 0.075):
            for edge in (-0.17, 0.155):
                box(-0.25, 0.25, edge, edge + 0.015, low, low + 0.06, slat)
            for edge in (-0.25, 0.235):
                box(edge, edge + 0.015, -0.17, 0.17, low, low + 0.06, slat)
        box(-0.25, 0.25, -0.17, 0.17, 0, 0.01, slat)
        for i in range(7):
            for j in range(5):
                heap = 0.045 * math.cos((i - 3) * 0.42) * math.cos((j - 2) * 0.5)
                at = (
                    -0.205 + i * 0.068,
                    -0.128 + j * 0.064,
                    0.105 + heap + chance.uniform(0, 0.01),
                )
                ball(*at, size, fruit[chance.randint(len(fruit))], 0.92)

    group(parts_of(parts), (x, y, z), turn)


def wheel(x, y, z, radius=0.14, height=0.085, colour="#e0a53a"):
    rind = plain("rind", colour, 0.3, noise=0.05, spec=0.6)
    r, h = radius, height
    lathe([(0, 0), (r * 0.9, 0), (r, h * 0.25), (r, h * 0.75), (r * 0.9, h), (0, h)], rind, x, y, z)


def honey(x, y, z):
    gold = plain("honey", "#d98a1e", 0.08, noise=0.02, spec=0.9)
    lid = plain("lid", "#f3eee0", 0.4)
    lathe(
        [(0, 0), (0.036, 0), (0.038, 0.01), (0.038, 0.075), (0.03, 0.085), (0, 0.085)],
        gold,
        x,
        y,
        z,
        32,
    )
    cylinder(x, y, z + 0.083, 0.034, 0.018, lid, 32)


def stall():
    awning("#3f8a4f")
    box(-1.6, 1.6, -0.4, 0.55, 0.855, 0.865, plain("cloth", "#efe8d8", 0.95))
    crate(-1.3, -0.18, 0.87, ["#c0392b", "#d8562f", "#b7302a"], 0.05)
    crate(-0.74, -0.18, 0.87, ["#8fb03a", "#a9c04a"], -0.04)
    crate(-1.02, 0.24, 0.95, ["#e2a52f", "#d98a2b"], 0.02, 0.036)
    for x, y, z in (
        (-0.2, -0.1, 0),
        (0.12, -0.16, 0),
        (-0.04, 0.2, 0),
        (-0.2, -0.1, 0.086),
        (0.13, -0.15, 0.086),
        (-0.03, 0.0, 0.172),
    ):
        wheel(x, y, 0.866 + z)
    wheel(0.34, 0.2, 0.866, colour="#b8452e")
    for i in range(6):
        for j in range(3):
            honey(0.5 + i * 0.095, -0.24 + j * 0.11, 0.866)
    for i in range(4):
        honey(0.55 + i * 0.1, -0.18, 0.967)
    crate(1.32, -0.15, 0.87, ["#6b3a5c", "#7d4468"], 0.06, 0.028)


def church():
    walls = brick()
    box(-2.6, 2.6, 0, 5.2, 0, 15, walls)
    spire = cylinder(0, 2.6, 15, 3.7, 10, tiles("#3c4348", "#535c62"), 4, r2=0.05)
    spire.rotation_euler = (0, 0, math.pi / 4)
    clock = plain("clock", "#f4efe2", 0.5)
    cylinder(0, 0, 11.4, 1.1, 0.1, clock, 40, axis="Y")


def build():
    """Shows a market stall with apples, cheese and honey in a village."""
    sky(27, -112, 0.24, dust=1.0, clouds=0.8, seed=19)
    mesh(
        "square", [(-60, -6, 0), (60, -6, 0), (60, 60, 0), (-60, 60, 0)], [(0, 1, 2, 3)], cobbles()
    )
    group(parts_of(stall), (0.1, 3.0, 0), 0.2)
    for x, y, turn, colour in (
        (-5.6, 8.2, 0.3, "#d8782f"),
        (5.4, 8.6, -0.25, "#3c6f96"),
        (-0.6, 10.8, 0.05, "#b8452e"),
    ):

        def other():
            awning(colour)
            for i in range(5):
                crate(
                    -1.3 + i * 0.62,
                    -0.1,
                    0.87,
                    [["#c0392b"], ["#e2a52f"], ["#7fa23a"], ["#d98a2b"]][i % 4],
                )

        group(parts_of(other), (x, y, 0), turn)
    fronts = [
        (-13.5, 6.4, 3.4, 6.9, plaster()),
        (-6.6, 6.0, 4.6, 8.4, brick()),
        (-0.2, 6.4, 3.8, 7.4, plaster("#e6d3b0")),
        (6.4, 6.2, 4.8, 8.8, brick("#94563f", "#ad6d52")),
        (13.2, 6.6, 3.6, 7.2, plaster()),
    ]
    doors = ("#2d5b46", "#24476b", "#7a2f26", "#2d5b46", "#24476b")
    for (x, width, eaves, ridge, walls), colour in zip(fronts, doors):

        def front():
            gabled(width, 9, eaves, ridge, walls, tiles())
            door(-width * 0.26, 1.05, 2.2, colour)
            for at in (width * 0.04, width * 0.3):
                window(at, 0.9, 1.05, 1.5)
            for at in (-width * 0.22, width * 0.22):
                window(at, eaves - 0.75, 0.95, 1.3)
            window(0, ridge - 2.1, 0.6, 0.8)
            chimney(width * 0.2, 5, ridge - 1.9, 2.0, brick())

        group(parts_of(front), (x, 22, 0), 0)
    group(parts_of(church), (4.5, 37, 0))
    for x, y, h in ((-10.2, 15.5, 7.5), (10.8, 15.0, 7)):
        tree("ashM_0" if x < 0 else "oakM_0", h=h, val=1.0).location = (x, y, 0)
    camera((-0.75, 0.85, 1.62), (0.3, 3.6, 1.28), 26)


def cobbles():
    m, n = material("cobbles")
    tc = n("ShaderNodeTexCoord")
    cells = n("ShaderNodeTexVoronoi", {"Vector": tc.outputs["Object"], "Scale": 6.5})
    edge = n.ramp(cells.outputs["Distance"], [(0.3, (1, 1, 1)), (0.62, (0.25, 0.25, 0.25))])
    tone = n.ramp(
        n("ShaderNodeSeparateXYZ", {0: cells.outputs["Color"]}).outputs[0],
        [(0, linear("#85796a")), (1, linear("#a89b88"))],
    )
    bump = n("ShaderNodeBump", {"Height": edge, "Strength": 0.6, "Distance": 0.02})
    output(
        n,
        n(
            "ShaderNodeBsdfPrincipled",
            {"Base Color": n.mix(1.0, tone, edge, "MULTIPLY"), "Roughness": 0.8, "Normal": bump},
        ),
    )
    return m
