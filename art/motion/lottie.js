// Converts SVG paths to Lottie animations. It uses only fills, strokes, gradients, trims and
// transforms, which every player supports.
import svgpath from 'svgpath';

const round = number => +number.toFixed(2);

export const colour = hex =>
  [1, 3, 5].map(i => round(Number.parseInt(hex.slice(i, i + 2), 16) / 255));

/** Returns a path segment as a cubic curve: two control points and the end point. */
function asCubic([command, ...to], x, y) {
  if (command === 'C') return to;
  if (command === 'Q') {
    const [controlX, controlY, endX, endY] = to;
    const near = (from, control) => from + (2 / 3) * (control - from);
    return [
      near(x, controlX),
      near(y, controlY),
      near(endX, controlX),
      near(endY, controlY),
      endX,
      endY,
    ];
  }
  const end = { L: to, H: [to[0], y], V: [x, to[0]] }[command];
  return [x, y, ...end, ...end];
}

/** Returns a Lottie shape for each contour of an SVG path. */
export function shapes(data) {
  const contours = [];
  let contour;
  const read = (segment, _, x, y) => {
    if (segment[0] === 'M') {
      contour = { v: [segment.slice(1)], i: [[0, 0]], o: [[0, 0]], c: false };
      contours.push(contour);
      return;
    }
    if (segment[0] === 'Z') {
      contour.c = true;
      const [first, last] = [contour.v[0], contour.v.at(-1)];
      if (contour.v.length > 1 && Math.hypot(first[0] - last[0], first[1] - last[1]) < 0.01) {
        contour.i[0] = contour.i.at(-1);
        for (const list of [contour.v, contour.i, contour.o]) list.pop();
      }
      return;
    }
    const [ax, ay, bx, by, endX, endY] = asCubic(segment, x, y);
    contour.o[contour.v.length - 1] = [round(ax - x), round(ay - y)];
    contour.v.push([round(endX), round(endY)]);
    contour.i.push([round(bx - endX), round(by - endY)]);
    contour.o.push([0, 0]);
  };
  svgpath(data).abs().unshort().unarc().iterate(read);
  return contours.map(k => ({ ty: 'sh', ks: { a: 0, k } }));
}

const EASE = [0.4, 0, 0.2, 1];

/**
 * Returns an animated value. `keys` is a constant, or a list of [frame, value, easing to the next
 * key].
 */
export function value(keys) {
  if (!Array.isArray(keys) || typeof keys[0] === 'number') return { a: 0, k: keys };
  const k = keys.map(([t, at, [x1, y1, x2, y2] = EASE], index) => {
    const s = [at].flat();
    if (index === keys.length - 1) return { t, s };
    const each = number => s.map(() => number);
    return { t, s, o: { x: each(x1), y: each(y1) }, i: { x: each(x2), y: each(y2) } };
  });
  return { a: 1, k };
}

export const fill = hex => ({ ty: 'fl', c: value([...colour(hex), 1]), o: value(100), r: 1 });

export const group = (...items) => ({
  ty: 'gr',
  it: [
    ...items,
    {
      ty: 'tr',
      o: value(100),
      r: value(0),
      p: value([0, 0]),
      a: value([0, 0]),
      s: value([100, 100]),
    },
  ],
});

export const part = (data, hex) => group(...shapes(data), fill(hex));

/** Creates a layer. `about` is the centre for scaling and rotating. */
export function layer(
  name,
  items,
  { about = [0, 0, 0], at = about, scale = [100, 100, 100], turn = 0, opacity = 100, from = 0, to },
) {
  const ks = { o: value(opacity), r: value(turn), p: value(at), a: value(about), s: value(scale) };
  return {
    ddd: 0,
    ty: 4,
    nm: name,
    sr: 1,
    ks,
    ao: 0,
    shapes: items,
    ip: from,
    op: to,
    st: 0,
    bm: 0,
  };
}

/** Creates an animation. The first layer is on top. */
export function animation(name, frames, layers, fr = 29.97) {
  const numbered = layers.map((item, i) => ({ ...item, op: item.op ?? frames, ind: i + 1 }));
  return {
    v: '4.8.0',
    fr,
    ip: 0,
    op: frames,
    w: 512,
    h: 512,
    nm: name,
    ddd: 0,
    assets: [],
    layers: numbered,
  };
}
