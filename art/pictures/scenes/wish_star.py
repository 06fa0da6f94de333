"""Shows the top of the wishing tree in front of stars."""

import math

from kit.closeup import night
from kit.fir import branches, place
from kit.materials import glowing
from kit.nature import chance
from kit.shapes import ball, star
from kit.stage import camera, lamp

RATIO = 1.0
LOOK = dict(stops=0.3, glow=0.2)


def build():
    night("#0b1c3a", "#27496b", 1.0)
    far = [glowing("#ffffff", s) for s in (2, 5, 12)]
    for _ in range(330):
        x, z = chance.uniform(-30, 30), chance.uniform(-22, 32)
        size = chance.choice([0.028, 0.04, 0.06], p=[0.6, 0.3, 0.1])
        ball(x, 40, z, size, far[chance.randint(3)])
    sources = branches((5, 6, 7), density=520, size=0.024, width=0.0008, snow=80, cap=0.011)
    for i in range(70):
        share = i / 70
        z = -1.15 + share * 1.2
        place(
            sources[i % 3],
            (0, 0, z),
            i * 2.399,
            0.05 + 0.85 * share**1.4 + chance.uniform(-0.1, 0.1),
            chance.uniform(-0.2, 0.2),
            0.72 * (1 - share) ** 0.8 + 0.16,
        )
    lit = [glowing(c, 16) for c in ("#ffd08a", "#ffb95e", "#ffe3b0")]
    for i in range(64):
        share = i / 64
        r = 0.6 * (1 - share) ** 0.85 + 0.1
        a = i * 0.9
        ball(r * math.sin(a), -r * math.cos(a), -1.0 + share * 1.1, 0.011, lit[i % 3])
    star(0.24, glowing("#ffd58a", 3.4), glowing("#f0a13c", 1.5)).location = (0, -0.02, 0.3)
    lamp(0, -0.5, 0.3, 7, "#ffce8a", 0.12)
    lamp(0, -0.9, -0.5, 9, "#ffbe72", 0.3)
    moon = lamp(-2.4, -2.2, 2.6, 200, "#a9c8ff", 1.2, "AREA")
    moon.rotation_euler = (math.radians(50), 0, math.radians(-47))
    camera((0, -3.1, -0.1), (0, 0, 0.31), 58, 2.8, 3.0)
