import { Text } from '@/app/components/text/Text';
import { useTheme } from '@/app/components/theme/ThemeProvider';
import { navigateAsync } from '@/app/core/navigation';
import { useText } from '@/app/i18n/texts';

export function KeyIssuesLink({ parkCode }: { parkCode: string }) {
  const text = useText();
  const { space } = useTheme();
  return (
    <Text
      bold
      color="tertiary"
      role="link"
      onPress={() => void navigateAsync('KeyDoesNotWork', { parkCode })}
      style={{ marginTop: space.xl, alignSelf: 'flex-start' }}
    >
      {text('app.key.activeKeyActions.instructions.keyInstructions.keyIssues')}
    </Text>
  );
}
