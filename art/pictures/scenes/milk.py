from kit.food import bottle, cloth, lathe, look, table
from kit.materials import plain


LOOK = dict(stops=0.55, saturation=1.05)
RATIO = 1


def build():
    table()
    cloth(0.03, 0.12, 0.26, 0.2, "#7f9db0", 0.2)
    bottle(-0.03, 0.13)
    milk = plain("glassful", "#fbf8f1", 0.15, noise=0, spec=0.7)
    lathe(
        [(0, 0), (0.026, 0), (0.028, 0.003), (0.032, 0.085), (0.0305, 0.085), (0.03, 0.078), (0, 0.078)],
        milk,
        0.062,
        0.085,
    )
    look(0.09, 1.35, above=0.2)
