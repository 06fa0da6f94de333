import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Platform } from 'react-native';
import { touched } from '@/platform/firstScreen';
import { StickyBottomBar } from '@/ui/bars/StickyBottomBar';
import { StickySideBar } from '@/ui/bars/StickySideBar';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { DoubleTapGuardOnStep } from '@/ui/screen/DoubleTapGuard';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { TabBarLabel } from './TabBarIcon';
import { BirthdayBalloons, FestiveRain } from './TabOverlays';

const toTestId = (name: string) => name.replace(/([a-z])([A-Z])/g, '$1-$2').toLowerCase();

/** Shows the tab bar at the bottom, or on the left in landscape. */
export function CustomTabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const { colors } = useTheme();
  const { isLandscape } = useScreenSize();
  const Bar = isLandscape ? StickySideBar : StickyBottomBar;

  const buttons = state.routes.map((route, index) => {
    const options = descriptors[route.key]?.options;
    const focused = state.index === index;
    const label = options?.title ?? route.name;
    const press = () => {
      touched();
      const event = navigation.emit({
        type: 'tabPress',
        target: route.key,
        canPreventDefault: true,
      });
      if (!focused && !event.defaultPrevented) {
        navigation.navigate(route.name, {}, { merge: true });
      }
    };
    return (
      <TovemaPressable
        key={route.key}
        onPress={press}
        onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
        activeOpacity={1}
        // Browsers get `aria-current`, because `aria-selected` isn't allowed on a button there.
        {...(Platform.OS === 'web'
          ? { 'aria-current': focused ? 'page' : undefined }
          : { 'aria-selected': focused })}
        aria-label={options?.tabBarAccessibilityLabel ?? label}
        testID={toTestId(route.name)}
        style={{
          alignItems: 'center',
          justifyContent: 'center',
          ...(isLandscape ? { minHeight: 64, width: '100%' } : { flex: 1 }),
        }}
      >
        {options?.tabBarIcon?.({ focused, color: colors.gray, size: 24 })}
        {!isLandscape && label !== '' && <TabBarLabel focused={focused} label={label} />}
      </TovemaPressable>
    );
  });

  return (
    <>
      <FestiveRain />
      <Bar isBottomTabs>
        {buttons}
        {/* Ignores a late tap when the Key tab appears and moves the other tabs. */}
        <DoubleTapGuardOnStep step={String(buttons.length)} />
      </Bar>
      <BirthdayBalloons />
    </>
  );
}
