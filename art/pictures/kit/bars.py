import math

import bpy
from mathutils import Vector

from kit.shapes import cylinder


def bar(start, end, radius, colour):
    """Creates a round bar between two points."""
    start, end = Vector(start), Vector(end)
    rod = cylinder(0, 0, 0, radius, (end - start).length, colour, 14)
    rod.rotation_euler = (end - start).to_track_quat("Z", "Y").to_euler()
    rod.location = (start + end) / 2
    return rod


def ring(centre, radius, thickness, colour):
    """Creates an upright hoop along Y."""
    bpy.ops.mesh.primitive_torus_add(
        location=centre,
        rotation=(0, math.pi / 2, 0),
        major_radius=radius,
        minor_radius=thickness,
        major_segments=56,
        minor_segments=10,
    )
    hoop = bpy.context.object
    hoop.data.materials.append(colour)
    hoop.data.polygons.foreach_set("use_smooth", [True] * len(hoop.data.polygons))
    return hoop
