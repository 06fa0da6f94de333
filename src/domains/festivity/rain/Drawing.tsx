import { useId } from 'react';
import { Defs, Path, RadialGradient, Stop, Svg } from 'react-native-svg';
import { MOST_BLUR, type Particle } from './particle';

interface Props {
  particle: Particle;
  withBlur: boolean;
}

/** The shape, as large as its box lets it be. It may reach over the box. */
export function Drawing({ particle: { shape, color, size, blur }, withBlur }: Props) {
  const id = useId();
  if (!shape) return null;
  const { path, srcWidth, srcHeight } = shape;
  const side = Math.max(srcWidth, srcHeight);
  // An SVG shows nothing beyond its own edges.
  const box = [srcWidth / 2 - 1.5 * side, srcHeight / 2 - 1.5 * side, 3 * side, 3 * side];
  // Out of focus it fades from its middle to its edge.
  const sharp = 1 - blur / MOST_BLUR;

  return (
    <Svg
      width={3 * size}
      height={3 * size}
      viewBox={box.join(' ')}
      style={{ position: 'absolute', left: -size, top: -size }}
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
