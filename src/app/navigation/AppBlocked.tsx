import { useContext } from 'react';
import { sanitizePhone } from '@/core/contact';
import { useKeyStatus } from '@/domains/key';
import { useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { ParkContext } from '@/records/ParkProvider';
import { useGetPark } from '@/records/park';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { BlockingScreen } from './BlockingScreen';

/** Blocks the app when the list of parks can't be loaded. */
export function AppBlocked() {
  const text = useText();
  const { colors } = useTheme();
  const { keyShown } = useKeyStatus({});
  // Uses the stored park code, because `useSelectedPark` returns no park while the list of parks is
  // missing.
  const { data: park } = useGetPark({ parkCodeOverride: useContext(ParkContext) });
  const phone = sanitizePhone(park?.phone);

  return (
    <BlockingScreen
      name="AppBlocked"
      title={text('app.blocked.title')}
      description={text('app.blocked.description')}
      textShare={0.6}
      button={
        phone && (
          <Button
            onPress={() => links.open(`tel:${phone}`)}
            style={{ backgroundColor: 'transparent', borderWidth: 1, borderColor: colors.light }}
          >
            <Button.Icon name="call" size="s" color="tertiary" />
            <Button.Text color="tertiary">{text('app.extra.callReception')}</Button.Text>
          </Button>
        )
      }
    >
      {keyShown && <Text color="dark">{text('app.blocked.keyAvailable')}</Text>}
      <Text color="dark">{text('app.blocked.contact')}</Text>
    </BlockingScreen>
  );
}
