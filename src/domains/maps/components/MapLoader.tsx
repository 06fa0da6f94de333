import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useText } from '@/i18n/texts';
import { Loader } from '@/ui/illustrations/Loader';
import { Text } from '@/ui/text/Text';

interface Props {
  isLoading: boolean;
  text?: string;
}

/**
 * Shows a spinner on a dark layer until the map is ready. The layer blocks touches on everything
 * that is rendered before it, so render the screen's buttons after it.
 */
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
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: 'rgba(0, 0, 0, 0.48)',
      }}
    >
      <Loader color="white" />
      <Text style={{ color: '#FFFFFF' }}>{text ?? message('app.interactivemap.loading')}</Text>
    </Animated.View>
  );
}
