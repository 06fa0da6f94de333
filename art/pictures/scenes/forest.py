from kit.clearing import clearing

LOOK = dict(haze=(40, 300, "#e6e6da", 0.3), stops=-0.2, saturation=0.95)


def build():
    clearing(kind=0, dusk=False)
