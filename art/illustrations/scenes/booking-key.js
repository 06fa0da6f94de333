export function bookingKey(art) {
  const tone = art.tone;
  const _round = x => +x.toFixed(1);
  let boards = '';
  for (let x = 40; x < 350; x += 15) boards += `M${x},0V272`;
  const lx = art.second ? 9 : 0;
  const dx = 104 + lx;
  const dw = 92;
  const dt = 84;
  const db = 270;
  art.scene(
    art.rect(0, 0, 375, 320, 0, art.gradient([tone.wood, tone.woodShade], 0, 0, 0.5, 1)),
    `<path d="${boards}" stroke="${tone.woodShade}" stroke-width="1.6" opacity=".5"/>`,
    tone.night ? art.circle(76, 120, 92, art.glow(tone.pane, 0.75)) : '',
    art.path('M0,0H375V58L187,40L0,58Z', art.gradient([tone.roofShade, tone.roof])),
    art.path('M0,58L187,40L375,58V70L187,52L0,70Z', tone.shadow, ' opacity=".2"'),
    art.rect(0, 270, 375, 50, 0, art.gradient([tone.path, tone.woodShade])),
    `<path d="M0,283H375M0,297H375" stroke="${tone.trunk}" stroke-width="1.4" opacity=".3"/>`,
    art.rect(dx - 7, dt - 7, dw + 14, db - dt + 7, 5, tone.paper),
    art.rect(dx, dt, dw, db - dt, 2, art.gradient([tone.roof, tone.roofShade], 0, 0, 0.4, 1)),
    art.rect(
      dx + 14,
      dt + 14,
      30,
      db - dt - 62,
      3,
      art.gradient([tone.pane, tone.paneFoot], 0, 0, 0.3, 1),
    ),
    art.path(
      `M${dx + 14},${dt + 84}L${dx + 44},${dt + 44}V${dt + 62}L${dx + 14},${dt + 102}Z`,
      '#fff',
      ' opacity=".35"',
    ),
    art.ellipse(dx + 46, db + 4, 56, 5, tone.shadow, 0.2),
    art.rect(dx - 4, db + 3, dw + 8, 9, 3, tone.accent, ' opacity=".85"'),
    art.rect(226, 104, 80, 92, 4, tone.paper),
    art.rect(232, 110, 68, 80, 2, art.gradient([tone.pane, tone.paneFoot])),
    art.rect(264, 110, 4, 80, 0, tone.paper),
  );
  // A lamp, a plant and the lock.
  art.add(
    art.place(
      `translate(${art.second ? 12 : 0})`,
      art.rect(74, 112, 5, 12, 0, tone.ink),
      art.path('M68,124H85L88,148H65Z', tone.night ? tone.pane : tone.paper),
      art.rect(66, 121, 21, 5, 2.5, tone.roofShade),
      art.rect(64, 147, 25, 4, 2, tone.roofShade),
    ),
  );
  const [qx, qy] = art.second ? [90, 284] : [86, 266];
  art.add(art.plant(qx, qy));
  art.add(
    art.rect(dx + dw - 27, dt + 84, 15, 38, 7.5, tone.paper),
    art.circle(dx + dw - 19.5, dt + 93, 3.2, art.second ? tone.accent : tone.festive),
    art.rect(dx + dw - 36, dt + 105, 22, 6, 3, tone.paperShade),
  );
  // The waves between the phone and the lock.
  art.add(
    `<g stroke="#fff" stroke-width="4.5" stroke-linecap="round">${[
      [12, 1],
      [22, 0.75],
      [32, 0.5],
    ]
      .map(
        ([R, o]) =>
          `<path d="M${dx + dw + 4 + R * 0.62},${dt + 97 - R * 0.78}A${R},${R},0,0,1,${dx + dw + 4 + R * 0.62},${dt + 97 + R * 0.78}" opacity="${o}"/>`,
      )
      .join('')}</g>`,
  );
  const gr = art.second
    ? art.gradient([tone.accent, tone.festive])
    : art.gradient(['#B0D411', '#30B494'], 0, 0, 1, 1);
  art.add(
    art.place(
      `translate(${art.second ? 256 : 246} 118) rotate(7 46 88)`,
      art.rect(6, 8, 98, 186, 19, tone.shadow, ' opacity=".22"'),
      art.rect(0, 0, 98, 186, 19, tone.ink),
      art.rect(
        1.2,
        1.2,
        95.6,
        183.6,
        18,
        'none',
        ` stroke="#fff" stroke-opacity=".25" stroke-width="1.4"`,
      ),
      art.rect(6, 6, 86, 174, 14, art.gradient([tone.paper, tone.paperShade])),
      art.rect(36, 11, 26, 6, 3, tone.ink),
      art.circle(49, 76, 30, tone.paper),
      `<circle cx="49" cy="76" r="28" stroke="${gr}" stroke-width="5.5"/>`,
      `<g stroke="${art.second ? tone.ink : '#3F9A3C'}" stroke-width="4.6" stroke-linecap="round" stroke-linejoin="round"><circle cx="42" cy="83" r="7"/><path d="M47,78L61,64M56,69L61,74"/></g>`,
      art.rect(22, 122, 54, 6, 3, tone.ink),
      art.rect(30, 134, 38, 5, 2.5, tone.ink, ' opacity=".3"'),
      art.rect(16, 152, 66, 17, 8.5, gr),
      `<path d="M43,160.5L47,164.5L55,156.5" stroke="#fff" stroke-width="2.800" stroke-linecap="round" stroke-linejoin="round"/>`,
    ),
  );
}
