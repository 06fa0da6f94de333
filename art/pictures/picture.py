"""Renders an image: blender -b -P picture.py -- lake [--width 960] [--samples 64] [--grade]

Writes <name>.png here. With --grade it only runs grade.py on the last render.
"""

import argparse
import importlib
import sys
from pathlib import Path

HERE = Path(__file__).parent
sys.path.insert(0, str(HERE))

from grade import grade
from kit.stage import render, set_up

options = argparse.ArgumentParser()
options.add_argument("name")
options.add_argument("--width", type=int, default=960)
options.add_argument("--samples", type=int, default=64)
options.add_argument("--grade", action="store_true")
chosen = options.parse_args(sys.argv[sys.argv.index("--") + 1 :])

scene = importlib.import_module(f"scenes.{chosen.name}")
if not chosen.grade:
    height = round(chosen.width / getattr(scene, "RATIO", 1.5))
    set_up(chosen.width, height, chosen.samples)
    scene.build()
    render(HERE / "passes" / chosen.name)
grade(chosen.name, HERE / f"{chosen.name}.png", **scene.LOOK)
