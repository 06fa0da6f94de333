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
  /** One that no item has shows the first item. */
  value?: V;
  items: { value: V; label: string }[];
  onValueChange: (value: V) => void;
  /** What is chosen here, for those who can't see the label above it. */
  'aria-label': string;
  border?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A field that opens the platform's own list. */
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
    // Android reports also what it shows by itself.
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
    // Of the list that it opens.
    colorScheme,
  };
  // Android's list follows the system's light or dark, not the app's: so do its words.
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

/** On iOS the platform's list is a wheel, which wants a window of its own. */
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
