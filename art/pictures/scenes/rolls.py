from kit.food import bread, cloth, crust, look, table


LOOK = dict(stops=0.55, saturation=1.08)
RATIO = 1


def build():
    table()
    cloth(0.0, 0.11, 0.3, 0.24, "#8fa38c", 0.2)
    white = crust("white", "#f0d49c", "#dfa251", "#a8622a")
    brown = crust("brown", "#d9b27a", "#b4763a", "#7a4620", flour=0.5)
    for x, y, z, m, turn in (
        (-0.062, 0.07, 0, white, 0.3),
        (0.05, 0.055, 0, brown, -0.5),
        (-0.012, 0.155, 0, brown, 1.1),
        (0.085, 0.15, 0, white, 0.1),
        (-0.1, 0.165, 0, white, 2.0),
        (0.0, 0.095, 0.042, white, -0.9),
    ):
        bread(x, y, z, (0.054, 0.045, 0.036), m, turn)
    look(0.035)
