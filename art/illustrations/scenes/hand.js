export function hand(art) {
  const tone = art.tone;
  art.seed = 8;
  art.scene(
    art.sky(art.second ? 262 : 276, 84, 20),
    art.cloud(92, 72, 52),
    art.hill(
      'M0,178C40,150,76,138,112,152C150,168,190,146,232,138C276,130,320,152,375,140',
      tone.far,
    ),
    art.hill('M0,196C70,176,140,184,200,186S320,168,375,178', tone.ridge),
    art.treeline(
      [
        [56, 186, 14],
        [67, 184, 18],
        [78, 182, 14],
        [290, 177, 18],
        [303, 176, 14],
      ],
      tone.treeFar,
    ),
    art.hill('M0,216C80,198,150,204,210,206S320,196,375,208', tone.meadow),
    art.firs(
      art.second
        ? [
            [80, 222, 44],
            [299, 222, 34],
          ]
        : [
            [66, 222, 44],
            [316, 221, 46],
          ],
    ),
    art.hill('M0,260C90,244,260,246,375,260', tone.ground),
    art.ellipse(187, 287, 82, 7, tone.shadow, 0.25),
  );
  // A picnic table.
  const leg = x =>
    art.rect(x, 262, 11, 25, 0, tone.woodShade) +
    art.rect(x + 5, 262, 6, 25, 0, tone.shadow, ' opacity=".25"');
  art.add(
    leg(132),
    leg(232),
    art.path('M112,272H263L271,279H104Z', tone.wood),
    art.rect(104, 279, 167, 5, 0, tone.woodShade),
    art.path('M84,226H291L319,256H56Z', art.gradient([tone.woodShade, tone.wood])),
    `<path d="M78,233H297M71,240H304M64,248H311" stroke="${tone.trunk}" stroke-width="1.3" opacity=".35"/>`,
    art.rect(56, 256, 263, 8, 0, tone.woodShade),
    art.rect(56, 261, 263, 3, 0, tone.shadow, ' opacity=".2"'),
  );
  art.add(
    art.standing(
      187,
      251,
      86,
      163,
      art.clip(
        'M6,18A12,12,0,0,1,18,6H68A12,12,0,0,1,80,18V86H6Z',
        art.rect(6, 6, 74, 80, 0, art.gradient(tone.sky)),
        art.hill('M0,60C20,42,44,46,90,56', tone.ridge, 0),
        art.hill('M0,72C30,62,60,66,90,70', tone.meadow, 0),
        art.house(28, 76, 15),
      ),
      art.rect(16, 97, 42, 6, 3, tone.ink),
      art.rect(16, 108, 54, 5, 2.5, tone.ink, ' opacity=".25"'),
      art.rect(16, 126, 54, 15, 7.5, art.buttonFill()),
    ),
  );
  // Three cards that come out of the phone's screen.
  art.add(
    art.card(
      80,
      98,
      80,
      60,
      art.rect(4, 4, 72, 52, 7, art.gradient(tone.water)),
      art.circle(30, 25, 12, tone.sun),
      `<path d="M26,45A8,8,0,0,1,27,29A12,12,0,0,1,49,27A9,9,0,0,1,54,45Z" fill="${tone.paper}"/>`,
    ),
    art.card(
      216,
      120,
      86,
      66,
      art.clip(
        'M11,4H75A7,7,0,0,1,82,11V55A7,7,0,0,1,75,62H11A7,7,0,0,1,4,55V11A7,7,0,0,1,11,4Z',
        art.rect(4, 4, 78, 58, 0, tone.meadow[0]),
        art.line('M0,48C24,52,30,26,52,28S70,12,90,14', tone.water[tone.night ? 0 : 1], 9),
        art.line('M20,0C24,20,44,40,40,66', tone.path, 4),
      ),
      art.pin(56, 49, 37),
    ),
    art.card(
      92,
      174,
      60,
      60,
      `<circle cx="30" cy="30" r="20.500" stroke="${tone.ink}" stroke-width="4.500" fill="${tone.paperShade}"/>`,
      art.line('M30,30L38,35', tone.ink, 4),
      art.line('M30,30V18', tone.accent, 4),
    ),
    art.ellipse(280, 248, 16, 3, tone.shadow, 0.3),
    `<path d="M288,226H293A5,5,0,0,1,298,231V234A5,5,0,0,1,293,239H288" stroke="${tone.accentShade}" stroke-width="3.500"/>`,
    art.path(
      'M264,221H289V243A5,5,0,0,1,284,248H269A5,5,0,0,1,264,243Z',
      art.gradient([tone.accent, tone.accentShade], 0, 0, 1, 0.3),
    ),
    art.ellipse(276.5, 221, 12.5, 3, tone.trunk),
  );
}
