from kit.clearing import clearing

LOOK = dict(stops=0.3)


def build():
    clearing(kind=1, dusk=True)
