import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import outline from '@/assets/eggs/egg-outline.svg';
import { useAtom } from '@/core/atom';
import type { RootRoutes } from '@/core/routes';
import { useText } from '@/i18n/texts';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { Delay } from '@/ui/screen/Delay';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Announced } from '@/ui/text/Announced';
import { Text } from '@/ui/text/Text';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { spaceDefaults } from '@/ui/theme/scales';
import { eggCollection, FIND_EGGS_COUNT } from './hunt';
import { EGG, eggSVGs, tilt } from './pictures';

type Props = NativeStackScreenProps<RootRoutes, 'EggAddedOverlay'>;

/** Time for which the number of found eggs is visible, in milliseconds. */
const EGG_COUNT_DURATION_MS = 1900;
const words = [
  'app.festivities.easter.one',
  'app.festivities.easter.two',
  'app.festivities.easter.three',
  'app.festivities.easter.four',
  'app.festivities.easter.five',
  'app.festivities.easter.six',
] as const;

/**
 * Shows for a moment how many Easter eggs the guest has found. After the last egg, the final screen
 * opens.
 */
export const EggAdded = (props: Props) => (
  <Delay ms={300}>
    <Word {...props} />
  </Delay>
);

function Word({ navigation }: Props) {
  const text = useText();
  const color = useSelectedAppearanceMode() === 'dark' ? 'black' : 'white';
  const found = useAtom(eggCollection);
  const isComplete = found.length >= FIND_EGGS_COUNT;
  const word = words[Math.min(found.length, FIND_EGGS_COUNT) - 1];

  // Starts the timer only when the text is rendered, because a slow phone renders the text late.
  useEffect(() => {
    const timer = setTimeout(() => {
      if (isComplete) navigation.replace('EggsConfirmation');
      else navigation.goBack();
    }, EGG_COUNT_DURATION_MS);
    return () => clearTimeout(timer);
  }, [found, isComplete, navigation]);

  if (!word) return null;
  return (
    <View
      aria-live="polite"
      style={{
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        pointerEvents: 'none',
        padding: spaceDefaults.l,
      }}
    >
      {found.length === 1 && (
        <Text center color={color}>
          {text('app.festivities.easter')}
        </Text>
      )}
      <Text type="title" size="xxl" bold center color={color}>
        {text(word)}
      </Text>
      <Announced text={text(word)} />
      <Slots />
    </View>
  );
}

const ROW = { width: 360, height: 100 };
const STEP = 52;

/** Shows the found eggs in a row, with empty places for the missing ones. */
function Slots() {
  const found = useAtom(eggCollection);
  const { width } = useScreenSize();
  const [slots] = useState(() =>
    Array.from({ length: FIND_EGGS_COUNT }, (_, index) => ({
      left: 18 + 6 * Math.random() + STEP * index,
      rotate: tilt(),
    })),
  );
  return (
    <View style={{ ...ROW, marginTop: 12, transform: [{ scale: Math.min(1, width / ROW.width) }] }}>
      {slots
        .map(({ left, rotate }, index) => {
          const egg = found[index];
          return (
            <View
              key={index}
              style={{ position: 'absolute', left, top: 5, transform: [{ rotate }] }}
            >
              <TovemaImage localSource={egg ? eggSVGs[egg.picked] : outline} style={EGG} />
            </View>
          );
        })
        // Renders the first egg last, so that it is above the others.
        .reverse()}
    </View>
  );
}
