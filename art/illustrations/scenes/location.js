export function location(art) {
  const tone = art.tone;
  const round = x => +x.toFixed(1);
  const T = [
    [92, 186],
    [140, 176],
    [188, 186],
    [236, 176],
    [284, 186],
  ];
  const B = [
    [44, 284],
    [116, 270],
    [188, 284],
    [260, 270],
    [332, 284],
  ];
  const m = (u, v) => {
    const i = Math.min(3, Math.max(0, Math.floor(u)));
    const f = u - i;
    const L = (a, b, t) => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t];
    const w = v ** 0.86;
    return L(L(T[i], T[i + 1], f), L(B[i], B[i + 1], f), w);
  };
  const poly = l => `M${l.map(([u, v]) => m(u, v).map(round).join(',')).join('L')}`;
  const line = (f, n = 16) => Array.from({ length: n + 1 }, (_, i) => f(i / n));
  art.scene(
    art.sky(art.second ? 112 : 92, art.second ? 104 : 96, 20),
    art.cloud(222, 78, 58),
    art.cloud(140, 56, 36, 0.7),
    art.hill(
      'M0,168C44,140,84,132,122,150C150,164,170,138,206,132C250,124,290,150,375,138',
      tone.far,
    ),
    art.treeline(
      [
        [70, 168, 14],
        [81, 167, 18],
        [92, 166, 15],
        [276, 160, 16],
        [288, 160, 21],
        [300, 160, 17],
        [312, 160, 14],
      ],
      tone.treeFar,
    ),
    art.hill('M0,176C80,158,150,166,210,170S330,158,375,166', tone.ridge),
    art.hill('M0,214C90,194,260,196,375,214', tone.meadow),
    art.path(
      'M44,284L116,270L188,284L260,270L332,284L318,291L260,278L188,292L116,278L58,291Z',
      tone.shadow,
      ` opacity="${tone.night ? 0.4 : 0.2}"`,
    ),
  );
  const land = i =>
    art.path(
      `${poly([
        [i, 0],
        [i + 1, 0],
        [i + 1, 1],
        [i, 1],
      ])}Z`,
      [tone.paper, tone.paperShade][i % 2],
    );
  const strip = (f, w, n = 28) => {
    const q = line(t => f(t), n);
    return `${poly([...q.map(([u, v]) => [u, v - w]), ...q.reverse().map(([u, v]) => [u, v + w])])}Z`;
  };
  art.add(
    [0, 1, 2, 3].map(land).join(''),
    art.path(
      `${poly([
        [0.12, 0.1],
        [1, 0.08],
        [1.55, 0.2],
        [1.7, 0.42],
        [1, 0.5],
        [0.5, 0.62],
        [0.1, 0.55],
      ])}Z`,
      tone.meadow[0],
      ' opacity=".55"',
    ),
    art.path(
      `${poly([
        [2.5, 0.52],
        [3, 0.46],
        [3.88, 0.5],
        [3.86, 0.92],
        [3, 0.9],
        [2.3, 0.92],
        [2.2, 0.72],
      ])}Z`,
      tone.meadow[0],
      ' opacity=".55"',
    ),
    art.path(
      strip(t => [t * 4, 0.74 - 0.5 * t + 0.12 * Math.sin(t * 7)], 0.055),
      tone.water[1],
      ' opacity=".8"',
    ),
    `<path d="${poly(line(t => [0.5 + t * 1.62, 0.9 - 0.34 * t - 0.1 * Math.sin(t * 6)], 18))}" stroke="${tone.accent}" stroke-width="3.2" stroke-linecap="round" stroke-linejoin="round" stroke-dasharray="1 7"/>`,
  );
  const up = (u, v) => m(u, v);
  const [px, py] = m(2.14, 0.55);
  art.add(
    art.firs([
      [...up(0.42, 0.3), 26],
      [...up(0.8, 0.24), 32],
      [...up(1.15, 0.36), 25],
    ]),
    `<ellipse cx="${round(px)}" cy="${round(py)}" rx="36" ry="12" stroke="${tone.accent}" stroke-width="2" opacity=".35"/><ellipse cx="${round(px)}" cy="${round(py)}" rx="24" ry="8" stroke="${tone.accent}" stroke-width="2.4" opacity=".7"/>`,
    art.firs([[...up(3.55, 0.62), 27]]),
    art.house(up(2.78, 0.84)[0], up(2.78, 0.84)[1], 21),
    art.firs([[...up(3.72, 0.86), 36]]),
    art.pin(px, py, 126),
  );
}
