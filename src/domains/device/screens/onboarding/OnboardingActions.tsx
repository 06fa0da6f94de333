import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Button } from '@/app/components/buttons/Button';
import { RoundIconButton } from '@/app/components/buttons/RoundIconButton';
import { TovemaPressable } from '@/app/components/buttons/TovemaPressable';
import { ease } from '@/app/components/motion/animations';
import { useBottomSheet } from '@/app/components/sheet/BottomSheetProvider';
import { Text } from '@/app/components/text/Text';
import { useTheme } from '@/app/components/theme/ThemeProvider';
import { useText } from '@/app/i18n/texts';
import { useUser } from '@/app/session/userContext';
import { useLoginSheetOptions } from '@/domains/account';
import { type OnboardingSlide, slides } from './slides';
import { useSideSpace } from './useSideSpace';

const ANIMATION_DURATION = 200;

interface Props {
  slide: OnboardingSlide;
  gotoSlide: (index: number) => void;
  closeOnboarding: () => void;
}

/** What stands under the slides: the way on, or what the slide asks for. */
export function OnboardingActions({ slide, gotoSlide, closeOnboarding }: Props) {
  const text = useText();
  const { colors, space } = useTheme();
  const side = useSideSpace();
  const index = slides.indexOf(slide);
  const gotoNextSlide = () => gotoSlide(index + 1);
  const nextAction = slides.findIndex(({ hasAction }, place) => hasAction && place > index);

  return (
    <Animated.View
      key={slide.hasAction ? slide.id : 'introduction'}
      entering={FadeIn.duration(ANIMATION_DURATION).delay(50).easing(ease)}
      exiting={FadeOut.duration(ANIMATION_DURATION).easing(ease)}
      style={{ paddingHorizontal: side, gap: space.m }}
    >
      {slide.id === 'login' && <LoginActions gotoNextSlide={gotoNextSlide} />}
      {slide.id === 'end' && (
        <Button testID="close-onboarding" onPress={closeOnboarding}>
          <Button.Text>{text('app.onboarding.slide.end.action.title')}</Button.Text>
        </Button>
      )}
      {!slide.hasAction && (
        <View
          style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}
        >
          <TovemaPressable hitSlop={space.xl} onPress={() => gotoSlide(nextAction)}>
            <Text color="gray">{text('app.onboarding.skip')}</Text>
          </TovemaPressable>
          <RoundIconButton
            icon="forward"
            iconColor="white"
            aria-label={text('app.onboarding.nextSlide')}
            testID="next-slide-button"
            onPress={gotoNextSlide}
            style={{ width: 50, height: 50, borderRadius: 25, backgroundColor: colors.primary }}
          />
        </View>
      )}
    </Animated.View>
  );
}

function LoginActions({ gotoNextSlide }: { gotoNextSlide: () => void }) {
  const text = useText();
  const { colors } = useTheme();
  const { isLoggedIn } = useUser();
  const { openBottomSheet, isOpen } = useBottomSheet();
  // Offline the sheet opens all the same: it says itself what is wrong.
  const { noNetworkPopupContent: _, ...loginSheet } = useLoginSheetOptions();

  // Who signs in on this slide is taken on as soon as the sheet has gone.
  const wasLoggedIn = useRef(isLoggedIn);
  const advance = useRef(gotoNextSlide);
  useEffect(() => {
    if (isOpen || !isLoggedIn || wasLoggedIn.current) return;
    wasLoggedIn.current = true;
    advance.current();
  }, [isOpen, isLoggedIn]);

  return (
    <>
      {isLoggedIn ? (
        <Button disabled style={{ backgroundColor: colors.primary }}>
          <Button.Icon name="thumbs-up" color="white" />
          <Button.Text>{text('app.onboarding.slide.login.action.complete')}</Button.Text>
        </Button>
      ) : (
        <Button onPress={() => openBottomSheet(loginSheet)} testID="login">
          <Button.Text>{text('app.login.title')}</Button.Text>
        </Button>
      )}
      <Button type="transparent" testID="next-slide-button" onPress={gotoNextSlide}>
        <Button.Text color="gray">
          {text(
            isLoggedIn ? 'app.onboarding.nextSlide' : 'app.onboarding.slide.login.action.skipTitle',
          )}
        </Button.Text>
      </Button>
    </>
  );
}
