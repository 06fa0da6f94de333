import type { StyleProp, ViewStyle } from 'react-native';
import { useText } from '@/i18n/texts';
import { useBottomSheet } from '../sheet/BottomSheetProvider';
import { Text } from '../text/Text';
import { spaceDefaults } from '../theme/scales';
import { TovemaPressable } from './TovemaPressable';

interface Props {
  /** Called when the guest presses the button. By default, the button closes the bottom sheet. */
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows a text button that leaves a form without saving. */
export function CancelLink({ onPress, disabled = false, style }: Props) {
  const text = useText();
  const { closeBottomSheet, isCloseable } = useBottomSheet();
  const isDisabled = disabled || (!onPress && !isCloseable);
  return (
    <TovemaPressable
      hitSlop={12}
      disabled={isDisabled}
      onPress={onPress ?? closeBottomSheet}
      style={[
        { alignSelf: 'center', marginTop: spaceDefaults.l },
        isDisabled && { opacity: 0.4 },
        style,
      ]}
    >
      <Text color="gray" bold>
        {text('app.general.cancel')}
      </Text>
    </TovemaPressable>
  );
}
