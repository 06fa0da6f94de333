/*
 * Shows the map's categories as a horizontal row of chips below the top of the screen. The parent
 * owns the chosen category and gets each press through `choose`. The zoom level comes from a
 * shared value on the UI thread, and React state changes when the zoom crosses the limit. An open
 * search or a high zoom level fades the row out but leaves it mounted, so its scroll position
 * survives.
 */
import { useState } from 'react';
import { Platform, ScrollView } from 'react-native';
import Animated, {
  FadeIn,
  FadeOut,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import type { View } from '@/platform/map';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { TABLET_EXTRA } from '@/ui/headers/headerHeights';
import { CustomIcon, type IconName } from '@/ui/icons/CustomIcon';
import { ease } from '@/ui/motion/animations';
import { Background } from '@/ui/screen/Background';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Text } from '@/ui/text/Text';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { gradient } from '@/ui/theme/gradient';
import { BASELINE_INSET } from '@/ui/theme/scales';
import { useBrand, useTheme } from '@/ui/theme/ThemeProvider';
import type { ParkMapMetaData } from '../../data/mapMetaData';
import { ZOOM_LEVEL_ALWAYS_SHOW_MARKERS } from '../../rules/marker';
import { BASEMAP } from '../../rules/search';

/**
 * `ActionStack` uses this as the width of its column too, so a change affects both. Half of it,
 * 18, is the radius that makes the ends round.
 */
export const BUTTON_THICKNESS = 36;

const appear = FadeIn.duration(240).easing(ease);
const disappear = FadeOut.duration(200).easing(ease);

interface Props {
  categories: ParkMapMetaData['categories'];
  chosen: string;
  choose: (category: string) => void;
  view: SharedValue<View>;
  /** Hides the categories while the search is open. */
  isHidden: boolean;
}

/**
 * Lists the categories of the map. Choosing a category enlarges its markers. At a high zoom level,
 * the categories are hidden, because all markers are already in full size.
 */
export function CategoryChips({ categories, chosen, choose, view, isHidden }: Props) {
  const { space } = useTheme();
  const { insets } = useScreenSize();
  const { isTablet } = useDeviceInfo();
  const [isClose, setIsClose] = useState(false);
  // Comparing with the previous result avoids a render for each frame of a zoom gesture. Going
  // from 18.5 to 19.2 updates the state once, and going on to 19.6 doesn't. Exactly 19 still shows
  // the chips. A React setter can't run on the UI thread, hence `scheduleOnRN`.
  useAnimatedReaction(
    () => view.get().zoom > ZOOM_LEVEL_ALWAYS_SHOW_MARKERS,
    (is, was) => {
      if (is !== was) scheduleOnRN(setIsClose, is);
    },
  );
  const isGone = isHidden || isClose;
  const fade = useAnimatedStyle(() => ({ opacity: withSpring(isGone ? 0 : 1) }));
  // Drops categories without a text, and the default category, so no chip is highlighted while
  // BASEMAP is chosen. A category with the text "Children" but no id or icon becomes a chip with
  // the id "OTHER" and the icon "extras". `choose` then receives "OTHER" too.
  const chips = (categories ?? []).flatMap(category =>
    category?.text && category.id !== BASEMAP
      ? [{ id: category.id || 'OTHER', icon: category.icon || 'extras', text: category.text }]
      : [],
  );
  // Without chips nothing is mounted, so the row fades in when the categories arrive later.
  if (chips.length === 0) return null;

  // The outer view fades on mounting and unmounting, and the inner view fades with `isGone`. Both
  // animate the opacity, so they are separate views. An invisible row would still take touches,
  // which is why `pointerEvents` changes as well.
  return (
    <Animated.View
      entering={appear}
      exiting={disappear}
      style={{
        position: 'absolute',
        top: insets.top + 44 + (isTablet ? TABLET_EXTRA : 0),
        left: 0,
        right: 0,
        pointerEvents: isGone ? 'none' : 'auto',
      }}
    >
      <Animated.View style={fade}>
        <Background isCovered={isGone}>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={{ gap: space.s, padding: space.l - BASELINE_INSET }}
          >
            {chips.map(({ id, icon, text }) => (
              <Chip
                key={id}
                icon={icon as IconName}
                text={text}
                isChosen={id === chosen}
                onPress={() => choose(id)}
              />
            ))}
          </ScrollView>
        </Background>
      </Animated.View>
    </Animated.View>
  );
}

interface ChipProps {
  icon: IconName;
  text: string;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Draws one category. When it is chosen, the gradient comes last in the style array, after the
 * white background, and the icon and text turn white to stand out from it.
 */
function Chip({ icon, text, isChosen, onPress }: ChipProps) {
  const { colors, space } = useTheme();
  const { ORX } = useBrand();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const stops = [colors.gradientPrimary1, colors.gradientPrimary2, colors.gradientPrimary3];
  // The same colour twice gives an even fill while still going through `gradient`.
  const fill = isDark && ORX ? [colors.light, colors.light] : stops;
  return (
    <TovemaPressable
      role="button"
      // React Native doesn't support `aria-pressed` on phones, so only browsers get it.
      {...(Platform.OS === 'web' ? { 'aria-pressed': isChosen } : { 'aria-selected': isChosen })}
      hitSlop={4}
      onPress={onPress}
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          gap: space.s,
          height: BUTTON_THICKNESS,
          paddingHorizontal: space.m,
          borderRadius: BUTTON_THICKNESS / 2,
          backgroundColor: colors.white,
          boxShadow: isDark ? undefined : '0px 3px 6px rgba(0, 0, 0, 0.08)',
        },
        isChosen && gradient(100, ...fill),
      ]}
    >
      <CustomIcon name={icon} size="s" color={isChosen ? 'white' : 'primary'} />
      <Text bold color={isChosen ? 'white' : 'black'}>
        {text}
      </Text>
    </TovemaPressable>
  );
}
