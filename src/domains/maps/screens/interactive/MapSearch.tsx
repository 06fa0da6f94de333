import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, TextInput, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useMetrics } from '@/analytics/metrics';
import { now } from '@/core/clock';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { useText } from '@/i18n/texts';
import { RoundIconButton } from '@/ui/buttons/RoundIconButton';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { TABLET_EXTRA, titleTop } from '@/ui/headers/headerHeights';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { useGoBackHandler } from '@/ui/screen/useGoBackHandler';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { BASELINE_INSET } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';

/** Delay between the last typed character and the search, in milliseconds. */
const WAIT = 500;
/**
 * Time for which a search text has to stay unchanged before it is logged for analytics, in
 * milliseconds.
 */
const DWELL = 2000;
const HEIGHT = 40;

interface Props {
  isOpen: boolean;
  parkCode: string;
  onOpen: () => void;
  onClose: () => void;
  onSearch: (text: string) => void;
}

/** Shows a round button that expands into a search field. */
export function MapSearch({ isOpen, parkCode, onOpen, onClose, onSearch }: Props) {
  const message = useText();
  const { colors, space, fonts } = useTheme();
  const { width: screen, insets } = useScreenSize();
  const { isTablet } = useDeviceInfo();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const { logEvent } = useMetrics();
  const [text, setText] = useState('');
  const changed = useRef<number>(undefined);
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const focusesSoon = useRef(false);

  const search = useEffectEvent(onSearch);
  // Searches after a delay. Closing the search field cancels a search that hasn't started.
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => search(text), text ? WAIT : 0);
    return () => clearTimeout(timer);
  }, [isOpen, text]);
  useEffect(() => {
    if (isOpen && focusesSoon.current) input.current?.focus();
    focusesSoon.current = false;
  }, [isOpen]);

  const change = (next: string) => {
    if (changed.current && now() - changed.current > DWELL && text.length > 2) {
      logEvent('MapSearch', { park: parkCode, search_string: text });
    }
    if (next && next !== text) changed.current = now();
    setText(next);
  };
  const open = () => {
    focusesSoon.current = true;
    onOpen();
    logEvent('MapSearchBegin', { button: 'MenuBar' });
  };
  const close = () => {
    change('');
    Keyboard.dismiss();
    onClose();
  };
  useGoBackHandler(() => {
    if (isOpen) close();
    return isOpen;
  }, isOpen);

  const side = space.l - BASELINE_INSET;
  const grown = useAnimatedStyle(() => ({
    width: withTiming(isOpen ? screen - 2 * side : HEIGHT, { duration: 200 }),
  }));
  // Shows the search field by changing only its opacity. An `entering` animation would hide the
  // field at first, and browsers can't focus a hidden field.
  const shown = useAnimatedStyle(() => ({ opacity: withTiming(isOpen ? 1 : 0) }));
  const label = message('app.park.interactiveMap.searchPlaceholder');
  return (
    <Animated.View
      style={[
        {
          position: 'absolute',
          zIndex: 2,
          // Aligns the button with the close button of the header.
          top: titleTop(insets.top) + 5 + (isTablet ? TABLET_EXTRA / 2 : 0),
          right: side,
          height: HEIGHT,
          borderRadius: HEIGHT / 2,
          overflow: 'hidden',
          backgroundColor: colors.white,
        },
        grown,
      ]}
    >
      {isOpen ? (
        <Animated.View style={[{ flex: 1, flexDirection: 'row', alignItems: 'center' }, shown]}>
          <IconButton icon="back" label={message('app.onboarding.back')} onPress={close} />
          <TextInput
            ref={input}
            testID="map-search-field"
            aria-label={label}
            value={text}
            onChangeText={change}
            placeholder={label}
            placeholderTextColor={colors.gray}
            selectionColor={isDark ? colors.secondary : colors.gray}
            autoCorrect={false}
            returnKeyType="search"
            allowFontScaling={false}
            style={{
              flex: 1,
              // Overrides the minimum width of a text field in browsers, which is about 200 points.
              minWidth: 0,
              height: HEIGHT,
              padding: 0,
              fontFamily: fonts.bodyRegular,
              fontSize: 16,
              color: colors.black,
              // Hides the outline that browsers draw around a focused field, because here the whole
              // bar looks like the field.
              outlineStyle: 'solid',
              outlineColor: 'transparent',
            }}
          />
          {text !== '' && (
            <IconButton
              icon="close"
              label={message('app.general.close')}
              onPress={() => change('')}
            />
          )}
        </Animated.View>
      ) : (
        <View style={{ position: 'absolute', right: 0 }}>
          <RoundIconButton
            icon="search"
            iconColor="black"
            aria-label={label}
            testID="open-map-search"
            onPress={open}
          />
        </View>
      )}
    </Animated.View>
  );
}

interface IconButtonProps {
  icon: 'back' | 'close';
  label: string;
  onPress: () => void;
}

const IconButton = ({ icon, label, onPress }: IconButtonProps) => (
  <TovemaPressable
    role="button"
    aria-label={label}
    testID={`map-search-${icon}`}
    onPress={onPress}
    style={{ width: 44, height: HEIGHT, alignItems: 'center', justifyContent: 'center' }}
  >
    <CustomIcon name={icon} />
  </TovemaPressable>
);
