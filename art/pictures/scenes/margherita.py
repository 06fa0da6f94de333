"""Shows a whole pizza in a square image, for the shop."""

from scenes.pizza import LOOK, build

__all__ = ["LOOK", "build"]
RATIO = 1
