from kit.food import board, bread, cloth, crust, look, table


LOOK = dict(stops=0.55, saturation=1.05)
RATIO = 1


def build():
    table()
    cloth(0.13, 0.2, 0.2, 0.24, "#d9d2c2", -0.3)
    top = board(0, 0.1, 0.36, 0.22, 0.15)
    crumb = crust("loaf", "#cf9d5f", "#9c5f2b", "#5b3015", flour=0.75)
    bread(0, 0.1, top, (0.125, 0.074, 0.062), crumb, 0.35, cuts=4)
    look(0.04, 1.15)
