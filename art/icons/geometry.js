// Path operations on a grid of 256 units, using CanvasKit: outlines of strokes, unions and
// differences.
import canvasKit from 'canvaskit-wasm';

/**
 * Modules that import this one wait here until CanvasKit has loaded, so the functions below can be
 * synchronous.
 */
const kit = await canvasKit();
const { Union, Difference } = kit.PathOp;

export const path = data => kit.Path.MakeFromSVGString(data);
export const cut = (shape, hole) => kit.Path.MakeFromOp(shape, hole, Difference);
/**
 * A single shape is returned as it is. With no shape at all, reduce throws.
 */
export const union = (...shapes) => shapes.reduce((a, b) => kit.Path.MakeFromOp(a, b, Union));
/**
 * A union with itself merges overlapping parts and removes the lines inside them.
 */
export const simplify = shape => kit.Path.MakeFromOp(shape, shape, Union);

export function stroke(shape, width = 16) {
  const line = typeof shape === 'string' ? path(shape) : shape;
  const { Round: cap } = kit.StrokeCap;
  const { Round: join } = kit.StrokeJoin;
  return simplify(line.makeStroked({ width, cap, join, precision: 4 }));
}

/**
 * The stroke is centred on the edge, so the shape grows by half the width: 8 units for 16.
 */
export const grow = (shape, width) => union(shape, stroke(shape, width));

/**
 * Two half circles are needed, because SVG draws nothing for an arc that ends where it starts.
 */
export const disc = (x, y, r) =>
  path(`M${x + r},${y}a${r},${r},0,1,1,${-2 * r},0a${r},${r},0,1,1,${2 * r},0Z`);

/**
 * How many numbers follow each verb, indexed by the verb: move, line, quadratic, conic, cubic and
 * close.
 */
const numbersOf = [2, 2, 4, 5, 6, 0];

/**
 * Returns the path as SVG text. It writes each arc as one cubic curve, where CanvasKit's
 * `toSVGString` would write dozens.
 */
export function toText(shape) {
  const commands = shape.toCmds();
  let text = '';
  // The current point is tracked because a command lists its end but not its start, which the
  // conversion of a conic needs.
  let x = 0;
  let y = 0;
  for (let i = 0; i < commands.length; ) {
    const verb = commands[i++];
    const at = commands.slice(i, i + numbersOf[verb]);
    i += numbersOf[verb];
    if (verb === kit.CLOSE_VERB) {
      text += 'Z';
      continue;
    }
    if (verb === kit.CONIC_VERB) {
      const [cx, cy, ex, ey, weight] = at;
      // Places the cubic's control points on the way to the conic's. For a quarter circle the
      // weight is 0.7071 and k is 0.5523, the usual value for circles.
      const k = ((4 / 3) * weight) / (1 + weight);
      text += `C${x + k * (cx - x)} ${y + k * (cy - y)} ${ex + k * (cx - ex)} ${ey + k * (cy - ey)} ${ex} ${ey}`;
      [x, y] = [ex, ey];
      continue;
    }
    // The question mark fills the place of the conic, which is handled above.
    text += 'MLQ?C'[verb] + at.join(' ');
    [x, y] = at.slice(-2);
  }
  return text;
}

function readContour(data) {
  const commands = [...data.matchAll(/([MLQC])([^MLQCZ]*)/g)].map(([, letter, numbers]) => {
    const values = numbers.trim().split(/[ ,]+/).map(Number);
    const points = [];
    for (let i = 0; i < values.length; i += 2) points.push([values[i], values[i + 1]]);
    return { letter, points };
  });
  return { data, commands, points: commands.flatMap(c => c.points), shape: path(data) };
}

/**
 * Gives twice the area, positive for a clockwise contour because y points downwards. Control
 * points count as corners, so the size is approximate for curves, and the caller uses just the
 * sign.
 */
function signedArea(points) {
  return points.reduce((area, [x, y], i) => {
    const [nextX, nextY] = points[(i + 1) % points.length];
    return area + x * nextY - nextX * y;
  }, 0);
}

/**
 * Walks the points backwards and takes the commands in reverse, each with as many points as
 * before. M0 0Q1 2 3 4Z becomes M3 4Q1 2 0 0Z.
 */
function reversed({ commands, points }) {
  const back = [...points].reverse();
  let text = `M${back[0].join(' ')}`;
  let next = 1;
  for (const { letter, points: own } of commands.slice(1).reverse()) {
    text +=
      letter +
      back
        .slice(next, next + own.length)
        .map(p => p.join(' '))
        .join(' ');
    next += own.length;
  }
  return `${text}Z`;
}

/**
 * Reverses contours so that holes stay empty. Fonts use the non-zero winding rule, but CanvasKit's
 * path operations return even-odd paths.
 */
export function windByDepth(data) {
  const contours = data.split(/(?=M)/).map(readContour);
  return contours
    .map(contour => {
      const [x, y] = contour.points[0];
      // Counts the contours around this one. One point is enough to test, because merged contours
      // don't cross.
      const depth = contours.filter(o => o !== contour && o.shape.contains(x, y)).length;
      // Even depths are solid and run clockwise, odd ones are holes and run the other way. In a
      // ring, the two windings add up to zero inside the hole.
      const rightWay = signedArea(contour.points) > 0 === (depth % 2 === 0);
      return rightWay ? contour.data : reversed(contour);
    })
    .join('');
}
