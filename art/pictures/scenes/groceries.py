from kit.food import board, bottle, bowl, bread, cheese, crust, egg, look, table
from kit.materials import plain


LOOK = dict(stops=0.55, saturation=1.08)


def build():
    table()
    top = board(0.02, 0.1, 0.3, 0.2, 0.08)
    cheese(0.12, 0.1, top, 3.5, 0.12, 0.055)
    bottle(-0.1, 0.25)
    crumb = crust("loaf", "#cf9d5f", "#9c5f2b", "#5b3015", flour=0.75)
    bread(0.09, 0.29, 0, (0.125, 0.074, 0.062), crumb, 0.15, cuts=4)
    bowl(-0.2, 0.1, 0.085)
    shell = plain("shell", "#d9a477", 0.5, noise=0.03, scale=60)
    for x, y, z in ((-0.225, 0.085, 0.02), (-0.172, 0.09, 0.02), (-0.2, 0.13, 0.024), (-0.2, 0.1, 0.045)):
        egg(x, y, z, shell, (1.2, 0.5))
    look(0.07, 1.25, lens=46)
