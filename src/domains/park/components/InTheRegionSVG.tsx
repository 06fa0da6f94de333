import { Circle, Path } from 'react-native-svg';
import { Emblem, type EmblemProps } from './Emblem';

/** SVG path of a map pin with a round hole. */
const pin =
  'M66 40a9.5 9.5 0 0 0-9.5 9.5c0 6.4 6.2 11.4 8.7 14.2a1.1 1.1 0 0 0 1.6 0c2.5-2.8 8.7-7.8 8.7-14.2A9.5 9.5 0 0 0 66 40z' +
  'M66 46a3.4 3.4 0 1 1 0 6.8a3.4 3.4 0 1 1 0-6.8z';

/** Shows a map pin on the card that opens the list of all places around a park. */
export const InTheRegionSVG = (props: EmblemProps) => (
  <Emblem {...props} rings={[42, 30, 18]}>
    <Circle cx={49} cy={71} r={2} />
    <Circle cx={94} cy={77} r={3} />
    <Circle cx={92} cy={33} r={2} />
    <Path d={pin} fillRule="evenodd" />
  </Emblem>
);
