import { useState } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import { useText } from '@/i18n/texts';
import { Button } from '@/ui/buttons/Button';
import { Column } from '@/ui/screen/Column';
import { useCloseOwnSheet } from '@/ui/sheet/useCloseOwnSheet';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { endIdentitySession } from '../../data/identitySession';
import { useLogout } from '../../data/logout';

/**
 * Asks the guest to confirm the sign-out. The session at the identity provider is ended in the
 * background.
 */
export function LogoutConfirmationSheet({ username }: { username?: string | null }) {
  const { space } = useTheme();
  const text = useText();
  const closeSheet = useCloseOwnSheet();
  const { logEvent } = useMetrics();
  const { logout } = useLogout();
  const [isBusy, setIsBusy] = useState(false);

  const leave = async () => {
    setIsBusy(true);
    const ending = endIdentitySession();
    await logout();
    closeSheet();
    logEvent((await ending) ? 'LogoutSuccess' : 'LogoutError');
  };

  return (
    <Column>
      <View style={{ alignItems: 'center', marginHorizontal: space.l }}>
        <Text center style={{ maxWidth: '80%', marginVertical: space.l, lineHeight: 26 }}>
          {[text('app.login.logout.confirmation.text'), username].filter(Boolean).join('\n')}
        </Text>
        <Button disabled={isBusy} onPress={leave} style={{ width: '100%' }}>
          {isBusy ? (
            <Button.ActivityIndicator />
          ) : (
            <Button.Text>{text('app.login.logout.confirmation.positive')}</Button.Text>
          )}
        </Button>
        <Button type="transparent" onPress={closeSheet}>
          <Button.Text color="tertiary">{text('app.general.cancel')}</Button.Text>
        </Button>
      </View>
    </Column>
  );
}
