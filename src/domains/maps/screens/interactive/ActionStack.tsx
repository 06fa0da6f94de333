/*
 * Draws a vertical column of round-ended buttons over the map and reports each press to the
 * metrics. The map's own reactions, such as moving to the guest or changing the style, are left to
 * the callbacks in the props. The component itself handles the location permission and opens the
 * sheet for feedback. The location button comes and goes with `position`, and the other buttons
 * move to make room for it.
 */
import Animated, { LinearTransition, ZoomIn, ZoomOut } from 'react-native-reanimated';
import { useMetrics } from '@/analytics/metrics';
import { FeedbackSheet } from '@/domains/account';
import { useCurrentPermissions, usePermissions } from '@/domains/device';
import { useText } from '@/i18n/texts';
import type { Position } from '@/platform/location';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { CustomIcon, type IconName } from '@/ui/icons/CustomIcon';
import { useSheetOpener } from '@/ui/sheet/BottomSheetProvider';
import type { SheetContentProps } from '@/ui/sheet/config';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { BUTTON_THICKNESS } from './CategoryChips';

/**
 * The column and its buttons share this spring, so they move in step when the location button
 * appears or disappears.
 */
const settle = LinearTransition.springify().damping(20).mass(1);

interface Props {
  /** The guest's position, or undefined if the guest isn't at the park. */
  position: Position | undefined;
  onSearch: () => void;
  onLocate: (position: Position) => void;
  onTurnStyle: () => void;
  onOpenFeedback: () => void;
}

/** Shows the map's buttons at the right edge. */
export function ActionStack({ position, onSearch, onLocate, onTurnStyle, onOpenFeedback }: Props) {
  const text = useText();
  const { colors, space } = useTheme();
  const { logEvent } = useMetrics();
  const openBottomSheet = useSheetOpener();
  const { currentPermission, hasRequiredPermission } = useCurrentPermissions();
  const { requestLocationPermissions } = usePermissions();

  const search = () => {
    onSearch();
    logEvent('MapSearchBegin', { button: 'ActionStack' });
  };
  // The two conditions are independent. The permission request isn't awaited, so the map moves to
  // the known position without waiting for the guest's answer.
  const locate = () => {
    logEvent('MapCurrentLocation');
    if (currentPermission && !hasRequiredPermission) void requestLocationPermissions();
    if (position) onLocate(position);
  };
  // `onOpenFeedback` runs before the sheet opens, so the parent can react first.
  const askForFeedback = () => {
    logEvent('MapFeedbackBegin');
    onOpenFeedback();
    openBottomSheet({
      key: 'feedback-iap',
      title: text('app.interactivemap.feedback.title'),
      initialHeight: 532,
      backgroundColor: 'canvas',
      keyboardShouldPersistTaps: 'handled',
      // The sheet's props are spread first, so the subject and the text given here win over props
      // with the same names.
      component: (props: SheetContentProps) => (
        <FeedbackSheet
          {...props}
          feedbackSubject="FeedbackMap"
          text={text('app.interactivemap.feedback.text')}
        />
      ),
    });
  };
  // The icon's name serves as the React key and as part of the test id, for example "map-search".
  // Two buttons with the same icon would therefore clash. `hitSlop` enlarges the touch area by 10
  // points on each side without changing the layout.
  const button = (icon: IconName, label: string, press: () => void) => (
    <Animated.View key={icon} entering={ZoomIn} exiting={ZoomOut} layout={settle}>
      <TovemaPressable
        role="button"
        aria-label={label}
        testID={`map-${icon}`}
        hitSlop={10}
        onPress={press}
        style={{ width: BUTTON_THICKNESS, alignItems: 'center' }}
      >
        <CustomIcon name={icon} color="dark" />
      </TovemaPressable>
    </Animated.View>
  );

  // The outer view spans the full height so that it can centre the column. With "box-none" it
  // doesn't catch touches itself, so the map still reacts above and below the buttons.
  return (
    <Animated.View
      // `pointerEvents` is a prop here, because browsers ignore "box-none" in a style.
      pointerEvents="box-none"
      style={{
        position: 'absolute',
        top: 0,
        bottom: 0,
        right: space.m,
        justifyContent: 'center',
      }}
    >
      <Animated.View
        layout={settle}
        style={{
          gap: space.l,
          paddingVertical: space.m,
          borderRadius: BUTTON_THICKNESS / 2,
          backgroundColor: colors.white,
          boxShadow: '0px 3px 8px rgba(0, 0, 0, 0.12)',
        }}
      >
        {button('search', text('app.park.interactiveMap.searchPlaceholder'), search)}
        {position && button('location', text('app.profile.locationServices'), locate)}
        {button('map-style', text('app.profile.mapType'), onTurnStyle)}
        {button('feedback-iap', text('app.interactivemap.feedback.title'), askForFeedback)}
      </Animated.View>
    </Animated.View>
  );
}
