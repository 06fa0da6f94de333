import numpy as np

from kit.materials import earth, glowing, grass, plain, planks, water
from kit.nature import height_at, noise, scatter, sky, spread, terrain, tuft
from kit.shapes import ball, box, cylinder, group, mesh, parts_of
from kit.stage import camera
from kit.village import broad, chimney, door, plaster, tiles, window

LOOK = dict(haze=(120, 1200, "#e9ddd2", 0.4), stops=-0.35, warmth=0.03)


def ground(x, y):
    """Returns the height of the ground: a low dune, with the sea on the left."""
    hill = 5.2 * np.exp(-(((x - 7) / 22) ** 2 + ((y - 46) / 24) ** 2))
    slope = np.clip((x + 9 + 0.05 * y) * 0.12, -2.2, 1.4)
    return slope + hill + noise(x, y, 3, 4, 0.06) * 1.6 * np.clip((x + 8) / 10, 0, 1)


def tower():
    red, white = (
        plain("red", "#c0432b", 0.6, noise=0.03),
        plain("white", "#f4efe4", 0.6, noise=0.03),
    )
    dark = plain("dark", "#2b3033", 0.5)
    for i in range(5):
        r0, r1 = 2.5 - i * 0.22, 2.28 - i * 0.22
        cylinder(0, 0, i * 3.9, r0, 3.9, red if i % 2 == 0 else white, 48, r2=r1)
    cylinder(0, 0, 19.5, 2.2, 0.35, dark, 48)
    for i in range(16):
        angle = i * np.pi / 8
        cylinder(2.1 * np.cos(angle), 2.1 * np.sin(angle), 19.8, 0.03, 0.95, dark, 8)
    cylinder(0, 0, 20.7, 2.13, 0.06, dark, 48)
    cylinder(0, 0, 19.8, 1.05, 1.9, glowing("#ffe3a8", 2.4), 24)
    for i in range(8):
        angle = i * np.pi / 4
        cylinder(1.08 * np.cos(angle), 1.08 * np.sin(angle), 19.8, 0.035, 1.9, dark, 8)
    cylinder(0, 0, 21.7, 1.35, 1.25, red, 32, r2=0.1)
    ball(0, 0, 23.05, 0.16, dark)
    for z in (5.2, 9.1, 13.0, 16.9):
        box(-0.3, 0.3, -2.45, -1.2, z, z + 0.95, plain("pane", "#26323a", 0.1, spec=0.8))
    box(-0.6, 0.6, -2.62, -2.0, 0, 2.2, plain("door", "#2d5b46", 0.5))


def keeper():
    broad(8.5, 5, 2.5, 4.7, plaster(), tiles())
    for x in (-2.8, 1.3, 3.0):
        window(x, 0.9, 0.85, 1.1)
    door(-0.8, 0.95, 2.0, "#2d5b46")
    chimney(2.6, 2.5, 4.1, 1.4, plaster())


def dune():
    """Creates a path through the grass to the lighthouse."""
    terrain(ground, -130, 130, -6, 320, 320, 300, earth("#cdb285", "#bfa277", "#a78b64", 0.5))
    sea = [(-2500, -40, -0.35), (140, -40, -0.35), (140, 3500, -0.35), (-2500, 3500, -0.35)]
    mesh(
        "sea",
        sea,
        [(0, 1, 2, 3)],
        water("#1f4f5c", ripple=0.2, scale=0.5, stretch=(0.8, 1.2, 1), rough=0.08),
    )
    marram = grass("#5f6a3a", "#b9b57c", dry="#d8c88e", dryness=0.35)
    tufts = [tuft(90, 0.4, 0.75, lean=0.55, width=0.008, seed=i, m=marram) for i in range(3)]
    path = lambda x, y: np.abs(x - 1.6 - 0.09 * y - np.sin(y * 0.12) * 1.6)
    grows = lambda x, y: (x > -4.5) & (path(x, y) > 1.1) & (noise(x, y, 21, 4, 0.12) > -0.06)
    scatter(tufts, spread(ground, 17000, -5, 34, 2, 70, grows), 0.7, 1.5)
    wood = planks("walk", "#9a8a73", "#c9bba2", 0.16, "Y")
    for i in range(230):
        y = 0.8 + i * 0.19
        x = 1.6 + 0.09 * y + np.sin(y * 0.12) * 1.6
        plank = box(-0.7, 0.7, -0.08, 0.08, 0, 0.04, wood)
        plank.location = (x, y, height_at(ground, x, y) + 0.08)
        plank.rotation_euler = (0, 0, -0.1)
    group(parts_of(tower), (7.2, 47, height_at(ground, 7.2, 47) - 0.2))
    group(parts_of(keeper), (15.5, 48, height_at(ground, 15.5, 46) - 0.3), 0.2)


def build():
    """Lights the scene like a late afternoon."""
    sky(15, -84, 0.3, dust=1.4, clouds=0.9, seed=46)
    dune()
    camera((1.5, -1.2, height_at(ground, 1.5, 0) + 1.75), (4.2, 46, 10.2), 31)
