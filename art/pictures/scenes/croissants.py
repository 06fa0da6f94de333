from kit.food import board, croissant, crust, look, table


LOOK = dict(stops=0.55, saturation=1.08)
RATIO = 1


def build():
    table()
    top = board(0, 0.1, 0.34, 0.22, 0.12)
    baked = crust("baked", "#edbd70", "#cf8433", "#8a4a17")
    croissant(-0.06, 0.085, top, baked, 0.35, 0.074)
    croissant(0.068, 0.14, top, baked, -0.5, 0.074)
    look(0.02, 1.05, above=0.44)
