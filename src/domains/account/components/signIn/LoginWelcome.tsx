import Animated, { FadeIn } from 'react-native-reanimated';
import orlimont from '@/assets/welcome/orlimont.json';
import tovema from '@/assets/welcome/tovema.json';
import { format, useText } from '@/i18n/texts';
import { Animation } from '@/ui/illustrations/Animation';
import { fadeOut } from '@/ui/motion/fadeOut';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { useCloseOwnSheet } from '@/ui/sheet/useCloseOwnSheet';
import { Text } from '@/ui/text/Text';
import { useBrand, useTheme } from '@/ui/theme/ThemeProvider';
import { useGetProfile } from '../../data/profile';

/** Time between the end of the animation and the closing of the bottom sheet, in milliseconds. */
const GREETING = 2000;

/** Greets the guest after the sign-in and closes the bottom sheet. */
export function LoginWelcome() {
  const { space } = useTheme();
  const { brandSelect } = useBrand();
  const { width } = useScreenSize();
  const text = useText();
  const { data: profile } = useGetProfile();
  const closeSheet = useCloseOwnSheet();

  return (
    <Animated.View
      testID="login-complete"
      entering={FadeIn}
      exiting={fadeOut}
      style={{ alignItems: 'center', paddingVertical: space.xl, marginBottom: space.xxl }}
    >
      <Animation
        source={brandSelect<object>({ TVK: tovema, ORX: orlimont })}
        size={Math.min(width / 2, 250)}
        speed={0.5}
        onFinish={() => setTimeout(closeSheet, GREETING)}
      />
      <Text color="gray" center aria-live="polite" testID="login-complete-text">
        {format(text('app.login.welcome'), profile?.firstName ?? '')}
      </Text>
    </Animated.View>
  );
}
