import { Canvas, round } from './canvas.js';

/**
 * Draws the sky, the land and trees. The light comes from the upper left, so every object has a lit
 * and a shaded half.
 */
export class Landscape extends Canvas {
  // Returns the position of an object that extends beyond the scene. All these positions are on the
  // scene's edge.
  stand(i) {
    return (
      this.second
        ? [
            [86, 297],
            [114, 297],
            [288, 297],
            [262, 297],
          ]
        : [
            [86, 262],
            [112, 281],
            [302, 254],
            [276, 277],
          ]
    )[i];
  }

  sky(sx = 250, sy = 92, R = 24) {
    const tone = this.tone;
    let s =
      this.rect(0, 0, 375, 320, 0, this.gradient(tone.sky)) +
      this.circle(sx, sy, R * 3.4, this.glow(tone.halo, tone.night ? 0.5 : 0.85)) +
      this.circle(sx, sy, R, tone.sun);
    if (tone.night) {
      for (let i = 0; i < 16; i++)
        s += this.circle(
          50 + this.random() * 270,
          34 + this.random() * 95,
          0.6 + this.random() * 0.9,
          '#FFFFFF',
          round(0.35 + this.random() * 0.5),
        );
    }
    return s;
  }

  cloud(x, y, w, o = 0.9) {
    const h = w * 0.17;
    return `<g fill="${this.tone.cloud}" opacity="${this.tone.night ? round(o * 0.35) : o}">${`<rect x="${round(x)}" y="${round(y)}" width="${round(w)}" height="${round(h)}" rx="${round(h / 2)}"/><circle cx="${round(x + w * 0.38)}" cy="${round(y + h * 0.1)}" r="${round(w * 0.16)}"/><circle cx="${round(x + w * 0.62)}" cy="${round(y + h * 0.25)}" r="${round(w * 0.12)}"/>`}</g>`;
  }

  // Draws a hill with a thin light line along its crest.
  hill(d, c, lit = 0.3) {
    const g = this.gradient(c);
    return (
      this.path(`${d}V330H0Z`, g) +
      (lit
        ? `<path d="${d}" fill="none" stroke="#fff" stroke-width="1.6" opacity="${this.tone.night ? round(lit * 0.45) : lit}"/>`
        : '')
    );
  }

  // Draws many small trees on a distant hill as one path.
  treeline(pts, c) {
    return this.path(
      pts.map(([x, y, h]) => `M${x - h * 0.24},${y}L${x},${y - h}L${x + h * 0.24},${y}Z`).join(''),
      c,
    );
  }

  fir(x, y, h, c = this.tone.tree, s = this.tone.treeShade) {
    const w = h * 0.27;
    const t = (k, a, b) => [round(x + k * w * a), round(y - h * b)];
    const _L = '';
    const _R = '';
    const half = k => {
      const q = [
        t(k, 0.5, 0.62),
        t(k, 0.26, 0.64),
        t(k, 0.78, 0.34),
        t(k, 0.42, 0.36),
        t(k, 1, 0.08),
      ];
      return `M${x},${y - h}L${q.map(a => a.join(',')).join('L')}Q${x + k * w * 0.5},${y - h * 0.03},${x},${y - h * 0.03}Z`;
    };
    return (
      this.rect(x - h * 0.025, y - h * 0.06, h * 0.05, h * 0.1, 0, this.tone.trunk) +
      this.path(half(-1), c) +
      this.path(half(1), s)
    );
  }

  firs(list, c, s) {
    return list.map(([x, y, h]) => this.fir(x, y, h, c, s)).join('');
  }

  // Draws a tall fir. `b` is the height of its bare trunk.
  pine(x, y, h, b) {
    const tone = this.tone;
    const w = h * 0.034;
    const t = y - b - (h - b) * 0.029;
    const k = (e, f, o = '') =>
      this.path(`M${x + e * w},${y}L${x + e * w * 0.7},${t}H${x + w * 0.7}L${x + w},${y}Z`, f, o);
    return (
      this.fir(x, y - b, h - b) +
      k(-1, tone.trunk) +
      k(0.1, tone.shadow, ' opacity=".3"') +
      this.rect(x - w * 0.78, t, w * 1.56, 5, 0, tone.shadow, ' opacity=".3"')
    );
  }

  // Draws wooden boards that run towards the vanishing point.
  deck(y0, y1, vx, vy, step = 30) {
    const tone = this.tone;
    let d = '';
    for (let x = (vx % step) - step * 6; x < 375 + step * 6; x += step)
      d += `M${vx + ((x - vx) * (y0 - vy)) / (y1 - vy)},${y0}L${x},${y1}`;
    return (
      this.rect(
        0,
        y0,
        375,
        y1 - y0,
        0,
        this.gradient(tone.night ? [tone.woodShade, tone.trunk] : [tone.path, tone.woodShade]),
      ) +
      `<path d="${d}" stroke="${tone.night ? tone.shadow : tone.trunk}" stroke-width="1.4" opacity=".3"/>`
    );
  }

  // Draws the light of a lantern at night. Add it to the scene, and the lantern itself afterwards.
  lamp(x, y, R) {
    return this.tone.night ? this.circle(x, y, R, this.glow(this.tone.pane, 0.7)) : '';
  }
}
