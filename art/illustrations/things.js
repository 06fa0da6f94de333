/*
 * Builds pictures as SVG text: a method takes a position and a size, joins shapes made with the
 * drawing helpers that Picture inherits, and returns the result without adding it to an image. The
 * caller places that text, for example by passing it to add. Colours come from this.tone, and
 * this.second and tone.night switch some of them. Later shapes cover earlier ones, so the order in
 * which the strings are joined decides what is in front.
 */
import { outline, round } from './canvas.js';
import { Landscape } from './landscape.js';

/** Draws houses and objects. */
export class Picture extends Landscape {
  /**
   * Draws a map pin with a small house on it. The tip is at x,y and the top lies h higher, because
   * the head is a half circle with radius R around cy. With h = 100, R is 36 and cy is y - 64, so
   * the head ends at y - 100.
   */
  pin(x, y, h) {
    const tone = this.tone;
    const R = h * 0.36;
    const cy = y - h + R;
    // The outline is used twice below, to fill the pin and to clip its shading, so both keep the
    // same edge.
    const d = `M${x},${y}C${x - h * 0.1},${y - h * 0.24},${x - R},${cy + R * 0.75},${x - R},${cy}A${R},${R},0,0,1,${x + R},${cy}C${x + R},${cy + R * 0.75},${x + h * 0.1},${y - h * 0.24},${x},${y}Z`;
    return (
      this.ellipse(x, y, h * 0.2, h * 0.055, tone.shadow, 0.3) +
      this.path(d, this.gradient([tone.accent, tone.accentShade], 0, 0, 0.6, 1)) +
      this.clip(
        d,
        this.path(
          `M${x + R * 0.45},${cy - R * 1.2}C${x + R * 0.95},${cy},${x + R * 0.6},${cy + R},${x},${y}H${x + R * 1.4}V${cy - R * 1.2}Z`,
          tone.accentShade,
          ' opacity=".55"',
        ),
        this.ellipse(x - R * 0.6, cy - R * 0.42, R * 0.13, R * 0.34, '#fff', 0.45),
      ) +
      this.circle(x, cy, R * 0.62, tone.paper) +
      this.path(
        `M${x - R * 0.36},${cy - R * 0.02}L${x},${cy - R * 0.36}L${x + R * 0.36},${cy - R * 0.02}H${x + R * 0.25}V${cy + R * 0.3}H${x - R * 0.25}V${cy - R * 0.02}Z`,
        tone.roof,
      ) +
      this.rect(x - R * 0.08, cy + R * 0.06, R * 0.16, R * 0.24, 0, tone.pane)
    );
  }

  // Draws a house from an angle. x and y are its lower left corner, and u is the scale.
  house(x, y, u) {
    const tone = this.tone;
    // Corners are pairs in units of u, measured from x,y with the second number pointing up. The
    // whole house therefore grows with u alone.
    const face = (corners, fill) => this.path(outline(corners, x, y, u), fill);
    // The boards end near the slope of the gable, and the roof edge that is drawn later covers
    // their ends. At 0.8 a board is 0.62 + 0.2 * 0.9 = 0.8 units high, while the roof edge covers
    // about 0.69 to 0.83 there.
    const boards = [0.16, 0.32, 0.48, 0.64, 0.8]
      .map(at => `M${x + at * u},${y}V${y - (0.62 + Math.min(at, 1 - at) * 0.9) * u}`)
      .join('');
    // The order matters: glow and shadow, side wall, front wall, boards, glass, chimney, roof. The
    // roof has to follow the chimney to hide its foot, and the glass has to follow its dark frame.
    return (
      (tone.night
        ? this.ellipse(x + u * 0.9, y + u * 0.02, u * 1.5, u * 0.5, this.glow(tone.pane, 0.35))
        : '') +
      this.ellipse(x + u * 1.05, y + u * 0.01, u * 1.28, u * 0.07, tone.shadow, 0.22) +
      face('0.96,0 2,0.08 2,0.68 0.96,0.62', tone.woodShade) +
      face('0,0 0.96,0 0.96,0.62 0.48,1.1 0,0.62', tone.wood) +
      `<path d="${boards}" stroke="${tone.woodShade}" stroke-width="${round(u * 0.012)}" opacity=".55"/>` +
      face('0.2,0 0.76,0 0.76,0.62 0.48,0.88 0.2,0.62', tone.roofShade) +
      face(
        '0.235,0.03 0.463,0.03 0.463,0.82 0.235,0.6',
        this.gradient([tone.pane, tone.paneFoot]),
      ) +
      face(
        '0.497,0.03 0.725,0.03 0.725,0.6 0.497,0.82',
        this.gradient([tone.pane, tone.paneFoot]),
      ) +
      face('1.14,0.26 1.42,0.28 1.42,0.52 1.14,0.5', tone.pane) +
      face('1.56,0.29 1.84,0.31 1.84,0.55 1.56,0.53', tone.pane) +
      face('1.5,1.02 1.64,1.03 1.64,1.34 1.5,1.33', tone.roofShade) +
      face(
        '0.48,1.2 1.58,1.22 2.1,0.66 1.02,0.58',
        this.gradient([tone.roof, tone.roofShade], 0, 0, 1, 0.6),
      ) +
      face('0.48,1.2 1.02,0.58 0.98,0.5 0.48,1.03 -0.02,0.5 -0.06,0.58', tone.roofShade) +
      face('-0.12,-0.06 1.02,-0.06 1.02,0.0 -0.12,0.0', tone.woodShade)
    );
  }

  /**
   * Draws a hot-air balloon. x and y are the middle of the envelope, not of the whole: it reaches
   * R up, and the basket ends at 1.81 * R down. With R = 36 that is 36 units up and about 65 down.
   */
  balloon(x, y, R) {
    const tone = this.tone;
    // The third colour fills the narrow middle stripe, which is ink for the second brand and
    // festive otherwise.
    const cs = this.second
      ? [tone.accent, tone.paper, tone.ink, tone.paper, tone.accent]
      : [tone.accent, tone.paper, tone.festive, tone.paper, tone.accentShade];
    const _ws = [1, 0.72, 0.34];
    // k scales only the horizontal distances, so envelopes of different widths share their top and
    // bottom heights. At k = 1 the shape is about R wide on each side.
    const env = k =>
      `M${x},${y - R}C${x + k * R * 1.32},${y - R},${x + k * R * 1.28},${y + R * 0.35},${x + k * R * 0.3},${y + R * 1.18}H${x - k * R * 0.3}C${x - k * R * 1.28},${y + R * 0.35},${x - k * R * 1.32},${y - R},${x},${y - R}Z`;
    // The envelopes are stacked from wide to narrow, which leaves the edges of the wider ones
    // visible as stripes. The ropes end at 1.56 * R, behind the basket and its rim, which start at
    // 1.54 and 1.52.
    return (
      this.path(env(1), cs[0]) +
      this.path(env(0.72), cs[1]) +
      this.path(env(0.36), cs[2]) +
      this.clip(
        env(1),
        this.ellipse(x + R * 0.75, y + R * 0.1, R * 0.62, R * 1.5, tone.shadow, 0.16),
        this.ellipse(x - R * 0.55, y - R * 0.45, R * 0.18, R * 0.42, '#fff', 0.35),
      ) +
      `<path d="M${x - R * 0.27},${y + R * 1.18}L${x - R * 0.15},${y + R * 1.56}M${x + R * 0.27},${y + R * 1.18}L${x + R * 0.15},${y + R * 1.56}" stroke="${tone.trunk}" stroke-width="${round(R * 0.035)}"/>` +
      this.rect(x - R * 0.18, y + R * 1.54, R * 0.36, R * 0.27, round(R * 0.06), tone.woodShade) +
      this.rect(x - R * 0.2, y + R * 1.52, R * 0.4, R * 0.07, round(R * 0.035), tone.trunk)
    );
  }

  /**
   * Draws a heart around x,y in units of s, filled with f. e is passed on to path as extra
   * attributes. With s = 10 the tip is 9 units below y and the notch 3.8 above it.
   */
  heart(x, y, s, f, e = '') {
    // Turns points in heart units into path coordinates. Here a positive second number points
    // down, unlike the corners of the houses.
    const q = l => l.map(([a, b]) => `${x + a * s},${y + b * s}`).join(' ');
    // Four curves run from the tip over the left half to the notch, and back over the right half.
    // Each list holds two control points and an end point, and the next curve starts at that end
    // point. The right half mirrors the left, so change both together.
    return this.path(
      `M${q([[0, 0.9]])}C${q([
        [-1.15, 0.1],
        [-1.05, -0.8],
        [-0.5, -0.8],
      ])}C${q([
        [-0.2, -0.8],
        [0, -0.58],
        [0, -0.38],
      ])}C${q([
        [0, -0.58],
        [0.2, -0.8],
        [0.5, -0.8],
      ])}C${q([
        [1.05, -0.8],
        [1.15, 0.1],
        [0, 0.9],
      ])}Z`,
      f,
      e,
    );
  }

  // Draws a phone whose upper left corner is at 0,0. Its screen is 12 units smaller than w and h.
  phone(w, h, ...s) {
    const tone = this.tone;
    // The strings in s use the phone's own coordinates and are not clipped, so they should stay
    // between 6 and w - 6, and between 6 and h - 6. They are drawn over the screen but under the
    // dark bar at the top, which covers y 10 to 16 in the middle.
    return (
      this.rect(6, 8, w, h, 17, tone.shadow, ' opacity=".22"') +
      this.rect(0, 0, w, h, 17, tone.ink) +
      this.rect(
        1.2,
        1.2,
        w - 2.4,
        h - 2.4,
        16,
        'none',
        ' stroke="#fff" stroke-opacity=".25" stroke-width="1.4"',
      ) +
      this.rect(6, 6, w - 12, h - 12, 12, this.gradient([tone.paper, tone.paperShade])) +
      s.join('') +
      this.rect(w / 2 - 12, 10, 24, 6, 3, tone.ink)
    );
  }

  // Draws a phone in a wooden stand. x is its middle, and y the surface of the table.
  standing(x, y, w, h, ...s) {
    const tone = this.tone;
    // Half the width of the stand: a phone 100 wide gets b = 40, so its stand is 80 wide.
    const b = round(w * 0.4);
    // The phone ends at y - 9 and the front of the stand begins at y - 11. As the front is drawn
    // last, it hides the lowest 2 units and the phone seems to sit in a slot.
    return (
      this.ellipse(x + 9, y - 1, w * 0.6, 4.5, tone.shadow, 0.3) +
      this.path(`M${x - b + 4},${y - 14}H${x + b - 4}L${x + b},${y - 8}H${x - b}Z`, tone.wood) +
      this.place(`translate(${x - w / 2} ${y - h - 9})`, this.phone(w, h, ...s)) +
      this.rect(x - b, y - 11, b * 2, 11, 2, this.gradient([tone.wood, tone.woodShade], 0, 0, 1, 0))
    );
  }

  // Draws c × l pieces of confetti in an area. The space of 50 units around sx,sy stays free.
  confetti(c, l, x0, y0, w, h, sx, sy) {
    const tone = this.tone;
    const cs = [tone.accent, tone.festive, tone.night ? tone.paper : tone.water[1], tone.sun];
    // Collects the pieces per colour, so that the result has one path for each colour instead of
    // one for each piece.
    const f = cs.map(() => '');
    for (let i = 0; i < c * l; i++) {
      // i % c is the column and Math.floor(i / c) the row. The random part covers at most 0.8 of a
      // cell, which spreads the pieces evenly: with w = 300 and c = 6 a cell is 50 wide, and a
      // piece starts in its first 40 units.
      const x = x0 + (w * ((i % c) + this.random() * 0.8)) / c;
      const y = y0 + (h * (Math.floor(i / c) + this.random() * 0.8)) / l;
      const a = this.random() * 3.1;
      const u = Math.cos(a);
      const v = Math.sin(a);
      const k = 3.2 + this.random() * 1.4;
      // The test comes after the four random numbers of the piece. A skipped piece uses as many as
      // a drawn one, so moving sx,sy leaves the other pieces where they are.
      if (Math.hypot(x - sx, y - sy) > 50)
        f[(i * 3 + Math.floor(i / c)) % 4] +=
          `M${x},${y}l${u * k * 2},${v * k * 2}l${-v * k},${u * k}l${-u * k * 2},${-v * k * 2}Z`;
    }
    return f.map((d, i) => this.path(d, cs[i])).join('');
  }

  // Draws a paper card with a shadow. Its thin border keeps it visible on a white background.
  card(x, y, w, h, ...s) {
    const tone = this.tone;
    // Everything in s is placed from the upper left corner of the card, and drawn on top of the
    // paper. The second rectangle is one unit larger on each side, so only a thin rim of it shows.
    return this.place(
      `translate(${round(x)} ${round(y)})`,
      this.rect(4, 5, w, h, 10, tone.shadow, ' opacity=".22"'),
      this.rect(-1, -1, w + 2, h + 2, 11, tone.shadow, ' opacity=".1"'),
      this.rect(0, 0, w, h, 10, tone.paper),
      ...s,
    );
  }

  // Draws a string of n flags between two points. s is how far it sags.
  bunting(x0, y0, x1, y1, s, n) {
    const tone = this.tone;
    // Gives the point at share t of the string. The last term is 0 at both ends and s in the
    // middle: with s = 20 and t = 0.5 it is 4 * 20 * 0.25 = 20.
    const at = t => [x0 + (x1 - x0) * t, y0 + (y1 - y0) * t + 4 * s * t * (1 - t)];
    const cs = this.second
      ? [tone.accent, tone.paper, tone.festive]
      : [tone.accent, tone.paper, tone.festive];
    const f = cs.map(() => '');
    for (let i = 0; i < n; i++) {
      // A flag takes the middle 80% of its share of the string, which leaves gaps between
      // neighbours. Its tip hangs straight down, 1.1 times its width below the middle of its upper
      // edge.
      const a = at((i + 0.1) / n);
      const b = at((i + 0.9) / n);
      const k = Math.hypot(b[0] - a[0], b[1] - a[1]);
      f[i % 3] +=
        `M${a.map(round)}L${b.map(round)}L${(a[0] + b[0]) / 2},${(a[1] + b[1]) / 2 + k * 1.1}Z`;
    }
    // The control point is 2 * s below the middle because a quadratic curve reaches only half that
    // distance. This gives exactly the curve of at, so the flags stay attached; change both
    // formulas together.
    return (
      f.map((d, i) => this.path(d, cs[i])).join('') +
      this.line(
        `M${x0},${y0}Q${(x0 + x1) / 2},${(y0 + y1) / 2 + 2 * s},${x1},${y1}`,
        tone.night ? tone.paperShade : tone.ink,
        1.4,
      )
    );
  }

  // Draws a tree stump as a table. x and y are the middle of its top, and w is half its width.
  stump(x, y, w, h) {
    const tone = this.tone;
    // The trunk widens from w at the top to 1.16 * w at the foot. Its flat upper edge is hidden by
    // the ellipse of the table top, which has to be drawn later.
    const d = `M${x - w},${y}C${x - w},${y + h * 0.5},${x - w * 1.02},${y + h * 0.85},${x - w * 1.16},${y + h}Q${x},${y + h + w * 0.12},${x + w * 1.16},${y + h}C${x + w * 1.02},${y + h * 0.85},${x + w},${y + h * 0.5},${x + w},${y}Z`;
    return (
      this.ellipse(x + 4, y + h + 1, w * 1.25, w * 0.11, tone.shadow, 0.25) +
      this.path(d, tone.trunk) +
      this.clip(d, this.rect(x + w * 0.15, y, w * 2, h * 2, 0, tone.shadow, ' opacity=".25"')) +
      this.ellipse(x, y, w, w * 0.2, tone.wood) +
      `<ellipse cx="${x}" cy="${y}" rx="${round(w * 0.7)}" ry="${round(w * 0.13)}" stroke="${tone.woodShade}" stroke-width="1.500"/>`
    );
  }

  // Draws a songbird that looks to the left. x and y are the position of its feet, and k is the
  // scale.
  bird(x, y, k) {
    const tone = this.tone;
    const d =
      'M-26,-36C-26,-50,-15,-58,-4,-57C8,-56,14,-48,18,-38C23,-26,34,-18,52,-10L49,-4C36,-5,28,-5,20,-4C10,1,-6,2,-16,-5C-27,-13,-27,-26,-26,-36Z';
    // All shapes use the bird's own units around its feet, and k scales them together, including
    // the stroke of the legs. The beak comes before the body, which covers its base, and the wing
    // comes after the breast.
    return this.place(
      `translate(${x} ${y}) scale(${k})`,
      this.path('M-24,-47L-36,-41L-24,-38Z', this.second ? tone.festive : tone.sun),
      this.path(d, tone.night ? tone.far[0] : tone.roof),
      this.clip(
        d,
        this.path('M-40,-14C-10,-22,10,-8,40,-6V10H-40Z', tone.paperShade),
        this.ellipse(-22, -24, 20, 22, this.gradient([tone.accent, tone.accentShade])),
      ),
      this.path(
        'M0,-36C14,-38,24,-24,44,-10C24,-6,4,-8,0,-20Z',
        tone.night ? tone.ridge[1] : tone.roofShade,
      ),
      this.circle(-13, -45, 3.6, tone.paper),
      this.circle(-13.6, -45, 2.3, tone.ink),
      this.line('M-6,-2L-8,4M4,-2L2,4', tone.woodShade, 2.4),
    );
  }

  // Draws a brass bell that hangs from 0,0.
  bell() {
    const tone = this.tone;
    const d =
      'M0,0C-22,0,-30,15,-32,39C-34,64,-42,75,-56,84Q0,104,56,84C42,75,34,64,32,39C30,15,22,0,0,0Z';
    // The opening, its dark inside and the clapper follow the body, so that they cover its lower
    // edge. The clapper reaches 106 units below the point from which the bell hangs.
    return (
      this.path(d, this.gradient([tone.sun, tone.accent, tone.accentShade], 0, 0, 1, 0.2)) +
      this.clip(
        d,
        this.path('M10,-4C22,30,18,62,36,100H70V-4Z', tone.accentShade, ' opacity=".5"'),
        this.line('M-44,58Q0,72,44,58M-54,74Q0,92,54,74', tone.shadow, 2.5, ' opacity=".22"'),
        this.ellipse(-20, 32, 4, 19, '#fff', 0.5),
      ) +
      this.ellipse(
        0,
        85,
        56,
        11,
        this.gradient([tone.sun, tone.accent, tone.accentShade], 0, 0, 1, 0),
      ) +
      this.ellipse(0, 86, 49, 8, tone.roofShade) +
      this.line('M0,85V93', tone.woodShade, 4) +
      this.circle(0, 97, 9, tone.woodShade) +
      this.circle(-3, 94, 3, '#fff', 0.4)
    );
  }

  // Draws a straw hat. w is the width of its brim.
  hat(x, y, w) {
    const tone = this.tone;
    const s = this.gradient([tone.wood, tone.woodShade], 0, 0, 1, 0.6);
    const c = w * 0.27;
    // The crown is about this high. Its curve has control points at 1.3 * h but reaches only three
    // quarters of that: with w = 100, h is 34 and the top is about 33 above y.
    const h = w * 0.34;
    const d = `M${x - c},${y + 1}C${x - c},${y - h * 1.3},${x + c},${y - h * 1.3},${x + c},${y + 1}Q${x},${y + w * 0.1},${x - c},${y + 1}Z`;
    // The hat band is wider than the crown, and the clip cuts off its ends at the outline.
    return (
      this.ellipse(x, y + w * 0.03, w / 2, w * 0.13, tone.trunk) +
      this.ellipse(x, y, w / 2, w * 0.125, s) +
      this.ellipse(x + w * 0.03, y + w * 0.025, c * 1.12, w * 0.07, tone.shadow, 0.18) +
      this.path(d, s) +
      this.clip(
        d,
        this.line(
          `M${x - c * 1.1},${y - h * 0.2}Q${x},${y + h * 0.16},${x + c * 1.1},${y - h * 0.2}`,
          tone.roof,
          round(h * 0.27),
        ),
        this.rect(x + c * 0.35, y - h * 1.2, c, h * 2, 0, tone.shadow, ' opacity=".14"'),
      )
    );
  }

  // Draws a pot plant.
  plant(x, y) {
    const tone = this.tone;
    // The pairs are the tips of the leaves, relative to x,y. The leaves start at y - 20, inside
    // the pot, so the pot has to be drawn after them.
    return (
      this.ellipse(x, y, 22, 4, tone.shadow, 0.22) +
      [
        [-22, -50],
        [-12, -66],
        [0, -74],
        [12, -66],
        [22, -50],
      ]
        .map(([u, v], i) =>
          this.path(
            `M${x},${y - 20}C${x + u * 0.2 - 5},${y + v * 0.55},${x + u - 6},${y + v * 0.9},${x + u},${y + v}C${x + u + 6},${y + v * 0.8},${x + u * 0.4 + 6},${y + v * 0.5},${x},${y - 20}Z`,
            i % 2 ? tone.treeShade : tone.tree,
          ),
        )
        .join('') +
      this.path(
        `M${x - 15},${y - 26}H${x + 15}L${x + 11},${y}H${x - 11}Z`,
        this.gradient([tone.accent, tone.accentShade], 0, 0, 1, 0.3),
      ) +
      this.rect(x - 17, y - 29, 34, 7, 3, tone.accent)
    );
  }

  /**
   * Draws a lantern that stands on y and is h high. The parts overlap slightly to avoid gaps: the
   * glass spans 0.1 to 0.66 of the height, the base ends at 0.12 and the roof starts at 0.64.
   */
  lantern(x, y, h) {
    const tone = this.tone;
    const w = h * 0.3;
    return (
      this.path(
        `M${x - w * 0.8},${y - h * 0.1}L${x - w},${y - h * 0.66}H${x + w}L${x + w * 0.8},${y - h * 0.1}Z`,
        this.gradient([tone.pane, tone.night ? tone.paneFoot : tone.halo]),
      ) +
      this.path(
        `M${x - w * 1.3},${y - h * 0.64}L${x - w * 0.3},${y - h * 0.9}H${x + w * 0.3}L${x + w * 1.3},${y - h * 0.64}Z`,
        tone.roofShade,
      ) +
      this.rect(x - h * 0.03, y - h, h * 0.06, h * 0.12, 0, tone.roofShade) +
      this.rect(x - w, y - h * 0.12, w * 2, h * 0.12, 1, tone.roofShade) +
      this.rect(x - h * 0.025, y - h * 0.66, h * 0.05, h * 0.56, 0, tone.roofShade)
    );
  }

  // Draws a house from the front. x is its middle, y the ground, and u half its width.
  front(x, y, u) {
    const tone = this.tone;
    const shape = corners => outline(corners, x, y, u);
    // Height of the glass at a distance from the middle, following the slope of the gable. At 0.61
    // it is 0.88 + 0.8 * 0.03 = 0.904, just below the frame, which stays visible as a border.
    const glassTop = at => 0.88 + 0.8 * (0.64 - Math.abs(at));
    let b = '';
    // Draws 12 boards, from -0.88 to 0.88. The next step would be 1.04, so rounding errors in the
    // sum cannot add a board.
    for (let a = -0.88; a < 1; a += 0.16)
      b += `M${x + a * u},${y}V${y - u * (0.86 + 0.8 * (1 - Math.abs(a)))}`;
    return (
      (tone.night ? this.ellipse(x, y, u * 1.5, u * 0.5, this.glow(tone.pane, 0.5)) : '') +
      this.path(
        shape('-1,0 1,0 1,0.86 0,1.7 -1,0.86'),
        this.gradient([tone.wood, tone.woodShade], 0, 0, 1, 1),
      ) +
      `<path d="${b}" stroke="${tone.woodShade}" stroke-width="${round(u * 0.014)}" opacity=".6"/>` +
      this.path(shape('-0.66,0 0.66,0 0.66,0.9 0,1.44 -0.66,0.9'), tone.roofShade) +
      [
        [-0.61, -0.225],
        [-0.185, 0.185],
        [0.225, 0.61],
      ]
        .map(([left, right]) => {
          // Only the middle pane crosses the centre line, so only that one needs an extra corner
          // at the ridge.
          const ridge = left < 0 && right > 0 ? '0,1.36 ' : '';
          const pane = `${left},.05 ${right},.05 ${right},${glassTop(right)} ${ridge}${left},${glassTop(left)}`;
          return this.path(shape(pane), this.gradient([tone.pane, tone.paneFoot]));
        })
        .join('') +
      this.path(
        shape('-1.22,0.68 0,1.7 1.22,0.68 1.22,0.84 0,1.88 -1.22,0.84'),
        this.gradient([tone.roof, tone.roofShade], 0, 0, 1, 0.4),
      )
    );
  }
}
