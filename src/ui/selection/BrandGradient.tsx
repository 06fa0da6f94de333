import type { ReactNode } from 'react';
import { useId } from 'react';
import { Defs, LinearGradient, Stop, Svg, type SvgProps } from 'react-native-svg';

interface Props extends SvgProps {
  /** First, middle and last. */
  stops: string[];
  /** The point about which the gradient is turned by 60 degrees, and how far it reaches from there. */
  x: number;
  y: number;
  reach: number;
  /** Gets the gradient as a fill. */
  draw: (fill: string) => ReactNode;
}

/** A drawing that is filled with the brand's slanting gradient. */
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
