from kit.nature import sky
from kit.stage import camera
from scenes.sunset import lake

RATIO = 1
LOOK = dict(haze=(60, 700, "#c9b4c4", 0.5), stops=0.35, warmth=0.03, saturation=1.1)


def build():
    """Shows the landing stage of sunset.py after sunset, beside its chairs."""
    sky(-0.9, -34, 2.2, dust=2.6, clouds=1.0, cloudcol="#ffb9a0", seed=41, cscale=1.0)
    lake()
    camera((2.0, 6.6, 1.75), (-1.5, 14.0, 1.2), 30)
