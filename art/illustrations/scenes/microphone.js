export function microphone(art) {
  const tone = art.tone;
  const m = art.second ? 244 : 252;
  const k = art.second ? 134 : 126;
  const air = tone.night ? tone.glint : tone.water[1];
  art.seed = 4;
  art.scene(
    art.sky(art.second ? 118 : 106, 84, 19),
    art.cloud(156, 62, 46, 0.9),
    art.hill(
      'M0,156C50,126,96,124,140,144C176,160,214,138,262,128C306,120,340,136,375,140',
      tone.far,
    ),
    art.hill('M0,184C80,164,150,174,220,178S330,164,375,168', tone.ridge),
    art.treeline(
      [
        [166, 174, 14],
        [178, 175, 19],
        [190, 176, 14],
      ],
      tone.treeFar,
    ),
    art.hill('M0,212C80,196,150,206,220,210S330,198,375,202', tone.meadow),
    art.firs([
      [184, 222, 40],
      [art.second ? 293 : 314, 220, art.second ? 42 : 50],
    ]),
    art.rect(0, 232, 375, 90, 0, art.gradient([tone.woodShade, tone.wood])),
    `<path d="M0,242H375M0,256H375M0,275H375" stroke="${tone.trunk}" stroke-width="1.500" opacity=".35"/>`,
    art.circle(k + 8, 166, 74, art.glow(tone.night ? tone.pane : tone.halo, 0.9)),
  );
  // A candle.
  art.add(
    art.ellipse(k + 4, 263, 36, 6, tone.shadow, 0.3),
    `<ellipse cx="${k - 33}" cy="253" rx="9" ry="6" stroke="${tone.roof}" stroke-width="4"/>`,
    art.ellipse(k, 257, 30, 7, tone.roofShade),
    art.ellipse(k, 254, 30, 7, tone.roof),
    art.path(`M${k - 12},192Q${k},186,${k + 12},192V254Q${k},260,${k - 12},254Z`, tone.paper),
    art.path(
      `M${k + 3},189Q${k + 8},190,${k + 12},192V254Q${k + 8},256,${k + 3},257Z`,
      tone.paperShade,
    ),
    art.path(
      `M${k - 12},192Q${k},186,${k + 12},192V198C${k + 9},204,${k + 7},198,${k + 4},198C${k},198,${k + 1},212,${k - 3},212S${k - 5},199,${k - 12},200Z`,
      tone.pane,
      ' opacity=".8"',
    ),
    art.line(`M${k},190Q${k},182,${k + 5},179`, tone.ink, 2.6),
    art.path(
      `M${k - 2},182C${k - 12},164,${k + 4},148,${k + 44},142C${k + 34},150,${k + 34},160,${k + 26},171C${k + 18},184,${k + 4},190,${k - 2},182Z`,
      art.gradient([tone.accent, tone.accentShade]),
    ),
    art.path(
      `M${k + 3},180C${k},170,${k + 8},161,${k + 23},157C${k + 18},166,${k + 16},179,${k + 3},180Z`,
      tone.sun,
    ),
    art.line(
      `M26,168H${k - 28}A9,9,0,1,0,${k - 37},159M40,182H${k - 20}M30,154H${k - 54}`,
      air,
      4.2,
    ),
    // The microphone.
    art.ellipse(m + 5, 265, 46, 7, tone.shadow, 0.3),
    art.ellipse(m, 259, 42, 10, tone.roofShade),
    art.ellipse(m, 254, 42, 10, tone.roof),
    art.rect(m - 4.5, 194, 9, 60, 0, art.metal),
    `<path d="M${m - 44},126V148A44,44,0,0,0,${m + 44},148V126" stroke="${art.metal}" stroke-width="7.500" stroke-linecap="round"/>`,
    art.clip(
      `M${m - 33},96A33,33,0,0,1,${m + 33},96V146A33,33,0,0,1,${m - 33},146Z`,
      art.rect(m - 33, 60, 66, 122, 0, art.gradient([tone.accent, tone.accentShade], 0, 0, 1, 0.3)),
      art.line(
        [78, 90, 102, 114].map(v => `M${m - 40},${v}H${m + 40}`).join(''),
        tone.shadow,
        4.5,
        ' opacity=".3"',
      ),
      art.rect(m - 33, 126, 66, 11, 0, tone.paper),
      art.rect(m + 10, 60, 30, 122, 0, tone.shadow, ' opacity=".14"'),
      art.ellipse(m - 21, 98, 4, 20, '#fff', 0.45),
    ),
    art.circle(m, 156, 4, tone.paper),
  );
}
