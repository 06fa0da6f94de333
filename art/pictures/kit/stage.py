import bpy
from mathutils import Vector

from kit.materials import linear


def set_up(width, height, samples):
    bpy.ops.wm.read_factory_settings(use_empty=True)
    s = bpy.context.scene
    s.render.engine = "CYCLES"
    c = s.cycles
    c.device = "CPU"
    c.samples = samples
    c.use_adaptive_sampling = True
    c.adaptive_threshold = 0.03
    c.use_denoising = False
    c.max_bounces = 7
    c.diffuse_bounces = 3
    c.glossy_bounces = 3
    c.transmission_bounces = 5
    c.transparent_max_bounces = 24
    c.caustics_reflective = False
    c.caustics_refractive = False
    c.sample_clamp_indirect = 3.0
    c.blur_glossy = 1.0
    s.render.resolution_x = width
    s.render.resolution_y = height
    s.render.image_settings.file_format = "PNG"
    s.view_settings.view_transform = "Filmic"
    s.view_settings.look = "Medium High Contrast"
    s.render.threads_mode = "AUTO"


def camera(loc, look, lens=35, fstop=None, focus=None):
    c = bpy.data.cameras.new("c")
    o = bpy.data.objects.new("c", c)
    s = bpy.context.scene
    s.collection.objects.link(o)
    s.camera = o
    c.lens = lens
    c.clip_end = 6000
    o.location = loc
    d = Vector(look) - Vector(loc)
    o.rotation_euler = d.to_track_quat("-Z", "Y").to_euler()
    if fstop:
        c.dof.use_dof = True
        c.dof.aperture_fstop = fstop
        c.dof.focus_distance = focus or d.length
    return o


def lamp(x, y, z, power, hex="#ffc27a", size=0.3, kind="POINT"):
    l = bpy.data.lights.new("l", kind)
    l.energy = power
    l.color = linear(hex)[:3]
    if kind == "AREA":
        l.size = size
    else:
        l.shadow_soft_size = size
    o = bpy.data.objects.new("l", l)
    bpy.context.scene.collection.objects.link(o)
    o.location = (x, y, z)
    return o


def render(folder):
    """Renders the scene and saves the passes, from which grade.py creates the image."""
    s = bpy.context.scene
    layer = s.view_layers[0]
    layer.use_pass_mist = True
    layer.cycles.denoising_store_passes = True
    s.world.mist_settings.start = 0
    s.world.mist_settings.depth = 1000
    s.world.mist_settings.falloff = "LINEAR"
    s.use_nodes = True
    tree = s.node_tree
    tree.nodes.clear()
    layers = tree.nodes.new("CompositorNodeRLayers")
    files = tree.nodes.new("CompositorNodeOutputFile")
    folder.mkdir(parents=True, exist_ok=True)
    files.base_path = str(folder)
    files.format.file_format = "OPEN_EXR"
    files.format.color_depth = "16"
    files.file_slots.clear()
    for kind in ("Image", "Mist", "Denoising Albedo", "Denoising Normal"):
        slot = kind.split()[-1]
        files.file_slots.new(slot)
        tree.links.new(layers.outputs[kind], files.inputs[slot])
    bpy.ops.render.render(write_still=False)
