export function experience(art) {
  const tone = art.tone;
  const _round = x => +x.toFixed(1);
  const hedge = (x, k) => {
    const q = l => l.map(([u, v]) => `${x + k * u},${v}`).join(' ');
    const d = (e, f) =>
      `M${q([[-6, 258]])}V${212 + f}C${q([
        [2 + e, 192 + f],
        [24 + e, 190 + f],
        [32 + e, 202 + f],
      ])}C${q([
        [40 + e, 190 + f],
        [62 + e, 190 + f],
        [70 + e, 203 + f],
      ])}C${q([
        [78 + e, 198 + f],
        [92 + e, 202 + f],
        [92 + e, 214 + f],
      ])}V258Z`;
    return (
      art.path(d(0, 0), tone.treeShade) +
      art.path(d(-5, 6), tone.tree, k > 0 ? '' : ' opacity=".6"') +
      (art.second
        ? [
            [77, 214],
            [78, 236],
          ]
        : [
            [66, 216],
            [76, 230],
            [64, 240],
            [78, 250],
          ]
      )
        .map(([u, v], i) =>
          art.circle(x + k * u, v, i % 2 ? 2.6 : 3.4, i % 2 ? tone.paper : tone.accent),
        )
        .join('')
    );
  };
  art.seed = 12;
  art.scene(
    art.sky(art.second ? 216 : 222, 74, 20),
    art.cloud(120, 66, 50, 0.9),
    art.hill(
      'M0,150C50,120,96,118,140,136C176,150,214,132,262,122C306,114,340,126,375,132',
      tone.far,
    ),
    art.hill('M0,176C80,154,150,164,220,166S330,152,375,158', tone.ridge),
    art.treeline(
      [
        [126, 162, 14],
        [138, 162, 18],
        [246, 164, 15],
        [258, 163, 19],
      ],
      tone.treeFar,
    ),
    art.hill('M0,196C80,182,140,186,190,186S320,182,375,194', tone.meadow),
    art.firs([
      [136, 196, 44],
      [226, 196, 46],
    ]),
    art.house(153, 205, 28),
    art.path(
      'M166,208C166,220,182,228,176,240C164,258,142,274,124,330H258C246,284,212,256,200,240C192,228,190,216,183,208Z',
      tone.path,
    ),
    art.lamp(96, 122, 60),
    art.lamp(279, 122, 60),
  );
  art.add(
    art.second
      ? ''
      : art.firs([
          [52, 214, 84],
          [323, 214, 92],
        ]),
    art.inside(
      art.ellipse(40, 259, 50, 4, tone.shadow, 0.2),
      art.ellipse(335, 259, 50, 4, tone.shadow, 0.2),
      hedge(4, 1),
      hedge(371, -1),
    ),
    art.second
      ? art.ellipse(66, 296, 17, 4, tone.shadow, 0.3) +
          art.ellipse(309, 296, 17, 4, tone.shadow, 0.3) +
          art.firs([
            [66, 296, 88],
            [309, 296, 96],
          ])
      : '',
  );
  // The two halves of the gate open away from the viewer.
  const leaf = (x0, x1) => {
    const T = t => 182 + 8 * t;
    const B = t => 256 - 16 * t;
    const X = t => x0 + (x1 - x0) * t;
    const bar = f => {
      const y = t => T(t) + (B(t) - T(t)) * f;
      return art.path(
        `M${x0},${y(0)}L${X(0.96)},${y(1)}V${y(1) + 5}L${x0},${y(0) + 7}Z`,
        tone.paperShade,
      );
    };
    let s = bar(0.24) + bar(0.74);
    for (let i = 0; i < 4; i++) {
      const t = i / 4 + 0.03;
      const u = t + 0.19;
      const m = (t + u) / 2;
      const d = -14 * m * m;
      s += art.path(
        `M${X(t)},${B(t)}V${T(t) + d}L${X(m)},${T(m) + d - 5}L${X(u)},${T(u) + d}V${B(u)}Z`,
        x1 > x0 ? tone.paper : tone.paperShade,
      );
    }
    return s;
  };
  const post = x =>
    art.ellipse(x, 264, 18, 4, tone.shadow, 0.25) +
    art.rect(x - 9, 150, 18, 114, 1, tone.paper) +
    art.rect(x, 150, 9, 114, 0, tone.paperShade) +
    art.rect(x - 12, 144, 24, 8, 2, tone.paper) +
    art.rect(x, 144, 12, 8, 2, tone.paperShade) +
    art.lantern(x, 144, 46);
  art.add(
    leaf(105, 150),
    leaf(270, 225),
    post(96),
    post(279),
    art.rect(218, 190, 38, 5.5, 2.7, tone.woodShade),
    `<path d="M225,206V196A11,11,0,0,1,247,196V206" stroke="${tone.ink}" stroke-width="4.800"/>`,
    art.heart(236, 219, 25, art.gradient([tone.accent, tone.accentShade], 0, 0, 1, 0.6)),
    art.ellipse(225, 208, 3.5, 5.5, '#fff', 0.4),
    art.circle(236, 216, 4, tone.ink),
    art.path('M234,216H238L239.500,227H232.500Z', tone.ink),
  );
}
