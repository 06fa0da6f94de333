import math

from kit.house import house_materials
from kit.materials import earth, glowing, linear, material, output, plain, planks
from kit.nature import greens, noise, pines, scatter, sky, spread, terrain, tree
from kit.shapes import ball, box, cylinder, group, mesh, parts_of
from kit.stage import camera, lamp

LOOK = dict(stops=0.45, saturation=0.95)


def ground(x, y):
    return noise(x, y, 3, 4, 0.1) * 0.5 - 0.5


def curtain(left, width):
    cloth, nodes = material("curtain")
    solid = nodes("ShaderNodeBsdfDiffuse", {0: linear("#dcd6c6")})
    thin = nodes("ShaderNodeBsdfTranslucent", {0: linear("#efe7d6")})
    output(nodes, nodes("ShaderNodeMixShader", {0: 0.4, 1: solid, 2: thin}))
    folds = 50
    corners = []
    for i in range(folds + 1):
        x, y = left + width * i / folds, 3.78 + 0.05 * math.sin(i * 1.05)
        corners += [(x, y, 0.03), (x, y, 2.55)]
    faces = [(2 * i, 2 * i + 2, 2 * i + 3, 2 * i + 1) for i in range(folds)]
    mesh("curtain", corners, faces, cloth, smooth=True)


def pillow(x, y, z, size, colour, tilt):
    cushion = box(-size, size, -0.1, 0.1, -size * 0.66, size * 0.66, colour)
    cushion.location = (x, y, z)
    cushion.rotation_euler = (tilt, 0, 0)
    round_off = cushion.modifiers.new("soft", "BEVEL")
    round_off.width = 0.095
    round_off.segments = 6


def bed(house):
    """Creates a bed. Its headboard is at -X, and it is 1.8 m wide along Y."""
    linen = plain("linen", "#efebe0", 0.95, noise=0.02, scale=12, bump=0.25)
    throw = plain("throw", "#7d8f7a", 0.98, noise=0.07, scale=70, bump=0.4)
    box(-0.85, 0.85, -0.75, 0.75, 0, 0.14, house["frame"])
    box(-1.05, 1.1, -0.98, 0.98, 0.12, 0.34, house["floor"], 0.02)
    box(-1.0, 1.04, -0.92, 0.92, 0.3, 0.56, linen, 0.08)
    box(-0.45, 1.1, -0.99, 0.99, 0.34, 0.64, linen, 0.09)
    box(0.35, 1.0, -1.01, 1.01, 0.3, 0.67, throw, 0.05)
    box(-1.12, -1.05, -1.15, 1.15, 0.1, 1.15, house["wood"], 0.01)
    for y in (-0.46, 0.46):
        for out, size, colour in ((0.0, 0.34, linen), (0.2, 0.25, throw)):
            cushion = parts_of(pillow, 0, 0, 0, size, colour, -0.42)
            group(cushion, (-0.84 + out, y, 0.82 - out * 0.5), math.pi / 2)


def build():
    """Shows a bedroom with a wide window and woods outside."""
    sky(24, 62, 0.9, dust=1, clouds=0.5, seed=2, sun=0.3)
    house = house_materials()
    terrain(ground, -60, 60, 4.4, 90, 120, 100, earth("#4c5a2a", "#66703a"))
    scatter(pines() + greens(1.0), spread(ground, 260, -40, 40, 12, 70), 10, 18)
    shrubs = [tree("bush1_0", h=1), tree("bush2_1", h=1)]
    scatter(shrubs, spread(ground, 60, -14, 14, 6.5, 11), 0.8, 1.6)
    wall = plain("wall", "#ece5d8", 0.9, noise=0.01)
    boards = planks("boards", "#b38a5e", "#d3ae82", 0.14, "Y", 0.55)
    ceiling = planks("ceiling", "#c29b70", "#dcbb90", 0.16, "X", 0.55)
    box(-2.6, 3.0, -2.6, 4, -0.1, 0, planks("floor", "#a88058", "#c8a078", 0.2, "Y", 0.35))
    box(-2.7, -2.6, -2.6, 4, 0, 2.7, boards)
    box(3.0, 3.1, -2.6, 4, 0, 2.7, wall)
    box(-2.6, 3.0, -2.7, -2.6, 0, 2.7, wall)
    box(-2.7, 3.1, -2.7, 4.4, 2.6, 2.75, ceiling)
    box(-2.6, -1.9, 3.95, 4.05, 0, 2.7, wall)
    # The window has no pane, because glass would reflect the whole room.
    for x in (-1.9, 0.55, 2.98):
        box(x - 0.035, x + 0.035, 3.95, 4.06, 0, 2.6, house["frame"])
    for z in (0, 2.54):
        box(-1.9, 3, 3.95, 4.06, z, z + 0.06, house["frame"])
    curtain(-1.95, 0.75)
    curtain(2.35, 0.62)

    group(parts_of(bed, house), (-1.45, 1.35, 0))
    rug = plain("rug", "#d9ccb2", 0.98, noise=0.06, scale=50, bump=0.5)
    box(-1.0, 1.5, 0.1, 2.7, 0, 0.015, rug)
    for y in (-0.05, 2.78):
        box(-2.55, -2.1, y - 0.2, y + 0.2, 0.32, 0.5, house["floor"], 0.01)
        cylinder(-2.34, y, 0.5, 0.05, 0.03, house["frame"], 24)
        cylinder(-2.34, y, 0.52, 0.012, 0.2, house["frame"], 12)
        cylinder(-2.34, y, 0.7, 0.12, 0.17, glowing("#ffdcae", 2.6), 32, r2=0.08)
        lamp(-2.2, y, 0.85, 9, size=0.1)
    box(1.7, 2.7, 2.9, 3.4, 0.36, 0.44, house["floor"], 0.01)
    for x in (1.8, 2.6):
        box(x - 0.03, x + 0.03, 2.95, 3.35, 0, 0.36, house["floor"])
    box(1.8, 2.15, 2.98, 3.3, 0.44, 0.5, house["cloth"], 0.02)
    ball(2.45, 3.15, 0.52, 0.08, plain("vase", "#c98a5a", 0.6))
    twig = tree("bush2_0", h=0.4)
    twig.location = (2.45, 3.15, 0.58)
    lamp(0.8, -1.6, 2.3, 60, hex="#fff1dd", size=2.4, kind="AREA")
    camera((2.35, -2.2, 1.4), (-1.0, 2.0, 0.82), 24)
