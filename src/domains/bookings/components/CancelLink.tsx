import { useText } from '@/i18n/texts';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';

/** The quiet way out, under a form's button. */
export function CancelLink({ onPress }: { onPress: () => void }) {
  const text = useText();
  const { space } = useTheme();
  return (
    <TovemaPressable
      hitSlop={12}
      onPress={onPress}
      style={{ alignSelf: 'center', marginTop: space.xl }}
    >
      <Text color="gray" bold>
        {text('app.general.cancel')}
      </Text>
    </TovemaPressable>
  );
}
