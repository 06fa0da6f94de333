"""Creates the manor of an old estate, its garden and its beeches."""

import numpy as np

from kit.materials import plain
from kit.nature import chance, scatter, tree
from kit.shapes import ball, box, cylinder, mesh
from kit.village import chimney, door, plaster, slate, window


def hipped(width, depth, low, high, roof, over=0.5):
    """Creates a roof that slopes to all four sides."""
    x, y0, y1 = width / 2 + over, -over, depth + over
    run = (depth + 2 * over) / 2
    ridge = [(-x + run, (y0 + y1) / 2, high), (x - run, (y0 + y1) / 2, high)]
    corners = [(-x, y0, low), (x, y0, low), (x, y1, low), (-x, y1, low)]
    mesh(
        "hip",
        corners + ridge,
        [(0, 1, 5, 4), (1, 2, 5), (2, 3, 4, 5), (3, 0, 4), (3, 2, 1, 0)],
        roof,
    )


def manor(lit=0, walls="#efe7d6"):
    """Creates a manor with nine windows in each row and a projecting middle part."""
    body, edge, roof = plaster(walls), plain("edge", "#f7f3e9", 0.7), slate()
    box(-11, 11, 0, 10, 0, 7.6, body)
    box(-3.6, 3.6, -0.9, 1, 0, 7.6, body)
    box(-11.2, 11.2, -0.15, 10.2, 7.4, 7.75, edge)
    box(-3.8, 3.8, -1.1, 1, 7.4, 7.75, edge)
    hipped(22, 10, 7.75, 11.6, roof)
    gable = [(-4.0, -1.15, 7.75), (4.0, -1.15, 7.75), (0, -1.15, 10.1)]
    mesh("gable", gable, [(0, 1, 2)], body)
    mesh(
        "slopes",
        gable + [(0, 4.2, 10.1), (-4.0, 4.2, 7.75), (4.0, 4.2, 7.75)],
        [(0, 2, 3, 4), (2, 1, 5, 3)],
        roof,
    )
    for x in (-9.4, -7.2, -5.0, 5.0, 7.2, 9.4):
        window(x, 1.2, 1.05, 2.1, lit)
        window(x, 4.7, 1.05, 1.8, lit * 0.7)
    for x in (-2.2, 0, 2.2):
        window(x, 4.7, 1.05, 1.8, lit, y=-0.9)
    for x in (-2.2, 2.2):
        window(x, 1.2, 1.05, 2.1, lit, y=-0.9)
    door(0, 1.5, 2.9, "#24476b", y=-0.9)
    cylinder(0, -0.98, 8.6, 0.45, 0.06, edge, 32, axis="Y")
    for x in (-6.5, 6.5):
        chimney(x, 5, 10, 2.6, body)
    for i in range(3):
        box(-1.9 + i * 0.25, 1.9 - i * 0.25, -2.3 + i * 0.4, -0.9, 0, 0.14 * (i + 1), edge)


def beeches(places, low, high, seed=2):
    """Creates beeches. `places` contains the x and y of each."""
    old = [tree(name, h=1, val=1.0, tint=(0.95, 1.0, 0.75)) for name in ("oakL_0", "oakL_1")]
    scatter(old, np.array([(x, y, -0.05) for x, y in places]), low, high, seed=seed)


def box_tree(x, y, radius, green):
    """Creates a round clipped tree in a pot."""
    cylinder(
        x, y, 0, radius * 0.62, radius * 0.9, plain("pot", "#8f9699", 0.8), 32, r2=radius * 0.75
    )
    ball(x, y, radius * 1.75, radius, green)


def leaves(hex="#3c5a2a"):
    """Creates the material of a clipped hedge."""
    return plain("hedge", hex, 0.95, noise=0.2, scale=26, bump=0.9)


def roses(middles, colours):
    """Creates low bushes in two rings around each centre. Each bush has flowers of one colour."""
    bushes = tree("bush1_0", h=1, val=0.85)
    at = [
        (x + reach * np.cos(turn), y + reach * np.sin(turn))
        for x, y in middles
        for reach in (0.95, 1.4)
        for turn in np.arange(0, 6.2, 0.46 / reach)
    ]
    scatter([bushes], np.array([(x, y, 0) for x, y in at]), 0.4, 0.52, seed=7)
    for i, colour in enumerate(colours):
        flower = ball(0, 0, 0, 0.042, plain("rose", colour, 0.7))
        near = np.repeat(np.array(at[i :: len(colours)]), 9, 0)
        near = near + chance.uniform(-0.17, 0.17, near.shape)
        high = chance.uniform(0.3, 0.5, (len(near), 1))
        scatter([flower], np.hstack([near, high]), 0.8, 1.3, tilt=0.2, seed=i)
