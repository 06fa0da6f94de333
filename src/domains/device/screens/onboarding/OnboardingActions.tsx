import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useLoginSheetOptions } from '@/domains/account';
import { useText } from '@/i18n/texts';
import { useUser } from '@/session/userContext';
import { Button } from '@/ui/buttons/Button';
import { RoundIconButton } from '@/ui/buttons/RoundIconButton';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { ease } from '@/ui/motion/animations';
import { useBottomSheet, useSheetOpener } from '@/ui/sheet/BottomSheetProvider';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useCurrentPermissions } from '../../data/currentPermissions';
import { LocationPermissionsSheet } from '../location/LocationPermissionsSheet';
import { type OnboardingSlide, slides } from './slides';
import { useSideSpace } from './useSideSpace';

const ANIMATION_DURATION = 200;

interface Props {
  slide: OnboardingSlide;
  gotoSlide: (index: number) => void;
  closeOnboarding: () => void;
}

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
      {slide.id === 'locationPermission' && <LocationActions gotoNextSlide={gotoNextSlide} />}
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
  const { isLoggedIn } = useUser();
  const openBottomSheet = useSheetOpener();
  // Leaves out `noNetworkPopupContent`, so that the sign-in form also opens while the phone is
  // offline. The form itself shows that there is no connection.
  const { noNetworkPopupContent: _, ...loginSheet } = useLoginSheetOptions();
  useBottomSheetStateUpdate(isLoggedIn, gotoNextSlide);

  return (
    <Choice
      testID="login"
      isDone={isLoggedIn}
      title={text('app.login.title')}
      doneTitle={text('app.onboarding.slide.login.action.complete')}
      skipTitle={text('app.onboarding.slide.login.action.skipTitle')}
      onPress={() => openBottomSheet(loginSheet)}
      gotoNextSlide={gotoNextSlide}
    />
  );
}

function LocationActions({ gotoNextSlide }: { gotoNextSlide: () => void }) {
  const text = useText();
  const openBottomSheet = useSheetOpener();
  const { currentPermission } = useCurrentPermissions();
  useBottomSheetStateUpdate(currentPermission, gotoNextSlide);

  return (
    <Choice
      testID="location"
      isDone={currentPermission !== 'none'}
      title={text('app.onboarding.slide.location.action.title')}
      doneTitle={text('app.onboarding.slide.location.action.complete')}
      skipTitle={text('app.onboarding.slide.location.action.skipTitle')}
      onPress={() =>
        openBottomSheet({
          key: 'location',
          title: text('app.profile.locationServices.bottomsheet.title'),
          component: LocationPermissionsSheet,
        })
      }
      gotoNextSlide={gotoNextSlide}
    />
  );
}

/**
 * Calls `onClose` after a bottom sheet has closed, if `state` has changed since the first render.
 */
function useBottomSheetStateUpdate<State>(state: State, onClose: () => void) {
  const { isOpen } = useBottomSheet();
  const first = useRef(state);
  const previous = useRef(state);
  const advance = useEffectEvent(onClose);
  useEffect(() => {
    // Stores the first value that isn't undefined, because `state` can still be loading.
    first.current ??= state;
    // If `state` is the same as in the previous run, the bottom sheet has just opened or closed.
    if (!isOpen && state === previous.current && state !== first.current) advance();
    previous.current = state;
  }, [isOpen, state]);
}

interface ChoiceProps {
  testID: string;
  isDone: boolean;
  title: string;
  doneTitle: string;
  skipTitle: string;
  onPress: () => void;
  gotoNextSlide: () => void;
}

/** Shows a button for what the slide asks for, such as signing in, and a button that skips it. */
function Choice({
  testID,
  isDone,
  title,
  doneTitle,
  skipTitle,
  onPress,
  gotoNextSlide,
}: ChoiceProps) {
  const text = useText();
  const { colors } = useTheme();
  return (
    <>
      {isDone ? (
        <Button disabled style={{ backgroundColor: colors.primary }}>
          <Button.Icon name="thumbs-up" color="white" />
          <Button.Text>{doneTitle}</Button.Text>
        </Button>
      ) : (
        <Button testID={testID} onPress={onPress}>
          <Button.Text>{title}</Button.Text>
        </Button>
      )}
      <Button type="transparent" testID="next-slide-button" onPress={gotoNextSlide}>
        <Button.Text color="gray">
          {isDone ? text('app.onboarding.nextSlide') : skipTitle}
        </Button.Text>
      </Button>
    </>
  );
}
