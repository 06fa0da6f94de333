"""Creates an image from the saved passes of a render: it removes noise, and adds haze, glow, contrast and grain.

The passes stay on disk, so that these settings can change without a new render.
"""

from pathlib import Path

import bpy
import numpy as np

from kit.materials import linear

PASSES = Path(__file__).parent / "passes"
NEIGHBOURS = [(y, x) for y in (-1, 0, 1) for x in (-1, 0, 1)]
METRES = 1000  # depth of the mist pass


def load(scene, kind):
    file = sorted((PASSES / scene).glob(f"{kind}*.exr"))[-1]
    image = bpy.data.images.load(str(file))
    image.colorspace_settings.name = "Linear"
    width, height = image.size
    pixels = np.empty(width * height * 4, np.float32)
    image.pixels.foreach_get(pixels)
    return pixels.reshape(height, width, 4)


def shifted(image, down, right):
    height, width = image.shape[:2]
    edge = ((max(down, 0), max(-down, 0)), (max(right, 0), max(-right, 0)))
    wide = np.pad(image, edge + ((0, 0),) * (image.ndim - 2), mode="edge")
    top, left = max(-down, 0), max(-right, 0)
    return wide[top : top + height, left : left + width]


def denoise(colour, mist, albedo, normal):
    """Removes noise: it limits single bright pixels, and blurs everything except edges."""
    light = np.log1p(np.minimum(colour, 40) * 4)
    around = [shifted(light, y, x) for y, x in NEIGHBOURS if (y, x) != (0, 0)]
    around = np.sort(np.stack(around), 0)
    light = np.clip(light, around[1], around[-2])
    kernel = np.array([1, 4, 6, 4, 1], np.float32) / 16
    distance = np.log(np.maximum(mist * METRES, 0.5))
    for step in range(4):
        total = np.zeros_like(light)
        weights = np.zeros(light.shape[:2] + (1,), np.float32)
        tolerance = 0.55 * 0.6**step
        grey = light.mean(-1)
        grey = sum(shifted(grey, y, x) for y, x in NEIGHBOURS) / 9
        for y in range(-2, 3):
            for x in range(-2, 3):
                at = (y * 2**step, x * 2**step)
                difference = (
                    ((shifted(normal, *at) - normal) ** 2).sum(-1) / 0.1
                    + ((shifted(albedo, *at) - albedo) ** 2).sum(-1) / 0.01
                    + np.abs(shifted(distance, *at) - distance) / 0.15
                    + ((shifted(grey, *at) - grey) / tolerance) ** 2
                )
                weight = (kernel[y + 2] * kernel[x + 2] * np.exp(-difference))[..., None]
                total += shifted(light, *at) * weight
                weights += weight
        light = total / weights
    return np.expm1(light) / 4


def add_haze(colour, mist, start, depth, tint, amount):
    """Adds haze.

    `start` and `depth` are in metres. It uses the local minimum of the mist pass, which is noisy between
    trees.
    """
    for _ in range(3):
        mist = np.sort(np.stack([shifted(mist, y, x) for y, x in NEIGHBOURS]), 0)[3]
    mist = np.mean([shifted(mist, y, x) for y, x in NEIGHBOURS], 0)
    far = np.clip((mist * METRES - start) / depth, 0, 1)
    share = ((1 - np.exp(-far * 2.2)) / (1 - np.exp(-2.2)) * amount)[..., None]
    return colour * (1 - share) + np.array(linear(tint)[:3]) * share


def blur(image, radius):
    for axis in (0, 1):
        reach = max(1, int(radius * 3))
        kernel = np.exp(-0.5 * (np.arange(-reach, reach + 1) / radius) ** 2)
        padding = [(reach, reach) if k == axis else (0, 0) for k in range(3)]
        wide = np.pad(image, padding, mode="edge")
        ring = np.zeros(wide.shape[axis])
        ring[: 2 * reach + 1] = kernel / kernel.sum()
        ring = np.fft.rfft(np.roll(ring, -reach))
        ring = ring[:, None, None] if axis == 0 else ring[None, :, None]
        wide = np.fft.irfft(np.fft.rfft(wide, axis=axis) * ring, n=wide.shape[axis], axis=axis)
        image = wide[reach:-reach] if axis == 0 else wide[:, reach:-reach]
    return image


def grade(scene, target, haze=None, stops=0, glow=0.12, warmth=0, saturation=1):
    colour = load(scene, "Image")[..., :3]
    mist = load(scene, "Mist")[..., 0]
    height, width = mist.shape
    sky = (mist >= 0.9995)[..., None]
    smooth = denoise(colour, mist, load(scene, "Albedo")[..., :3], load(scene, "Normal")[..., :3])
    if haze:
        smooth = add_haze(smooth, mist, *haze)
    colour = np.where(sky, colour, smooth) * 2**stops

    bright = np.minimum(colour, 8)
    halo = 0.6 * blur(bright, width / 120) + 0.4 * blur(bright, width / 28)
    colour = colour * (1 - glow) + halo * glow
    y, x = np.mgrid[0:height, 0:width]
    from_middle = (x / width - 0.5) ** 2 + ((y / height - 0.5) * height / width) ** 2
    colour = colour * (1 - 0.55 * from_middle)[..., None]
    colour = colour * np.array([1 + warmth, 1, 1 - warmth])
    grey = colour.mean(-1, keepdims=True)
    colour = np.maximum(grey + (colour - grey) * saturation, 0)
    grain = blur(np.random.RandomState(5).randn(height, width, 1), 0.7 * width / 960)
    save(colour * (1 + 0.032 * grain), target)


def save(colour, target):
    height, width = colour.shape[:2]
    stage = bpy.context.scene
    stage.view_settings.view_transform = "Filmic"
    stage.view_settings.look = "Medium High Contrast"
    stage.render.image_settings.file_format = "PNG"
    image = bpy.data.images.new("picture", width, height, float_buffer=True)
    pixels = np.ones((height, width, 4), np.float32)
    pixels[..., :3] = colour
    image.pixels.foreach_set(pixels.ravel())
    image.save_render(str(target), scene=stage)
