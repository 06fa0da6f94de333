"""The pizza as the shop shows it, whole and in a square."""

from scenes.pizza import LOOK, build

__all__ = ["LOOK", "build"]
RATIO = 1
