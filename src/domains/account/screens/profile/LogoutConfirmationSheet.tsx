import { useState } from 'react';
import { View } from 'react-native';
import { useMetrics } from '@/app/analytics/metrics';
import { Button } from '@/app/components/buttons/Button';
import { Column } from '@/app/components/screen/Column';
import { useBottomSheet } from '@/app/components/sheet/BottomSheetProvider';
import { Text } from '@/app/components/text/Text';
import { useTheme } from '@/app/components/theme/ThemeProvider';
import { useIsShown } from '@/app/core/useIsShown';
import { useText } from '@/app/i18n/texts';
import { endIdentitySession } from '../../data/identitySession';
import { useLogout } from '../../data/logout';

/** Signs the guest out here and at the identity provider, for which nobody waits but the next sign-in. */
export function LogoutConfirmationSheet({ username }: { username?: string | null }) {
  const { space } = useTheme();
  const text = useText();
  const { closeBottomSheet } = useBottomSheet();
  const { logEvent } = useMetrics();
  const { logout } = useLogout();
  const [isBusy, setIsBusy] = useState(false);
  const isShown = useIsShown();

  const leave = async () => {
    setIsBusy(true);
    const ending = endIdentitySession();
    await logout();
    if (isShown.current) closeBottomSheet();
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
        <Button type="transparent" onPress={closeBottomSheet}>
          <Button.Text color="tertiary">{text('app.general.cancel')}</Button.Text>
        </Button>
      </View>
    </Column>
  );
}
