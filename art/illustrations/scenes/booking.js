export function booking(art) {
  const tone = art.tone;
  art.scene(
    art.sky(art.second ? 112 : 90, 88, 19),
    art.cloud(190, 60, 50, 0.9),
    art.hill('M0,170C60,140,120,150,200,160S320,130,375,140', tone.far),
    art.hill('M0,196C90,180,240,186,375,170', tone.ridge),
    art.hill('M0,216C90,206,260,210,375,204', tone.meadow),
    art.firs([
      [52, 228, 76],
      [76, 231, 54],
      ...(art.second
        ? [[301, 231, 112]]
        : [
            [322, 228, 92],
            [298, 231, 128],
          ]),
    ]),
    art.front(152, 232, 62),
    art.deck(232, 320, 187, 170, 34),
    tone.night
      ? art.path(
          'M112,233H192L212,300H76Z',
          art.gradient([
            [tone.pane, 0.5],
            [tone.pane, 0],
          ]),
        )
      : art.path('M78,232H222L232,239H76Z', tone.shadow, ' opacity=".16"'),
  );
  // A suitcase with a hat on its corner and a card beside it.
  const x = 204;
  const y = 146;
  const w = 88;
  const h = 116;
  art.add(
    art.plant(art.second ? 88 : 92, art.second ? 278 : 264),
    art.ellipse(250, 268, 54, 5, tone.shadow, 0.3),
    art.line(`M${x + 24},${y}V98H${x + w - 18}V${y}`, art.metal, 4.5),
    art.rect(x + 18, 92, w - 30, 9, 4.5, art.metal),
    art.rect(x + 10, y + h - 3, 13, 9, 3, tone.ink),
    art.rect(x + w - 23, y + h - 3, 13, 9, 3, tone.ink),
    art.rect(x, y, w, h, 13, art.gradient([tone.accent, tone.accentShade], 0, 0, 1, 0.5)),
    `<path d="M${x + 18},${y + 8}V${y + h - 8}M${x + 35},${y + 8}V${y + h - 8}M${x + 53},${y + 8}V${y + h - 8}M${x + 70},${y + 8}V${y + h - 8}" stroke="${tone.shadow}" stroke-width="3" stroke-linecap="round" opacity=".16"/>`,
    art.path(
      `M${x + w - 17},${y}H${x + w - 13}A13,13,0,0,1,${x + w},${y + 13}V${y + h - 13}A13,13,0,0,1,${x + w - 13},${y + h}H${x + w - 17}Z`,
      tone.shadow,
      ' opacity=".14"',
    ),
    art.line(`M${x + w - 13},100V114`, tone.trunk, 1.6),
    art.place(
      `translate(${x + w - 19} 110)`,
      art.rect(0, 0, 13, 20, 3, tone.paper),
      art.rect(3, 9, 7, 2.4, 1.2, tone.ink, ' opacity=".4"'),
      art.circle(6.5, 4.5, 1.5, tone.ink),
    ),
    art.place(
      `rotate(-14 ${x + 26} ${y})`,
      art.ellipse(x + 28, y + 6, 36, 8, tone.shadow, 0.2),
      art.hat(x + 26, y - 2, 80),
    ),
    art.place(
      'translate(148 184) rotate(9 30 80)',
      art.card(
        0,
        0,
        60,
        80,
        art.rect(5, 5, 50, 32, 6, art.gradient(tone.water)),
        art.path('M5,28C20,20,40,24,55,20V37H5Z', tone.meadow[0]),
        art.rect(9, 44, 34, 5, 2.5, tone.ink),
        art.rect(9, 53, 42, 4, 2, tone.ink, ' opacity=".3"'),
        art.rect(9, 63, 42, 10, 5, art.buttonFill()),
      ),
    ),
  );
}
