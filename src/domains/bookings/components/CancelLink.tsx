import { TovemaPressable } from '@/app/components/buttons/TovemaPressable';
import { Text } from '@/app/components/text/Text';
import { useTheme } from '@/app/components/theme/ThemeProvider';
import { useText } from '@/app/i18n/texts';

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
