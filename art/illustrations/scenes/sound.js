export function sound(art) {
  const tone = art.tone;
  const o = art.second;
  const x = o ? 124 : 144;
  const b = o ? 252 : 264;
  const t = o ? 292 : 308;
  const y = o ? 268 : 250;
  art.seed = 5;
  art.scene(
    art.sky(o ? 204 : 212, o ? 62 : 58, 18),
    art.cloud(o ? 96 : 84, 84, 44, 0.9),
    art.hill(
      'M0,176C50,146,96,144,140,164C176,180,214,158,262,148C306,140,340,156,375,160',
      tone.far,
    ),
    art.hill('M0,206C80,186,150,196,220,200S330,186,375,190', tone.ridge),
    art.treeline(
      [
        [196, 198, 14],
        [208, 198, 19],
        [220, 198, 14],
      ],
      tone.treeFar,
    ),
    art.hill('M0,236C80,220,150,230,220,234S330,222,375,226', tone.meadow),
    art.firs([...(o ? [] : [[64, 238, 48]]), [222, 244, 44], [242, 246, 32]]),
    art.hill('M0,262C80,246,150,258,220,260S330,250,375,254', tone.ground),
    // A tree trunk with a branch.
    art.path(
      `M${t - 12},330C${t - 2},260,${t - 4},200,${t},120C${t + 2},80,${t - 4},40,${t - 8},0H375V330Z`,
      tone.trunk,
    ),
    art.path(
      `M${t + 20},330C${t + 26},240,${t + 18},120,${t + 26},0H375V330Z`,
      tone.shadow,
      ' opacity=".25"',
    ),
  );
  art.add(
    art.path(
      `M${t + 2},156C${t - 28},168,${t - 62},166,${t - 90},159C${t - 62},172,${t - 32},182,${t + 1},182Z`,
      tone.trunk,
    ),
    [
      [-64, 169, 1],
      [-20, 179, 1],
    ]
      .map(([u, v, k]) =>
        art.path(
          `M${t + u},${v}C${t + u - 4},${v + k * 8},${t + u - 14},${v + k * 12},${t + u - 20},${v + k * 9}C${t + u - 18},${v + k * 2},${t + u - 8},${v - k * 2},${t + u},${v}Z`,
          k > 0 ? tone.treeShade : tone.tree,
        ),
      )
      .join(''),
    art.bird(b, 165, 1.05),
    art.stump(x, y, o ? 46 : 42, 24),
    art.standing(
      x,
      y + 3,
      78,
      o ? 140 : 136,
      art.rect(14, 24, 50, 50, 8, art.gradient([tone.accent, tone.accentShade], 0, 0, 1, 1)),
      art.line('M33,58V38L49,34V54', tone.paper, 3.5),
      art.ellipse(29.5, 58, 5, 4, tone.paper),
      art.ellipse(45.5, 54, 5, 4, tone.paper),
      art.rect(14, 84, 50, 4, 2, tone.ink, ' opacity=".25"'),
      art.rect(14, 84, 30, 4, 2, tone.ink),
      art.circle(39, 108, 13, art.buttonFill()),
      art.path('M35,101L46,108L35,115Z', tone.paper),
    ),
    [
      [10, 1],
      [20, 0.75],
      [30, 0.5],
    ]
      .map(([R, e]) =>
        art.line(
          `M${x + 43 + R * 0.5},${123 - R * 0.8}A${R},${R},0,0,1,${x + 43 + R * 0.5},${123 + R * 0.8}`,
          tone.accent,
          4.5,
          ` opacity="${e}"`,
        ),
      )
      .join(''),
  );
}
