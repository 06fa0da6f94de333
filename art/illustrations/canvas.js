import { palettes } from './palettes.js';

export const round = number => +(+number).toFixed(1);
const roundAll = svg =>
  svg.replace(/ d="[^"]+"/g, data => data.replace(/-?\d*\.\d+(e-\d+)?/g, number => round(number)));

/**
 * Returns a closed path. `corners` is a list like "0,0 1,0 .5,1", in units to the right of x and
 * above y.
 */
export function outline(corners, x, y, unit) {
  const points = corners.split(' ').map(corner => {
    const [right, up] = corner.split(',').map(Number);
    return `${x + right * unit},${y - up * unit}`;
  });
  return `M${points.join('L')}Z`;
}

const faded = opacity => (opacity ? ` opacity="${opacity}"` : '');

// Outline of the scenes: a rounded shape for the main brand, an arch for the second one.
const pebble =
  'M187,22C262,20,334,58,341,140C348,226,296,298,190,299C92,300,32,244,32,160C32,76,104,24,187,22Z';
const arch =
  'M74,300A12,12,0,0,1,62,288V148C62,74,116,26,187.5,26S313,74,313,148V288A12,12,0,0,1,301,300Z';

/**
 * Creates an illustration for one brand and theme as SVG text. It uses only paths, basic shapes,
 * gradients and clips, because the app's SVG renderer supports no filters, masks, styles or `use`.
 */
export class Canvas {
  constructor(variant, width = 375, height = 320) {
    this.tone = palettes[variant];
    this.second = variant.startsWith('orx');
    this.width = width;
    this.height = height;
    this.definitions = '';
    this.body = '';
    this.ids = 0;
    this.seed = 7;
  }

  random() {
    this.seed = (this.seed * 16807) % 2147483647;
    return this.seed / 2147483647;
  }

  add(...shapes) {
    this.body += shapes.join('');
    return this;
  }

  define(element) {
    const id = `d${this.ids++}`;
    this.definitions += element.replace('>', ` id="${id}">`);
    return `url(#${id})`;
  }

  /** Defines a gradient. A colour can be an array with the colour and its opacity. */
  gradient(colours, x1 = 0, y1 = 0, x2 = 0, y2 = 1) {
    const stops = colours.map((entry, i) => {
      const [colour, opacity = 1] = [entry].flat();
      const faint = opacity < 1 ? ` stop-opacity="${opacity}"` : '';
      return `<stop offset="${round(i / (colours.length - 1))}" stop-color="${colour}"${faint}/>`;
    });
    return this.define(
      `<linearGradient x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops.join('')}</linearGradient>`,
    );
  }

  glow(colour, opacity = 0.9) {
    return this.define(
      `<radialGradient><stop offset="0" stop-color="${colour}" stop-opacity="${opacity}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>`,
    );
  }

  path(data, fill, more = '') {
    return `<path d="${data}" fill="${fill}"${more}/>`;
  }

  line(data, colour, width = 2, more = '') {
    return `<path d="${data}" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${more}/>`;
  }

  circle(x, y, radius, fill, opacity) {
    return `<circle cx="${round(x)}" cy="${round(y)}" r="${round(radius)}" fill="${fill}"${faded(opacity)}/>`;
  }

  ellipse(x, y, radiusX, radiusY, fill, opacity) {
    return `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(radiusX)}" ry="${round(radiusY)}" fill="${fill}"${faded(opacity)}/>`;
  }

  rect(x, y, width, height, corner, fill, more = '') {
    const rx = corner ? ` rx="${corner}"` : '';
    return `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}"${rx} fill="${fill}"${more}/>`;
  }

  place(transform, ...shapes) {
    return `<g transform="${transform}">${shapes.join('')}</g>`;
  }

  clip(data, ...shapes) {
    const clip = this.define(`<clipPath><path d="${data}"/></clipPath>`);
    return `<g clip-path="${clip}">${shapes.join('')}</g>`;
  }

  /**
   * Adds shapes that are clipped to the outline of the scene. Shapes added later may extend beyond
   * it.
   */
  scene(...shapes) {
    this.add(this.inside(...shapes));
  }

  inside(...shapes) {
    this.window ??= this.define(`<clipPath><path d="${this.second ? arch : pebble}"/></clipPath>`);
    return `<g clip-path="${this.window}">${shapes.join('')}</g>`;
  }

  /**
   * Returns the fill of buttons and rings: green for the main brand, a warm colour for the second
   * one.
   */
  buttonFill() {
    return this.second
      ? this.gradient([this.tone.accent, this.tone.festive])
      : this.gradient(['#B0D411', '#30B494'], 0, 0, 1, 1);
  }

  /** Colour of metal, which is dark by day and light at night. */
  get metal() {
    return this.tone.night ? this.tone.paperShade : this.tone.ink;
  }

  svg() {
    const { width, height } = this;
    return roundAll(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none"><defs>${this.definitions}</defs>${this.body}</svg>`,
    );
  }
}
