from kit.nature import height_at, sky
from kit.stage import camera
from scenes.start import ground, meadow

LOOK = dict(haze=(30, 260, "#b9bccb", 0.3), stops=0.45)


def build():
    """Shows the house of start.py in the evening, from the other side of the path."""
    sky(-0.7, 48, 2.0, dust=1.5, clouds=0.8, seed=31)
    meadow(lit=2.6)
    camera((-4.6, 4.2, height_at(ground, -4.6, 4.2) + 1.5), (1.1, 22, 3.5), 30)
