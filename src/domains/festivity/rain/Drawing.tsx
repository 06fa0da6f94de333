import { useId } from 'react';
import { Defs, Path, RadialGradient, Stop, Svg } from 'react-native-svg';
import { MOST_BLUR, type Particle } from './particle';

interface Props {
  particle: Particle;
  withBlur: boolean;
}

/** Draws the shape of a falling particle, such as a snowflake. */
export function Drawing({ particle: { shape, color, size, blur }, withBlur }: Props) {
  const id = useId();
  if (!shape) return null;
  const { path, srcWidth, srcHeight, reach = 0 } = shape;
  // Enlarges the SVG if the shape extends beyond its area, because an SVG cuts off everything
  // outside.
  const room = 1 + 2 * reach;
  const side = room * Math.max(srcWidth, srcHeight);
  const box = [(srcWidth - side) / 2, (srcHeight - side) / 2, side, side];
  // Share of the radius within which a blurred particle has its full colour. Outside, the particle
  // becomes more and more transparent.
  const sharp = 1 - blur / MOST_BLUR;

  return (
    <Svg
      width={room * size}
      height={room * size}
      viewBox={box.join(' ')}
      style={{ position: 'absolute', left: -reach * size, top: -reach * size }}
    >
      {withBlur && (
        <Defs>
          <RadialGradient id={id} cx="50%" cy="50%" r="50%">
            <Stop offset={sharp} stopColor={color} />
            <Stop offset={(1 + sharp) / 2} stopColor={color} stopOpacity={0.4} />
            <Stop offset={1} stopColor={color} stopOpacity={0} />
          </RadialGradient>
        </Defs>
      )}
      <Path d={path} fill={withBlur ? `url(#${id})` : color} />
    </Svg>
  );
}
