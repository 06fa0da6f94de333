import numpy as np

from kit.bars import bar
from kit.materials import earth, glass, grass, plain, planks
from kit.nature import chance, greens, scatter, sky, spread, terrain, tree, tuft
from kit.shapes import box, cylinder, group, mesh, parts_of
from kit.stage import camera
from kit.village import brick

LOOK = dict(haze=(50, 300, "#e8e4d4", 0.3), stops=-0.75, warmth=0.03)


def flat(x, y):
    return np.zeros_like(np.asarray(x, float)) - 0.01


def greenhouse():
    """Creates a greenhouse whose gable faces -Y."""
    white = plain("bar", "#f3efe4", 0.5)
    pane = glass("#eef6f4", refl=0.1)
    half, eaves, ridge, depth = 2.4, 2.1, 3.6, 7
    box(-half, half, 0, depth, 0, 0.55, brick())
    box(-half + 0.2, half - 0.2, 0.2, depth - 0.2, 0.3, 0.6, plain("soil", "#4a3626", 0.95))
    walls = [(-half, 0, 0.55), (half, 0, 0.55), (half, 0, eaves), (0, 0, ridge), (-half, 0, eaves)]
    back = [(x, depth, z) for x, _, z in walls]
    mesh(
        "glass",
        walls + back,
        [(0, 1, 2, 3, 4), (0, 4, 9, 5), (1, 6, 7, 2), (2, 7, 8, 3), (4, 3, 8, 9)],
        pane,
    )

    for y in np.linspace(0, depth, 8):
        for side in (-1, 1):
            bar((side * half, y, 0.55), (side * half, y, eaves), 0.03, white)
            bar((side * half, y, eaves), (0, y, ridge), 0.03, white)
    for x, z in ((-half, eaves), (half, eaves), (0, ridge), (-half, 0.55), (half, 0.55)):
        bar((x, 0, z), (x, depth, z), 0.035, white)
    for x in (-1.2, -0.5, 0.5, 1.2):
        bar((x, 0, 0.55), (x, 0, ridge - abs(x) * (ridge - eaves) / half), 0.025, white)


def build():
    """Shows raised beds in front of a greenhouse in the morning."""
    sky(24, -108, 0.24, dust=1.1, clouds=0.7, seed=29)
    terrain(flat, -60, 60, -4, 90, 40, 40, earth("#5b5a30", "#717238", "#5a4c31", 0.3))
    path = plain("path", "#b5a184", 0.95, noise=0.12, scale=60, bump=0.5)
    box(-9, 9, -4, 17.5, -0.1, 0.01, path)
    oak = planks("bed", "#8b6f4e", "#b0946c", 0.14, "Z")
    soil = plain("soil", "#3f2c1e", 0.98, noise=0.15, scale=30, bump=0.8)
    tints = (
        ("#6f9638", "#b6d46a"),
        ("#3f6f5c", "#8fb8a0"),
        ("#54284a", "#a0608c"),
        ("#57822f", "#9cc456"),
    )
    heads = [
        tuft(46, 0.055, 0.17, lean=1.5, width=0.05, seed=9 + i, m=grass(*tint, dryness=0))
        for i, tint in enumerate(tints)
    ]
    kale = grass("#2f4f2c", "#7fa65a", dryness=0.02)
    leek = grass("#5f8f78", "#a8c8a0", dryness=0.02)
    carrot = grass("#3f6a22", "#8fbf4a", dryness=0.02)
    rows = [
        tuft(60, 0.15, 0.5, lean=0.5, width=0.022, seed=i, m=m)
        for i, m in enumerate((leek, kale, carrot))
    ]
    plots = [(x, y) for y in (2.9, 6.2, 9.5, 12.8) for x in (-4.3, -1.55, 1.55, 4.3)]
    crops = [[] for _ in range(7)]
    for i, (x, y) in enumerate(plots):
        for a in (
            (x - 1.1, x + 1.1, y - 1.2, y - 1.12),
            (x - 1.1, x + 1.1, y + 1.12, y + 1.2),
            (x - 1.1, x - 1.02, y - 1.2, y + 1.2),
            (x + 1.02, x + 1.1, y - 1.2, y + 1.2),
        ):
            box(*a, 0, 0.38, oak)
        box(x - 1.02, x + 1.02, y - 1.12, y + 1.12, 0, 0.32, soil)
        kind = i * 5 % 7
        for dx in np.arange(-0.78, 0.8, 0.39):
            for dy in np.arange(-0.9, 0.95, 0.36):
                at = (x + dx + chance.uniform(-0.03, 0.03), y + dy, 0.32)
                crops[kind].append(at)
    for kind, (plant, points) in enumerate(zip(heads + rows, crops)):
        scatter([plant], np.array(points or [(0, 0, -9)]), 0.9, 1.3, seed=kind)
    group(parts_of(greenhouse), (-3.4, 17.5, 0), 0.08)
    wall = brick()
    box(-18, 18, 27, 27.4, 0, 2.6, wall)
    pot = plain("pot", "#b8673f", 0.85, noise=0.06)
    for x, y, r in ((0.15, 1.6, 0.2), (-0.3, 2.05, 0.15), (3.0, 17.0, 0.3), (4.4, 17.3, 0.26)):
        cylinder(x, y, 0, r * 0.75, r * 1.5, pot, 32, r2=r)
        bush = tree("bush2_1", h=r * 3.6, val=1.1)
        bush.location = (x, y, r * 1.3)
    metal = plain("can", "#9aa7ab", 0.35, metal=1)
    cylinder(0.62, 4.2, 0, 0.13, 0.27, metal, 32)

    bar((0.5, 4.2, 0.06), (0.22, 4.12, 0.36), 0.016, metal)
    scatter(greens(1.0), spread(flat, 60, -40, 40, 29, 60), 7, 12, seed=3)
    apples = [tree("ashM_0", h=1), tree("ashM_1", h=1)]
    scatter(apples, np.array([(x, 24.5, 0) for x in (1.5, 5.5, 9.5, -9.5, -13)]), 4, 5, seed=2)
    camera((0.55, -1.5, 1.85), (-0.2, 10, 0.75), 28)
