from kit.nature import height_at, sky
from kit.shapes import group, parts_of
from kit.stage import camera
from scenes.bicycles import bicycle
from scenes.lighthouse import dune, ground

LOOK = dict(haze=(120, 1200, "#dfe4e4", 0.35), stops=-0.55, warmth=0.02)


def build():
    """Shows a resting place on a path along the sea."""
    sky(31, -110, 0.24, dust=0.9, clouds=0.9, seed=58)
    dune()
    place = (2.7, 4.9, height_at(ground, 2.7, 4.9) + 0.13)
    group(parts_of(bicycle, "#c8512c"), place, 1.25).rotation_euler[1] = 0.07
    camera((4.6, 1.6, height_at(ground, 4.6, 1.6) + 1.5), (-9, 24, 1.9), 29)
