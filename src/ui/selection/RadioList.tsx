import { type Ref, useImperativeHandle, useState } from 'react';
import { type ImageRequireSource, type StyleProp, View, type ViewStyle } from 'react-native';
import { Circle } from 'react-native-svg';
import type { IconName } from '../icons/CustomIcon';
import { ListItems } from '../lists/ListItems';
import { Text } from '../text/Text';
import { useSelectedAppearanceMode } from '../theme/appearance';
import { useBrand, useTheme } from '../theme/ThemeProvider';
import type { ColorKey } from '../theme/themes';
import { BrandGradient } from './BrandGradient';

interface RadioButtonProps {
  selected: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows whether a radio button is selected. The row around it handles taps. */
export function RadioButton({ selected, style }: RadioButtonProps) {
  const { colors } = useTheme();
  const { brandSelect } = useBrand();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const gradient = [colors.gradientPrimary1, colors.gradientPrimary2, colors.gradientPrimary3];
  // Replaces Orlimont's gradient in dark mode, because its dark blue wouldn't be visible.
  const flat = [colors.light, colors.light, colors.light];
  return (
    <View
      aria-hidden
      style={[
        {
          width: 24,
          height: 24,
          borderRadius: 12,
          borderWidth: 1,
          borderColor: selected ? colors.primary : colors.light,
        },
        style,
      ]}
    >
      <BrandGradient
        width={24}
        height={24}
        stops={isDark ? brandSelect({ TVK: gradient, ORX: flat }) : gradient}
        x={12}
        y={12}
        reach={24}
        style={{ position: 'absolute', left: -1, top: -1 }}
        draw={fill => (
          <>
            {selected && <Circle cx={12} cy={12} r={12} fill={fill} />}
            <Circle cx={12} cy={12} r={6} fill={colors.white} />
          </>
        )}
      />
    </View>
  );
}

export interface RadioListItem<Value> {
  label: string;
  labelRight?: string;
  value: Value;
  icon?: IconName;
  iconImage?: ImageRequireSource;
  iconColor?: ColorKey;
  imageSize?: number;
  testId?: string;
}

export interface RadioListHandle {
  /** Selects a row without calling `onSelect`. The first row is 0. */
  setSelected(index: number): void;
}

interface Props<Value> {
  ref?: Ref<RadioListHandle>;
  items: RadioListItem<Value>[];
  onSelect: (value: Value) => void;
  title?: string;
  centerTitle?: boolean;
  /** Initially selected row. The first row is 1, and 0 selects none. */
  initialPosition?: number;
}

export function RadioList<Value>({
  ref,
  items,
  onSelect,
  title,
  centerTitle = false,
  initialPosition = 0,
}: Props<Value>) {
  const [selected, setSelected] = useState(initialPosition - 1);
  useImperativeHandle(ref, () => ({ setSelected }), []);

  return (
    <View role="radiogroup" aria-label={title}>
      {title && (
        <Text type="title" bold center={centerTitle}>
          {title}
        </Text>
      )}
      <ListItems
        items={items.map(({ label, labelRight, value, iconImage, ...row }, index) => ({
          ...row,
          id: String(index),
          title: label,
          rightTitle: labelRight,
          localImage: iconImage,
          role: 'radio',
          checked: index === selected,
          onPress() {
            setSelected(index);
            onSelect(value);
          },
          right: () => <RadioButton selected={index === selected} />,
        }))}
      />
    </View>
  );
}
