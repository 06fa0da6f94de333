export function done(art) {
  const tone = art.tone;
  const L = art.second ? 80 : 70;
  const R = art.second ? 296 : 304;
  art.seed = 8;
  art.scene(
    art.sky(288, 80, 24),
    art.cloud(84, 84, 56, 0.9),
    art.hill(
      'M0,160C50,130,96,128,140,146C176,160,214,142,262,132C306,124,340,136,375,142',
      tone.far,
    ),
    art.hill('M0,188C80,166,150,176,220,178S330,164,375,170', tone.ridge),
    art.treeline(
      [
        [262, 174, 15],
        [274, 173, 20],
      ],
      tone.treeFar,
    ),
    art.hill('M0,214C80,196,150,204,220,206S330,196,375,204', tone.meadow),
    art.hill('M0,246C80,232,150,240,220,242S330,236,375,242', tone.ground),
    art.path(
      'M151,254C147,266,168,272,186,282C206,294,212,306,208,330H112C120,300,122,276,112,254Z',
      tone.path,
    ),
    art.house(92, 252, 82),
  );
  art.seed = 5;
  art.add(
    art.ellipse(L, art.second ? 264 : 248, 18, 4, tone.shadow, 0.25),
    art.fir(L, art.second ? 262 : 248, 112),
    art.ellipse(R, art.second ? 262 : 254, 16, 4, tone.shadow, 0.25),
    art.fir(R, art.second ? 260 : 254, 102),
    art.bunting(L, 148, 131, 154, 8, 5),
    art.bunting(131, 154, R, 162, 20, 12),
    art.confetti(8, 4, 50, 30, 286, 104, 288, 80),
    art.circle(288, 80, 38, tone.sun),
    art.circle(288, 80, 31, art.gradient([tone.accent, tone.accentShade], 0, 0, 0.6, 1)),
    art.line('M274,81L284,91L303,70', tone.paper, 7.5),
  );
}
