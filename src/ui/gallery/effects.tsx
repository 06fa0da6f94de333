import { useState } from 'react';
import { View } from 'react-native';
import { GradientBox } from '../effects/GradientBox';
import { GradientIcon, type GradientIconState } from '../effects/GradientIcon';
import { HeaderGradient } from '../effects/HeaderGradient';
import { PageIndicator } from '../effects/PageIndicator';
import { Shadow } from '../effects/Shadow';
import { TwinklingStars } from '../effects/TwinklingStars';
import { getIconSvg } from '../icons/getIconSvg';
import { Text } from '../text/Text';
import { useTheme } from '../theme/ThemeProvider';

export function Shadows() {
  const { colors } = useTheme();
  const card = { height: 60, borderRadius: 12, backgroundColor: colors.white };
  return (
    <View style={{ gap: 40, paddingVertical: 20 }}>
      <Shadow>
        <View style={card} />
      </Shadow>
      <Shadow position="top">
        <View style={card} />
      </Shadow>
    </View>
  );
}

const states: GradientIconState[] = ['active', 'working', 'error', 'disabled'];

export function GradientIcons() {
  return (
    <View style={{ flexDirection: 'row', gap: 12 }}>
      {states.map(state => (
        <GradientIcon
          key={state}
          size={48}
          state={state}
          path={getIconSvg('key')?.join(' ') ?? ''}
          originalIconViewbox={{ width: 1024, height: 1024 }}
        />
      ))}
    </View>
  );
}

export function FramedBox() {
  return (
    <GradientBox>
      <Text>Something to look at first</Text>
    </GradientBox>
  );
}

export function HeaderBackground() {
  return (
    <View style={{ height: 120 }}>
      <HeaderGradient height={120} />
    </View>
  );
}

export function Stars() {
  return (
    <View style={{ height: 120, marginHorizontal: -18, backgroundColor: '#051118' }}>
      <TwinklingStars />
    </View>
  );
}

export function PageDots() {
  return [3, 5, 8].map(length => <Dots key={length} length={length} />);
}

function Dots({ length }: { length: number }) {
  const [selected, setSelected] = useState(length - 4);
  return (
    <View style={{ height: 44 }}>
      <PageIndicator
        length={length}
        selected={Math.max(0, selected)}
        setSelected={setSelected}
        color="#5D7F8C"
      />
    </View>
  );
}
