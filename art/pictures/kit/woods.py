import bpy
import numpy as np

from kit.materials import earth, grass, plain
from kit.nature import chance, greens, noise, pines, scatter, spread, terrain, tree, tuft
from kit.shapes import ball


def ground(x, y):
    """Returns the height of the ground, which is flat in the middle."""
    return noise(x, y, 3, 4, 0.12) * 0.9 * np.clip((np.hypot(x, y - 6) - 2.5) / 5, 0, 1)


def woods(free, floor=("#3f3a22", "#5c5830", "#4a3d26")):
    """Creates tall trees around a small clearing.

    `free` returns whether a position (x, y) stays without trees.
    """
    terrain(ground, -60, 60, -4, 90, 200, 200, earth(*floor, 0.35))
    open_air = lambda x, y: (np.hypot(x, y - 4.5) > 6.5) & free(x, y)
    scatter(pines(), spread(ground, 420, -45, 45, 8, 80, open_air), 13, 21)
    scatter(greens(), spread(ground, 70, -30, 30, 10, 34, open_air), 7, 12, seed=3)
    shrubs = [tree("bush1_0", h=1, val=0.85), tree("bush2_1", h=1, val=0.85)]
    edge = lambda x, y: (np.hypot(x, y - 5) > 4.6) & free(x, y)
    scatter(shrubs, spread(ground, 120, -12, 12, 4, 18, edge), 0.6, 1.4, seed=8)
    green = grass("#34451a", "#8a9a4c", dryness=0.25)
    tufts = [tuft(70, 0.35, 0.22, seed=i, m=green) for i in range(3)]
    scatter(tufts, spread(ground, 5200, -10, 10, 0.4, 15, free), 0.5, 1.2, seed=3)


def stones(places, hex="#8d887c"):
    rough = bpy.data.textures.new("rough", "VORONOI")
    rough.noise_scale = 0.35
    grey = plain("stone", hex, 0.95, noise=0.16, bump=0.4)
    for x, y, size in places:
        stone = ball(x, y, 0.3 * size, size, grey, 0.62)
        stone.scale = (chance.uniform(0.9, 1.3), chance.uniform(0.8, 1.1), 0.7)
        stone.rotation_euler = (0, 0, chance.uniform(0, 3))
        edges = stone.modifiers.new("edges", "DISPLACE")
        edges.texture = rough
        edges.strength = 0.7 * size
