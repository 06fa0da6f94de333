import { G, Path } from 'react-native-svg';
import { Emblem, type EmblemProps } from './Emblem';

const square = (x: number, y: number, size: number) => `M${x} ${y}h${size}v${size}h${-size}z`;
const bar = (x: number, y: number, width: number) => `M${x} ${y}h${width}v1.5h${-width}z`;

/** Positions of the three squares in the corners of the ticket's QR code. */
const markers = [
  [57.5, 50.5],
  [68.5, 50.5],
  [57.5, 61.5],
] as const;
const dots = [
  [68.5, 61.5],
  [72.5, 61.5],
  [70.5, 63.5],
  [68.5, 65.5],
  [72.5, 65.5],
  [65, 53],
  [65, 58],
  [60, 58.5],
  [65, 63],
] as const;

/**
 * SVG path of a ticket. The QR code and the lines of text on it are holes, which show the
 * background.
 */
const ticket = [
  'M57 48H75Q77 48 77 50V68Q77 70 75 70V74Q77 74 77 76V83Q77 85 75 85H57Q55 85 55 83V76Q55 74 57 74V70Q55 70 55 68V50Q55 48 57 48Z',
  ...markers.map(([x, y]) => square(x, y, 6)),
  ...dots.map(([x, y]) => square(x, y, 2)),
  ...[58.2, 62.4, 66.6, 70.8].map(x => bar(x, 71.3, 2.8)),
  bar(59, 77, 14),
  bar(59, 80.5, 9),
].join('');

/** Returns the path of a star with four points. */
const sparkle = (x: number, y: number, width: number) => {
  const reach = width / 2;
  const middle = `Q${x} ${y}`;
  return `M${x} ${y - reach}${middle} ${x + reach} ${y}${middle} ${x} ${y + reach}${middle} ${x - reach} ${y}${middle} ${x} ${y - reach}Z`;
};
const sparkles = [sparkle(95, 77, 11), sparkle(93, 33, 9), sparkle(36, 70, 6)].join('');

/** Shows a drawing of a ticket on the card that opens the list of all extras. */
export const ExtrasSVG = (props: EmblemProps) => (
  <Emblem {...props} radius={6} rings={[42, 30]}>
    <G transform="rotate(6 66 66)">
      <Path d={ticket} fillRule="evenodd" />
      <Path d={markers.map(([x, y]) => square(x + 1.3, y + 1.3, 3.4)).join('')} />
    </G>
    <Path d={sparkles} />
  </Emblem>
);
