import { navigateAsync } from '@/core/navigation';
import type { RootRoutes } from '@/core/routes';
import { useText } from '@/i18n/texts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';

export function KeyIssuesLink({ parkCode, bookingReference }: RootRoutes['KeyDoesNotWork']) {
  const text = useText();
  const { space } = useTheme();
  return (
    <Text
      bold
      color="tertiary"
      role="link"
      onPress={() => void navigateAsync('KeyDoesNotWork', { parkCode, bookingReference })}
      style={{ marginTop: space.xl, alignSelf: 'flex-start' }}
    >
      {text('app.key.activeKeyActions.instructions.keyInstructions.keyIssues')}
    </Text>
  );
}
