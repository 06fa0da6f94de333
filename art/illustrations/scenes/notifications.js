export function notifications(art) {
  const tone = art.tone;
  const x = art.second ? 157 : 154;
  const c = art.second ? 216 : 229;
  art.scene(
    art.sky(art.second ? 86 : 78, art.second ? 126 : 124, art.second ? 15 : 18),
    art.hill(
      'M0,196C50,166,96,164,140,184C176,200,214,178,262,168C306,160,340,176,375,180',
      tone.far,
    ),
    art.hill('M0,216C80,196,150,206,220,210S330,196,375,200', tone.ridge),
    art.hill('M0,238C80,222,150,232,220,236S330,226,375,230', tone.meadow),
    art.firs([
      [92, 254, 38],
      [110, 260, 46],
    ]),
    art.hill('M0,266C80,250,150,262,220,264S330,254,375,258', tone.ground),
    art.house(210, 273, 25),
    // The edge of a roof with boards, a beam and a gutter.
    art.rect(0, 60, 375, 20, 0, art.gradient([tone.woodShade, tone.wood])),
    art.rect(0, 76, 375, 5, 0, tone.woodShade),
    art.rect(0, 81, 375, 5, 0, tone.shadow, ' opacity=".1"'),
    art.path('M0,0H375V60H0Z', art.gradient([tone.roofShade, tone.roof])),
    `<path d="M0,34H375M0,46H375" stroke="${tone.roofShade}" stroke-width="1.500" opacity=".7"/>`,
    art.rect(0, 56, 375, 7, 0, tone.roofShade),
  );
  art.add(
    art.path(`M${x - 9},80H${x + 9}L${x + 5},88H${x - 5}Z`, art.metal),
    art.place(
      `rotate(13 ${x} 90)`,
      `<circle cx="${x}" cy="95" r="7" stroke="${art.metal}" stroke-width="4"/>`,
      art.place(`translate(${x} 101) scale(.95)`, art.bell()),
    ),
    art.line(
      `M${x - 82},150Q${x - 88},161,${x - 84},172M${x - 92},146Q${x - 100},162,${x - 94},178M${x + 42},196Q${x + 42},207,${x + 33},214M${x + 52},198Q${x + 52},214,${x + 39},223`,
      tone.accent,
      3.4,
    ),
    art.card(
      c,
      116,
      art.second ? 112 : 118,
      50,
      art.circle(25, 25, 15, art.buttonFill()),
      art.path('M16,25L25,17L34,25H31V33H19V25Z', tone.paper),
      art.rect(48, 15, 44, 6, 3, tone.ink),
      art.rect(48, 28, 54, 5, 2.5, tone.ink, ' opacity=".3"'),
      art.circle(art.second ? 109 : 115, 4, 7, tone.accent),
    ),
    art.card(
      c + 8,
      176,
      art.second ? 104 : 106,
      50,
      art.circle(25, 25, 15, tone.roof),
      art.heart(25, 25, 9, tone.paper),
      art.rect(48, 15, 36, 6, 3, tone.ink),
      art.rect(48, 28, 44, 5, 2.5, tone.ink, ' opacity=".3"'),
    ),
  );
}
