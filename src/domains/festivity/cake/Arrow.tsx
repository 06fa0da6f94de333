import { Path, Svg } from 'react-native-svg';
import { useTheme } from '@/ui/theme/ThemeProvider';

const WIDTH = 55;
const HEIGHT = 142;

const line = 'M4 8C34 4 50 26 44 56C40 78 20 80 22 64C24 50 46 62 42 94C40 112 34 122 28 134';
const head = 'M41 121L27 136L18 117';

/** Draws an arrow from the text to the lower edge of the phone, where the microphone is. */
export function Arrow({ height }: { height: number }) {
  const { colors } = useTheme();
  return (
    <Svg
      width={(height * WIDTH) / HEIGHT}
      height={height}
      viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
      fill="none"
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Path d={line + head} stroke={colors.white} strokeWidth={8} />
      <Path d={line + head} stroke={colors.secondary} strokeWidth={3} />
    </Svg>
  );
}
