// Animations for guests who have completed their check-out tasks. Each function draws the frame at
// a time from 0 to 1.
import { Picture } from '../illustrations/things.js';
import { party } from '../mascot/scenes.js';

const { PI, abs, cos, sin } = Math;

/**
 * Draws falling confetti. Each piece falls once or twice per loop, so that the loop has no jump.
 * `size` is the width of the image.
 */
const papers = (time, size, colours) =>
  Array.from({ length: 44 }, (_, i) => {
    const down = (time * (1 + (i % 2)) + i * 0.7549) % 1;
    const x = size * ((i * 0.5698) % 1) + size * 0.02 * sin(2 * PI * (down + i * 0.3));
    const edge = size * (0.02 + 0.007 * (i % 3));
    const seen = abs(cos(2 * PI * (time + i * 0.21)));
    const place = `translate(${x} ${(down * 1.12 - 0.06) * size}) rotate(${i * 47 + 360 * time})`;
    return `<rect x="${-edge / 2}" y="${(-edge / 2) * seen}" width="${edge}" height="${edge * seen + 1}" rx="${edge / 7}" fill="${colours[i % colours.length]}" transform="${place}"/>`;
  });

/** Draws the main brand's animation, in which the mascot dances. */
export function confettiFrame(time) {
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
  return party(pose, papers(time, 720, ['#B0D411', '#FFE08A', '#F74923', '#66CEF5', '#FFFFFF']));
}

/**
 * Draws the second brand's animation, a sunrise. `rising` returns shapes that are drawn in front of
 * the sun.
 */
export function sunriseFrame(time, rising = () => []) {
  const art = new Picture('orx-light', 360, 360);
  const { tone } = art;
  const pitch = PI / 8;
  const rays = Array.from({ length: 16 }, (_, i) => {
    const edge = turn => `${180 + 420 * cos(turn)},${196 + 420 * sin(turn)}`;
    const start = (i + 2 * time) * pitch;
    return i % 2 ? '' : art.path(`M180,196L${edge(start)}L${edge(start + pitch)}Z`, '#FFFFFF');
  });
  // The rays turn by two positions per loop, so that the last frame leads back to the first.
  const turning = rays.join('').replaceAll('<path', '<path opacity=".28"');
  art.add(
    art.rect(0, 0, 360, 360, 0, art.gradient(['#F9B88F', '#FBD9BE', '#FDEFE2'])),
    turning,
    art.circle(180, 196, 150, art.glow('#FFF3DC')),
    art.circle(180, 196 - 4 * sin(2 * PI * time), 52, tone.accent),
    art.hill('M0,214C60,186,120,190,180,204S300,186,375,206', tone.far),
    art.hill('M0,244C80,222,150,232,220,236S330,222,375,236', tone.ridge),
    art.path('M0,276C90,250,250,252,360,280V360H0Z', art.gradient(tone.ground)),
    art.firs([
      [64, 300, 92],
      [104, 306, 62],
      [302, 302, 100],
    ]),
    art.house(142, 308, 62),
    ...rising(art),
    ...papers(time, 360, [tone.accent, '#FFFFFF', '#F7A67E', '#8FA3C8']),
  );
  return art.svg();
}

/** Draws the sunrise with rising balloons, for birthdays. */
export const balloonsFrame = time =>
  sunriseFrame(time, art =>
    [
      [84, 96, 36],
      [282, 74, 26],
      [236, 150, 15],
    ].map(([x, y, size], i) => {
      const turn = 2 * PI * (time + 0.37 * i);
      return art.balloon(x + 0.1 * size * cos(turn), y + 0.22 * size * sin(turn), size);
    }),
  );
