export function enjoy(art) {
  const tone = art.tone;
  const L = art.second ? 90 : 86;
  const R = art.second ? 285 : 293;
  const ly = art.second ? 297 : 264;
  const ry = art.second ? 297 : 261;
  art.seed = 8;
  art.scene(
    art.sky(208, 92, 23),
    art.cloud(120, 76, 46, 0.9),
    art.hill(
      'M0,150C50,116,96,114,140,136C176,154,214,132,262,120C306,110,340,126,375,132',
      tone.far,
    ),
    art.hill('M0,168C80,150,150,160,220,164S330,148,375,152', tone.ridge),
    art.treeline(
      [
        [128, 160, 13],
        [139, 161, 18],
        [151, 162, 13],
        [240, 163, 14],
        [251, 162, 18],
        [263, 160, 14],
      ],
      tone.treeFar,
    ),
    art.path('M0,172C80,168,260,168,375,172V270H0Z', art.gradient(tone.water)),
    [
      [186, 178, 50],
      [200, 185, 34],
      [178, 192, 46],
    ]
      .map(([x, y, w]) => art.rect(x, y, w, 2.4, 1.2, tone.glint, ' opacity=".55"'))
      .join(''),
    art.hill('M0,228C70,214,130,224,190,230S310,224,375,214', tone.meadow),
    art.hill('M0,256C80,238,150,250,210,256S320,250,375,240', tone.ground),
    art.ellipse(187, 258, 70, 6, tone.shadow, 0.22),
  );
  const h = 166;
  const body = `M112,180C140,248,240,248,266,180C240,220,140,220,112,180Z`;
  art.add(
    art.ellipse(L, ly, 17, 4, tone.shadow, 0.3),
    art.ellipse(R, ry, 17, 4, tone.shadow, 0.3),
    art.pine(L, ly, art.second ? 256 : 236, ly - 148),
    art.pine(R, ry, art.second ? 240 : 220, ry - 150),
    art.line(`M${L - 6},${h}H${L + 6}M${R - 6},${h}H${R + 6}`, tone.paper, 4),
    art.line(`M${L + 6},${h}L113,181M${R - 6},${h}L265,181`, tone.paper, 2.6),
    art.path('M112,180C144,206,236,206,266,180C240,222,140,222,112,180Z', tone.accentShade),
    art.path(
      'M112,180C144,206,236,206,266,180C240,222,140,222,112,180Z',
      tone.shadow,
      ' opacity=".2"',
    ),
    art.place(
      'rotate(24 140 196)',
      art.rect(122, 184, 40, 20, 9, tone.paper),
      art.rect(122, 194, 40, 10, 5, tone.paperShade),
    ),
    art.path(body, art.gradient([tone.accent, tone.accentShade], 0, 0, 1, 0.3)),
    art.clip(
      body,
      `<path d="M112,184C140,230,240,230,266,184M112,186C140,240,240,240,266,186" stroke="${tone.paper}" stroke-width="3" opacity=".85"/>`,
    ),
  );
  // A tree stump with an open book and a glass.
  art.add(
    art.stump(194, 266, 45, 22),
    art.path(
      'M158,266L164,257Q176,253,184,258Q192,253,206,257L210,266Q196,262,184,267Q172,262,158,266Z',
      tone.paper,
    ),
    art.path('M184,258Q192,253,206,257L210,266Q196,262,184,267Z', tone.paperShade),
    art.line('M158,267Q172,263,184,268Q196,263,210,267', tone.ink, 2),
    art.path('M214,240H232L230,267Q223,270,216,267Z', tone.paper, ' opacity=".6"'),
    art.path('M214.600,248H231.400L230,266Q223,269,216,266Z', tone.sun),
    art.line('M224,262L230,230', tone.accent, 2.4),
    art.circle(215, 243, 6, tone.festive),
    art.circle(215, 243, 3.5, tone.paper),
  );
}
