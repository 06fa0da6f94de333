import {
  type ComponentRef,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
} from 'react';
import {
  Pressable,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { CustomIcon } from '../icons/CustomIcon';
import { Text } from '../text/Text';
import { useSelectedAppearanceMode } from '../theme/appearance';
import { useTheme } from '../theme/ThemeProvider';
import type { Theme } from '../theme/themes';

export type TextFieldHandle = ComponentRef<typeof TextInput>;

export interface TextFieldProps extends TextInputProps {
  ref?: Ref<TextFieldHandle>;
  isValid?: boolean;
  pointerEvents?: ViewProps['pointerEvents'];
  /** Rendered after the text, inside the field. */
  children?: ReactNode;
}

const frameOf = ({ colors, space }: Theme, isValid: boolean): ViewStyle => ({
  paddingHorizontal: space.l,
  borderRadius: 8,
  borderWidth: 1,
  borderColor: isValid ? colors.light : colors.attention,
  backgroundColor: colors.white,
});

const wordsOf = ({ colors, fonts, fontSizes }: Theme): TextStyle => ({
  color: colors.dark,
  fontFamily: fonts.bodyBold,
  fontSize: fontSizes.m.fontSize,
});

const WrongMark = ({ right }: { right: number }) => (
  <View style={{ position: 'absolute', right, bottom: 17 }}>
    <CustomIcon name="exclamation-mark" size="s" color="attention" pointerEvents="none" />
  </View>
);

interface FieldButtonProps {
  /** Label for screen readers, which contains the name and the value of the field. */
  'aria-label': string;
  value: string;
  isValid: boolean;
  testID?: string;
  onPress: () => void;
}

/** Looks like a text field, but opens a picker when it is pressed. */
export function FieldButton({ value, isValid, ...rest }: FieldButtonProps) {
  const theme = useTheme();
  return (
    <Pressable
      role="button"
      {...rest}
      style={[frameOf(theme, isValid), { height: 50, justifyContent: 'center' }]}
    >
      <Text numberOfLines={1} style={wordsOf(theme)}>
        {value}
      </Text>
      {!isValid && <WrongMark right={18} />}
    </Pressable>
  );
}

/**
 * Delay before a field with `autoFocus` gets the focus, in milliseconds. A field can't get the
 * focus while its screen is opening.
 */
const ARRIVAL = 100;

export function TextField({
  ref,
  isValid = false,
  multiline = false,
  editable = true,
  pointerEvents,
  autoFocus = false,
  textAlign,
  style,
  children,
  ...rest
}: TextFieldProps) {
  const theme = useTheme();
  const { colors } = theme;
  const isDark = useSelectedAppearanceMode() === 'dark';
  const input = useRef<TextFieldHandle>(null);

  useImperativeHandle(ref, () => input.current as TextFieldHandle);
  useEffect(() => {
    if (!autoFocus) return;
    const timer = setTimeout(() => input.current?.focus(), ARRIVAL);
    return () => clearTimeout(timer);
  }, [autoFocus]);

  return (
    <View style={{ pointerEvents, width: '100%' }}>
      <TextInput
        ref={input}
        allowFontScaling={false}
        multiline={multiline}
        numberOfLines={multiline ? 3 : 1}
        editable={editable}
        selectionColor={isDark ? colors.secondary : colors.gray}
        {...rest}
        style={[
          frameOf(theme, isValid),
          {
            width: '100%',
            height: multiline ? 120 : 50,
            paddingTop: multiline ? 16 : 0,
            // Removes the padding that Android adds below the text.
            paddingBottom: 0,
            ...(!editable && { backgroundColor: colors.canvas }),
            outlineColor: colors.primary,
            ...wordsOf(theme),
            textAlign,
            textAlignVertical: multiline ? 'top' : 'center',
          } satisfies TextStyle,
          style,
        ]}
      />
      {!multiline && !isValid && <WrongMark right={children ? 48 : 18} />}
      {children}
    </View>
  );
}
