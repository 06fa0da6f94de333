import { View } from 'react-native';
import { useChosenFill } from '@/ui/booking/FormButton';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { CustomIcon, type IconName } from '@/ui/icons/CustomIcon';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';

const SIZE = 72;

interface Props {
  icon: IconName;
  label: string;
  selected: boolean;
  onPress: () => void;
  testID?: string;
}

/** Shows an allergy or diet that can be selected. */
export function AllergyButton({ icon, label, selected, onPress, testID }: Props) {
  const { colors, space } = useTheme();
  const fill = useChosenFill();
  return (
    <TovemaPressable
      role="checkbox"
      aria-checked={selected}
      testID={testID}
      onPress={onPress}
      style={{ width: SIZE, gap: space.s }}
    >
      <View
        style={[
          {
            height: SIZE,
            alignItems: 'center',
            justifyContent: 'center',
            borderRadius: 12,
            backgroundColor: colors.white,
          },
          selected && fill,
        ]}
      >
        <CustomIcon name={icon} size="l" color={selected ? 'white' : 'primary'} />
      </View>
      <Text
        center
        bold={selected}
        color={selected ? 'dark' : 'gray'}
        // Lets a long label extend into the gap between two tiles.
        style={{ marginHorizontal: -space.s }}
      >
        {label}
      </Text>
    </TovemaPressable>
  );
}
