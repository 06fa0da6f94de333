import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import type { ComponentType } from 'react';
import { Platform, Pressable, View } from 'react-native';
import { useText } from '@/i18n/texts';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { Loader } from '@/ui/illustrations/Loader';
import { swipedPage } from '@/ui/screen/swipedPage';
import { Text } from '@/ui/text/Text';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { BOTTOM_TAB_BAR_HEIGHT } from '@/ui/theme/scales';
import { useBrand, useTheme } from '@/ui/theme/ThemeProvider';
import type { ColorKey } from '@/ui/theme/themes';

const Tabs = createMaterialTopTabNavigator();

const BAR_HEIGHT = 40;

interface Props {
  /** `name` is the route's name, and `label` the text that the guest reads. */
  tabs: { name: string; label: string }[];
  component: ComponentType;
}

/** Shows tabs that the guest can swipe or change with the arrows beside the title. */
export function TopTabNavigatorWithArrows({ tabs, component }: Props) {
  const { colors } = useTheme();
  return (
    <Tabs.Navigator
      // The back button closes the screen instead of returning to the tab that the guest viewed
      // before.
      backBehavior="none"
      tabBar={props => <Arrows {...props} />}
      screenOptions={{
        lazy: true,
        lazyPreloadDistance: Platform.OS === 'ios' ? 2 : 0,
        lazyPlaceholder: () => (
          <>
            <TabTopHeader label="" />
            <PageLoader />
          </>
        ),
        sceneStyle: swipedPage(colors.canvas),
      }}
    >
      {tabs.map(({ name, label }) => (
        <Tabs.Screen key={name} name={name} component={component} options={{ title: label }} />
      ))}
    </Tabs.Navigator>
  );
}

export const PageLoader = () => (
  <View
    style={{
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: 120,
      paddingBottom: BOTTOM_TAB_BAR_HEIGHT,
    }}
  >
    <Loader />
  </View>
);

function useArrowColors(): { on: ColorKey; off: ColorKey } {
  const { ORX } = useBrand();
  if (useSelectedAppearanceMode() === 'dark') {
    return { on: ORX ? 'light' : 'black', off: 'gradientGray2_1' };
  }
  return ORX ? { on: 'primary', off: 'gradientGray2_1' } : { on: 'dark', off: 'light' };
}

/**
 * Shows an arrow on each side of the current tab's title. Touches between the arrows reach the
 * content below.
 */
function Arrows({ state, navigation }: MaterialTopTabBarProps) {
  const text = useText();
  const { space } = useTheme();
  const colors = useArrowColors();
  const arrow = (icon: 'back' | 'forward', step: 1 | -1) => {
    const target = state.routes[state.index + step];
    return (
      <Pressable
        role="button"
        testID={`${icon}-day`}
        aria-label={text(step > 0 ? 'app.general.next' : 'app.general.previous')}
        disabled={!target}
        onPress={() => target && navigation.navigate(target.name)}
        style={({ pressed }) => ({
          height: 60,
          paddingHorizontal: space.l,
          justifyContent: 'center',
          transform: [{ scale: pressed ? 0.75 : 1 }],
        })}
      >
        <CustomIcon name={icon} color={target ? colors.on : colors.off} />
      </Pressable>
    );
  };
  return (
    <View
      // `pointerEvents` is a prop here, because browsers ignore "box-none" in a style.
      pointerEvents="box-none"
      style={{
        position: 'absolute',
        top: 0,
        left: 0,
        right: 0,
        zIndex: 2,
        height: BAR_HEIGHT,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
      }}
    >
      {arrow('back', -1)}
      {arrow('forward', 1)}
    </View>
  );
}

export function TabTopHeader({ label }: { label: string }) {
  const { colors } = useTheme();
  const { ORX } = useBrand();
  return (
    <View
      style={{
        height: BAR_HEIGHT,
        justifyContent: 'center',
        zIndex: 1,
        elevation: 5,
        backgroundColor: colors.white,
        boxShadow: `0px 2px 6px ${colors.shade}`,
      }}
    >
      <Text
        size="s"
        bold
        center
        role="heading"
        color={ORX ? 'black' : 'dark'}
        style={{ letterSpacing: Platform.OS === 'android' ? 0.1 : -0.2 }}
      >
        {label}
      </Text>
    </View>
  );
}
