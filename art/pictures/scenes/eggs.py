from kit.food import bowl, cloth, egg, look, table
from kit.materials import plain


LOOK = dict(stops=0.55, saturation=1.05)
RATIO = 1


def build():
    table()
    cloth(0.0, 0.12, 0.28, 0.22, "#c9d6cf", -0.15)
    bowl(0, 0.11, 0.1)
    shells = [plain(f"shell{i}", hex, 0.5, noise=0.03, scale=60) for i, hex in enumerate(("#d9a477", "#e8c7a3", "#c98f62"))]
    for i, (x, y, z, lean) in enumerate(
        (
            (-0.036, 0.085, 0.02, (1.2, 0.3)),
            (0.034, 0.082, 0.02, (1.3, -0.5)),
            (0.048, 0.14, 0.026, (1.0, 0.8)),
            (-0.044, 0.142, 0.026, (1.4, 0.2)),
            (0.001, 0.155, 0.03, (1.2, 1.0)),
            (0.002, 0.11, 0.052, (1.35, 0.6)),
        )
    ):
        egg(x, y, z, shells[i % 3], lean)
    look(0.045)
