import numpy as np

from kit.estate import hipped, leaves, roses
from kit.materials import earth, grass, plain, water
from kit.nature import greens, noise, scatter, sky, spread, terrain, tuft
from kit.shapes import ball, box, cylinder, group, mesh, parts_of
from kit.stage import camera
from kit.village import brick, slate, window

LOOK = dict(haze=(70, 500, "#e2e4e0", 0.4), stops=-0.35, warmth=0.03)


def ground(x, y):
    moat = np.clip((np.abs(y - 25) - 5) * 0.8, -1.4, 0)
    return moat + noise(x, y, 3, 4, 0.05) * 0.2 * np.clip((np.abs(x) - 14) / 8, 0, 1)


def castle():
    walls, roof = brick("#94553f", "#ad6e55"), slate()
    box(-9, 9, 0, 9, -2, 8.6, walls)
    hipped(18, 9, 8.6, 13.4, roof, 0.35)
    for x in (-6.6, -3.9, 3.9, 6.6):
        window(x, 1.6, 1.0, 1.9)
        window(x, 5.2, 1.0, 1.7)
    for x in (-1.3, 1.3):
        window(x, 5.2, 1.0, 1.7)
    stone = plain("stone", "#e6dfcf", 0.8)
    box(-1.5, 1.5, -0.2, 0.2, 0, 3.6, stone)
    box(-1.1, 1.1, -0.25, 0.2, 0, 3.1, plain("gate", "#3a2a1e", 0.6))
    for side in (-1, 1):
        x = side * 9.6
        cylinder(x, 0.4, -2, 2.5, 13.4, walls, 40)
        cylinder(x, 0.4, 11.2, 2.75, 0.35, stone, 40)
        cylinder(x, 0.4, 11.5, 3.0, 5.6, roof, 40, r2=0.03)
        cylinder(x, 0.4, 17, 0.03, 1.5, plain("rod", "#c9a24a", 0.3, metal=1), 8)
        for z in (2.2, 5.6, 8.6):
            box(
                x - 0.35, x + 0.35, -2.16, -1.9, z, z + 1.2, plain("slit", "#26323a", 0.1, spec=0.8)
            )


def build():
    """Shows a castle behind a moat, hedges and roses."""
    sky(28, -106, 0.23, dust=1.0, clouds=0.9, seed=39)
    terrain(ground, -140, 140, -5, 260, 240, 260, earth("#5b612f", "#707a3a", "#57492f", 0.3))
    surface = [(-140, 17, -0.55), (140, 17, -0.55), (140, 33, -0.55), (-140, 33, -0.55)]
    mesh("moat", surface, [(0, 1, 2, 3)], water("#23382c", ripple=0.02, scale=1.0))
    gravel = plain("gravel", "#cdbb9b", 0.95, noise=0.1, scale=60, bump=0.4)
    box(-8, 8, -5, 18.4, -0.1, 0.02, gravel)
    box(-1.6, 1.6, 17, 34, -0.4, 0.05, brick())
    for x in (-1.7, 1.5):
        box(x, x + 0.2, 17, 34, 0, 0.75, brick())
    green = leaves("#41642c")
    dark = leaves("#35522a")
    beds = []
    for side in (-1, 1):
        for y in (2.2, 7.4, 12.6):
            near, far = side * 1.5, side * 5.9
            x0, x1 = min(near, far), max(near, far)
            box(x0, x1, y, y + 0.35, 0, 0.45, green, 0.05)
            box(x0, x1, y + 3.95, y + 4.3, 0, 0.45, green, 0.05)
            box(x0, x0 + 0.35, y, y + 4.3, 0, 0.45, green, 0.05)
            box(x1 - 0.35, x1, y, y + 4.3, 0, 0.45, green, 0.05)
            middle = ((x0 + x1) / 2, y + 2.15)
            cylinder(*middle, 0, 0.5, 0.5, dark, 40, r2=0.42)
            cylinder(*middle, 0.5, 0.42, 1.2, dark, 40, r2=0.06)
            beds.append(middle)
            for corner in ((x0 + 0.18, y + 0.18), (x1 - 0.18, y + 0.18)):
                ball(*corner, 0.62, 0.3, dark)
    roses(beds, ["#c23b4b", "#e7a6a9", "#f3ead8", "#d9622f"])
    group(parts_of(castle), (0, 34.5, 0.2))
    lawn = grass("#46591f", "#93a04c", dryness=0.08)
    tufts = [tuft(80, 0.4, 0.16, seed=i, m=lawn) for i in range(3)]
    scatter(tufts, spread(ground, 6000, -22, 22, 1, 18.5, lambda x, y: np.abs(x) > 8.1), 0.7, 1.2)
    free = lambda x, y: (
        ((np.abs(x) > 15) & (y > 35)) | (y > 50) | ((np.abs(x) > 12) & (y > 6) & (y < 16))
    )
    scatter(greens(1.0), spread(ground, 420, -90, 90, 5, 140, free), 9, 16, seed=4)
    camera((0.15, -2.0, 2.5), (-0.2, 22, 3.9), 29)
