import { createContext, useContext, useEffect, useRef } from 'react';
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { CustomIcon, type CustomIconProps } from '../icons/CustomIcon';
import { DOUBLE_TAP_MS } from '../screen/DoubleTapGuard';
import { type KitTextProps, Text } from '../text/Text';
import { useTheme } from '../theme/ThemeProvider';
import type { ColorKey, Palette } from '../theme/themes';
import { TovemaPressable, type TovemaPressableProps } from './TovemaPressable';

type ButtonType = 'primary' | 'secondary' | 'tertiary' | 'transparent' | 'transparentLogin';

const ButtonContext = createContext<ButtonType | null>(null);

export function useButtonContext() {
  const type = useContext(ButtonContext);
  if (!type)
    throw new Error('Button compound components cannot be rendered outside the Button component');
  return type;
}

const padding: ViewStyle = { paddingVertical: 8, paddingHorizontal: 16 };

const looks: Record<ButtonType, (colors: Palette) => ViewStyle> = {
  primary: colors => ({ backgroundColor: colors.tertiary, justifyContent: 'center' }),
  secondary: () => ({}),
  tertiary: colors => ({
    ...padding,
    borderWidth: 1,
    borderColor: colors.light,
    flexDirection: 'column',
    marginRight: 12,
  }),
  transparent: colors => ({
    ...padding,
    backgroundColor: 'transparent',
    borderWidth: 1,
    borderColor: colors.white,
    justifyContent: 'center',
  }),
  transparentLogin: colors => ({
    backgroundColor: '#00000030',
    borderWidth: 1,
    borderColor: colors.white,
    justifyContent: 'center',
  }),
};

interface ButtonProps extends TovemaPressableProps {
  type?: ButtonType;
}

/**
 * Returns a press handler that ignores the second tap of a double tap. This tap can come before the
 * button is rendered as disabled.
 */
function useOnce(press: ButtonProps['onPress'], isOff: boolean): ButtonProps['onPress'] {
  const last = useRef(-DOUBLE_TAP_MS);
  // Forgets the last tap when the button is disabled, so that the next tap counts as soon as the
  // button is enabled again.
  useEffect(() => {
    if (isOff) last.current = -DOUBLE_TAP_MS;
  }, [isOff]);
  return event => {
    if (performance.now() - last.current < DOUBLE_TAP_MS) return;
    press?.(event);
    last.current = performance.now();
  };
}

export function Button({ type = 'primary', style, onPress, ...rest }: ButtonProps) {
  const { colors } = useTheme();
  const press = useOnce(onPress, Boolean(rest.disabled || rest['aria-busy']));
  const body: ViewStyle = {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    // Keeps a label of two lines away from the edges.
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: colors.white,
    ...looks[type](colors),
    ...(rest.disabled && { opacity: 0.4 }),
  };
  return (
    <ButtonContext.Provider value={type}>
      <TovemaPressable
        {...rest}
        onPress={rest.onPressIsWorklet ? onPress : press}
        style={[body, style]}
      />
    </ButtonContext.Provider>
  );
}

/**
 * Returns the colour of text and icons on a coloured button. In the dark Christmas theme,
 * `tertiary` is red and has a text colour of its own, `primaryButtonText`.
 */
export const labelColorOn = (background: ColorKey, colors: Palette): ColorKey =>
  background === 'tertiary' && colors.primaryButtonText ? 'primaryButtonText' : 'white';

function ButtonText({ style, ...rest }: KitTextProps) {
  const type = useButtonContext();
  const { colors } = useTheme();
  const fillsRow = type === 'secondary' || type === 'transparentLogin';
  const color = {
    primary: labelColorOn('tertiary', colors),
    secondary: 'gray' as const,
    tertiary: 'gray' as const,
    transparent: 'white' as const,
    transparentLogin: 'gray' as const,
  }[type];
  const label: TextStyle = {
    lineHeight: 26,
    paddingHorizontal: 4,
    paddingVertical: 2,
    textDecorationLine: 'none',
    ...(fillsRow && { flex: 1 }),
  };
  return <Text bold center color={color} {...rest} style={[label, style]} />;
}

function ButtonIcon({ style, ...rest }: CustomIconProps) {
  return <CustomIcon size="s" {...rest} style={[style, { margin: 4 }]} />;
}

function ButtonActivityIndicator(props: ActivityIndicatorProps) {
  return <ActivityIndicator size="small" color="white" {...props} />;
}

Button.Text = ButtonText;
Button.Icon = ButtonIcon;
Button.ActivityIndicator = ButtonActivityIndicator;
