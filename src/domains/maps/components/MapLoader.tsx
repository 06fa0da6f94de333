import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useText } from '@/i18n/texts';
import { Loader } from '@/ui/illustrations/Loader';
import { Text } from '@/ui/text/Text';

interface Props {
  isLoading: boolean;
  text?: string;
}

/** Shows a spinner on a dark layer until the map is ready. */
export function MapLoader({ isLoading, text }: Props) {
  const message = useText();
  if (!isLoading) return null;
  return (
    <Animated.View
      entering={FadeIn}
      exiting={FadeOut}
      role="status"
      style={{
        position: 'absolute',
        inset: 0,
        zIndex: 3,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: 'rgba(0, 0, 0, 0.48)',
        // Touches pass through, so that the guest can leave the screen before the map is ready.
        pointerEvents: 'none',
      }}
    >
      <Loader color="white" />
      <Text style={{ color: '#FFFFFF' }}>{text ?? message('app.interactivemap.loading')}</Text>
    </Animated.View>
  );
}
