import {
  type ComponentRef,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
} from 'react';
import { TextInput, type TextInputProps, type TextStyle, View, type ViewProps } from 'react-native';
import { CustomIcon } from '../icons/CustomIcon';
import { useSelectedAppearanceMode } from '../theme/appearance';
import { useTheme } from '../theme/ThemeProvider';

export type TextFieldHandle = ComponentRef<typeof TextInput>;

export interface TextFieldProps extends TextInputProps {
  ref?: Ref<TextFieldHandle>;
  isValid?: boolean;
  pointerEvents?: ViewProps['pointerEvents'];
  /** Stand after the input, inside the field. */
  children?: ReactNode;
}

/** A field that is still moving into view takes no focus. */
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
  const { colors, fonts, fontSizes, space } = useTheme();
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
          {
            width: '100%',
            height: multiline ? 120 : 50,
            paddingHorizontal: space.l,
            paddingTop: multiline ? 16 : 0,
            borderRadius: 8,
            borderWidth: 1,
            borderColor: isValid ? colors.light : colors.attention,
            backgroundColor: editable ? colors.white : colors.canvas,
            color: colors.dark,
            outlineColor: colors.primary,
            fontFamily: fonts.bodyBold,
            fontSize: fontSizes.m.fontSize,
            textAlign,
            textAlignVertical: multiline ? 'top' : 'center',
          } satisfies TextStyle,
          style,
        ]}
      />
      {!multiline && !isValid && (
        <View style={{ position: 'absolute', right: children ? 48 : 18, bottom: 17 }}>
          <CustomIcon name="exclamation-mark" size="s" color="attention" pointerEvents="none" />
        </View>
      )}
      {children}
    </View>
  );
}
