from kit.food import board, cheese, look, table


LOOK = dict(stops=0.55, saturation=1.08)
RATIO = 1


def build():
    table()
    top = board(0, 0.1, 0.34, 0.22, -0.1)
    cheese(0.085, 0.13, top, 3.5, 0.16, 0.066)
    look(0.04)
