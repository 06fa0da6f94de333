import type { ReactNode } from 'react';
import { useId } from 'react';
import { Defs, LinearGradient, Stop, Svg, type SvgProps } from 'react-native-svg';

interface Props extends SvgProps {
  /** Colours of the gradient, from start to end. */
  stops: string[];
  /**
   * Centre of the diagonal gradient. `reach` is the distance from the centre to each end of the
   * gradient.
   */
  x: number;
  y: number;
  reach: number;
  /** Renders the drawing. Pass `fill` to the shapes that should have the gradient. */
  draw: (fill: string) => ReactNode;
}

/** Fills a drawing with the brand's diagonal gradient. */
export function BrandGradient({ stops, x, y, reach, draw, ...rest }: Props) {
  const id = useId();
  return (
    <Svg {...rest}>
      <Defs>
        <LinearGradient
          id={id}
          gradientUnits="userSpaceOnUse"
          x1={x - reach}
          y1={y}
          x2={x + reach}
          y2={y}
          gradientTransform={`rotate(60 ${x} ${y})`}
        >
          {stops.map((color, index) => (
            <Stop key={index} offset={index / (stops.length - 1)} stopColor={color} />
          ))}
        </LinearGradient>
      </Defs>
      {draw(`url(#${id})`)}
    </Svg>
  );
}
