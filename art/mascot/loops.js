// Animations of the mascot. Each function draws the frame at a time from 0 to 1.
import { owl } from './owl.js';
import { oops } from './scenes.js';

const { PI, abs, cos, exp, sin } = Math;

/**
 * Returns the value at a time. `keys` contains pairs of a time and a value, and the values between
 * them are interpolated.
 */
function follow(time, keys) {
  const next = keys.findIndex(([at]) => at > time);
  if (next <= 0) return keys.at(next)[1];
  const [[start, from], [end, to]] = keys.slice(next - 1, next + 1);
  const share = 0.5 - 0.5 * cos((PI * (time - start)) / (end - start));
  return from + (to - from) * share;
}

export function oopsFrame(time) {
  const raised = follow(time, [
    [0.12, 0],
    [0.24, 1],
    [0.78, 1],
    [0.94, 0],
    [1, 0],
  ]);
  const toGuest = follow(time, [
    [0.3, 0],
    [0.38, 1],
    [0.66, 1],
    [0.74, 0],
    [1, 0],
  ]);
  const blinks = [0.34, 0.52].some(at => abs(time - at) < 0.02);
  const still = follow(time, [
    [0.3, 0],
    [0.36, 1],
    [0.64, 1],
    [0.7, 0],
    [1, 0],
  ]);
  const sway = raised * (1 - still) * sin(2 * PI * time * 3);
  const pose = {
    leftWing: 20 + 126 * raised + 5 * sway,
    rightWing: 20 + 126 * raised - 5 * sway,
    lean: 4 * sway,
    hop: follow(time, [
      [0.13, 0],
      [0.2, 16],
      [0.27, 0],
      [1, 0],
    ]),
    look: [9 - 9 * toGuest, 9 - 10 * toGuest],
    blink: blinks ? 1 : 0,
    flat: true,
  };
  return oops(pose, sin(2 * PI * time * 5) * exp(-8 * time));
}

const colours = ['#B0D411', '#FFE08A', '#F74923', '#66CEF5', '#F7931D'];

/**
 * Draws a piece of confetti that falls once per loop. It fades in at the top and out at the bottom.
 */
function paper(index, time) {
  const down = (time + index * 0.7549) % 1;
  const x = 960 * ((index * 0.5698) % 1) + 16 * sin(2 * PI * (down + index * 0.3));
  const seen = abs(cos(2 * PI * (time + index * 0.21)));
  const opacity = Math.min(1, down * 6, (1 - down) * 6);
  return `<rect x="-7" y="${-8 * seen}" width="14" height="${16 * seen + 2}" rx="2" fill="${colours[index % 5]}" opacity="${opacity}" transform="translate(${x} ${down * 460}) rotate(${index * 47 + 360 * time})"/>`;
}

/** Draws the mascot jumping on a transparent background that is twice as wide as high. */
export function partyFrame(time) {
  const swing = sin(2 * PI * time);
  const hop = abs(swing) ** 0.8 * 44;
  const pose = {
    lean: swing * 9,
    hop,
    squash: Math.max(0, 1 - hop / 12) * 0.055,
    leftWing: 60 + 44 * swing,
    rightWing: 60 - 44 * swing,
    look: [5 * swing, -3],
    hat: 'party',
  };
  const papers = Array.from({ length: 26 }, (_, i) => paper(i, time));
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 960 480" fill="none">${papers.join('')}
<g transform="translate(480 338) scale(.76)">${owl(pose)}</g></svg>`;
}

const suitcase = `<path d="M-26,-98V-128H26V-98" stroke="#0B222E" stroke-width="9" stroke-linejoin="round"/>
<rect x="-62" y="-100" width="124" height="104" rx="15" fill="#F7931D"/>
<path d="M26,-100H47A15,15,0,0,1,62,-85V-11A15,15,0,0,1,47,4H26Z" fill="#F74923" opacity=".7"/>
<path d="M-34,-90V-6M-8,-90V-6M18,-90V-6" stroke="#0B222E" stroke-width="5" stroke-linecap="round" opacity=".16"/>
<circle cx="-38" cy="9" r="9" fill="#0B222E"/><circle cx="38" cy="9" r="9" fill="#0B222E"/>`;

/**
 * Draws the mascot leaving with a suitcase. The app hides the lowest fifth of the image on a narrow
 * phone.
 */
export function walkingFrame(time) {
  const stride = sin(2 * PI * time);
  const pose = {
    lean: 6 * stride,
    hop: 7 * abs(stride),
    step: 9 * stride,
    leftWing: 26 + 4 * stride,
    rightWing: 124 + 16 * sin(4 * PI * time),
    look: [4, -3],
  };
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 38 480 576" fill="none">
<ellipse cx="112" cy="494" rx="74" ry="9" fill="#0B222E" opacity=".2"/>
<g transform="translate(262 352) scale(.84)">${owl(pose)}</g>
<g transform="translate(112 ${480 - 3 * abs(stride)}) rotate(${-2 * stride})">${suitcase}</g></svg>`;
}
