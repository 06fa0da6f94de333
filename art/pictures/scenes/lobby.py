from kit.food import lathe
from kit.materials import glowing, plain, planks
from kit.nature import sky, tree
from kit.shapes import ball, box, cylinder
from kit.stage import camera, lamp

LOOK = dict(stops=0.3, warmth=0.01)


def build():
    """Shows the desk of a reception with a brass bell and many keys."""
    sky(20, -80, 0.1, seed=3)
    oak = planks("oak", "#8a6540", "#b98d5e", 0.2, "X", 0.45)
    dark = planks("panel", "#26384a", "#30465b", 0.9, "X", 0.6, 0.1)
    stone = plain("stone", "#e9e4da", 0.2, noise=0.05, scale=4, spec=0.6)
    brass = plain("brass", "#cda24c", 0.22, noise=0.02, metal=1)
    floor = planks("floor", "#7a5a3b", "#a17c55", 0.18, "Y", 0.4)
    box(-6, 6, -3, 6, -0.1, 0, floor)
    box(-6, 6, 4.4, 4.6, 0, 3.4, dark)
    box(-6, 6, -3, 6, 3.4, 3.5, plain("ceiling", "#f0eadf", 0.9))
    box(-4.1, -4.0, -3, 6, 0, 3.4, plain("wall", "#e9e1d2", 0.9))
    box(4.0, 4.1, -3, 6, 0, 3.4, plain("wall", "#e9e1d2", 0.9))
    box(-2.2, 2.2, 2.0, 2.75, 0, 1.02, oak)
    box(-2.3, 2.3, 1.92, 2.83, 1.02, 1.08, stone, 0.01)
    box(-1.75, 1.75, 4.2, 4.4, 1.15, 2.75, oak)
    for i in range(8):
        for j in range(4):
            x, z = -1.62 + i * 0.415, 1.23 + j * 0.375
            box(x, x + 0.335, 4.17, 4.32, z, z + 0.3, plain("hole", "#3a2a1c", 0.9))
            if (i * 3 + j * 5) % 4:
                cylinder(x + 0.17, 4.14, z + 0.2, 0.012, 0.04, brass, 12, axis="Y")
                box(x + 0.155, x + 0.185, 4.13, 4.15, z + 0.05, z + 0.2, brass, 0.004)
                ball(x + 0.17, 4.13, z + 0.06, 0.026, brass)
    lathe(
        [(0, 0), (0.085, 0), (0.09, 0.015), (0.084, 0.02), (0.07, 0.055), (0.03, 0.08), (0, 0.084)],
        brass,
        -0.35,
        2.12,
        1.085,
    )
    cylinder(-0.35, 2.12, 1.165, 0.011, 0.03, brass, 16)
    for side in (-1, 1):
        x = side * 1.75
        lathe(
            [(0, 0), (0.1, 0), (0.1, 0.02), (0.03, 0.05), (0.06, 0.16), (0.02, 0.3), (0.02, 0.42)],
            brass,
            x,
            2.4,
            1.08,
        )
        cylinder(x, 2.4, 1.44, 0.2, 0.26, glowing("#ffe2b4", 3.4), 40, r2=0.13)
        lamp(x, 2.3, 1.36, 22, size=0.12)
        lamp(x, 4.0, 3.1, 40, size=0.2)
    vase = plain("vase", "#3c6f96", 0.2, noise=0.02, spec=0.7)
    lathe(
        [(0, 0), (0.07, 0), (0.11, 0.09), (0.1, 0.17), (0.045, 0.25), (0.055, 0.28)],
        vase,
        0.85,
        2.35,
        1.08,
    )
    twig = tree("bush2_1", h=0.62, val=1.1)
    twig.location = (0.85, 2.35, 1.28)
    book = plain("book", "#a4502c", 0.6)
    box(0.12, 0.48, 2.08, 2.34, 1.08, 1.11, book, 0.005)
    for x in (-3.3, 3.3):
        cylinder(x, 3.7, 0, 0.26, 0.5, vase, 40, r2=0.34)
        plant = tree("ashM_0", h=1.9)
        plant.location = (x, 3.7, 0.4)
    lamp(-1.5, 0.2, 3.2, 170, hex="#ffe9cc", size=3, kind="AREA")
    camera((-0.75, -0.7, 1.6), (0.05, 3.2, 1.38), 31, fstop=4, focus=3.0)
