import { TovemaPressable, type TovemaPressableProps } from '../buttons/TovemaPressable';
import { Text } from '../text/Text';
import { useSelectedAppearanceMode } from '../theme/appearance';
import { gradient } from '../theme/gradient';
import { useBrand, useTheme } from '../theme/ThemeProvider';
import type { ColorKey } from '../theme/themes';

interface Props extends Omit<TovemaPressableProps, 'children'> {
  text: string;
  /** Small text above the main text. */
  superText?: string;
  selected?: boolean;
  width?: number;
  /** Makes the button as high as one with a `superText`. */
  higher?: boolean;
  bold?: boolean;
  textColor?: ColorKey;
}

/** Returns the background of a selected button, such as a `FormButton`. */
export function useChosenFill() {
  const { colors } = useTheme();
  const { ORX } = useBrand();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const { gradientPrimary1, gradientPrimary2, gradientPrimary3, light } = colors;
  return ORX && isDark
    ? { backgroundColor: light }
    : gradient(120, gradientPrimary1, gradientPrimary2, gradientPrimary3);
}

/** Shows a button for one of several options, such as a day or a time. */
export function FormButton({
  text,
  superText,
  selected = false,
  width = 84,
  higher = false,
  bold = selected,
  textColor = 'dark',
  disabled,
  style,
  ...rest
}: Props) {
  const { colors } = useTheme();
  const fill = useChosenFill();
  return (
    <TovemaPressable
      role="radio"
      aria-checked={selected}
      disabled={disabled}
      {...rest}
      style={[
        {
          width,
          height: superText || higher ? 72 : 56,
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: 12,
          backgroundColor: colors.white,
          opacity: disabled ? 0.4 : 1,
        },
        selected && fill,
        style,
      ]}
    >
      {superText && (
        <Text size="s" center numberOfLines={1} color={selected ? 'white' : 'dark'}>
          {superText}
        </Text>
      )}
      <Text center numberOfLines={1} bold={bold} color={selected ? 'white' : textColor}>
        {text}
      </Text>
    </TovemaPressable>
  );
}
