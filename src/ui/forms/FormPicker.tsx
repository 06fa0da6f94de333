import { Picker } from '@react-native-picker/picker';
import { type ReactNode, useState } from 'react';
import { Platform, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { TovemaPressable } from '../buttons/TovemaPressable';
import { CustomIcon } from '../icons/CustomIcon';
import { Text } from '../text/Text';
import { useSelectedAppearanceMode } from '../theme/appearance';
import { useTheme } from '../theme/ThemeProvider';
import { PickerWindow } from './PickerWindow';

type Value = string | number;

interface Props<V extends Value> {
  /** Selected value. If no item has it, the first item is shown. */
  value?: V;
  items: { value: V; label: string }[];
  onValueChange: (value: V) => void;
  'aria-label': string;
  border?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Lets the guest select an item with the native picker of the phone or the browser. */
export function FormPicker<V extends Value>({
  value,
  items,
  onValueChange,
  border = false,
  style,
  'aria-label': name,
}: Props<V>) {
  const { colors, fonts, fontSizes, space } = useTheme();
  const colorScheme = useSelectedAppearanceMode() === 'dark' ? 'dark' : 'light';
  const shown = Math.max(
    0,
    items.findIndex(item => item.value === value),
  );
  const choose = (index: number) => {
    const item = items[index];
    // Ignores an item that is already selected, because Android reports it when the picker appears.
    if (item && index !== shown) onValueChange(item.value);
  };
  const frame: ViewStyle = {
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.light,
    backgroundColor: colors.white,
  };
  const select = {
    height: '100%',
    paddingLeft: space.l,
    paddingRight: 42,
    borderWidth: 0,
    borderRadius: 8,
    backgroundColor: 'transparent',
    outlineColor: colors.primary,
    fontFamily: fonts.bodyRegular,
    fontSize: fontSizes.m.fontSize,
    appearance: 'none',
    textOverflow: 'ellipsis',
    // Sets the colours of the browser's option list.
    colorScheme,
  };
  // Android chooses the background of the list by the system's dark mode, and not by the app's.
  // Without a colour from the app, Android also chooses a text colour that is legible on this
  // background.
  const color = Platform.OS === 'android' ? undefined : colors.black;
  const options = items.map(({ label }, index) => (
    <Picker.Item key={index} label={label} value={index} color={color} />
  ));

  return (
    <View style={[{ height: 50, justifyContent: 'center' }, border && frame, style]}>
      {Platform.OS === 'ios' ? (
        <WheelField name={name} label={items[shown]?.label} shown={shown} choose={choose}>
          {options}
        </WheelField>
      ) : (
        <Picker
          aria-label={name}
          accessibilityLabel={name}
          selectedValue={shown}
          onValueChange={(_, index) => choose(index)}
          dropdownIconColor={colors.tertiary}
          style={{ color: colors.black, ...(Platform.OS === 'web' && (select as TextStyle)) }}
        >
          {options}
        </Picker>
      )}
      {Platform.OS !== 'android' && (
        <View style={{ position: 'absolute', right: space.l, pointerEvents: 'none' }}>
          <CustomIcon name="chevron-down" size="s" color="tertiary" />
        </View>
      )}
    </View>
  );
}

interface WheelFieldProps {
  name: string;
  label?: string;
  shown: number;
  choose: (index: number) => void;
  children: ReactNode;
}

/**
 * Shows a field that opens the picker in a popup. Only iOS needs this, because its picker is a
 * large wheel.
 */
function WheelField({ name, label, shown, choose, children }: WheelFieldProps) {
  const { space } = useTheme();
  const [turned, setTurned] = useState<number>();
  const close = () => setTurned(undefined);
  return (
    <>
      <TovemaPressable
        aria-label={name}
        aria-valuetext={label}
        onPress={() => setTurned(shown)}
        style={{ height: '100%', justifyContent: 'center', paddingLeft: space.l, paddingRight: 42 }}
      >
        <Text numberOfLines={1}>{label}</Text>
      </TovemaPressable>
      {turned !== undefined && (
        <PickerWindow
          name={name}
          onClose={close}
          onPick={() => {
            close();
            choose(turned);
          }}
        >
          <Picker
            testID="wheel"
            selectedValue={turned}
            onValueChange={(_, index) => setTurned(index)}
          >
            {children}
          </Picker>
        </PickerWindow>
      )}
    </>
  );
}
