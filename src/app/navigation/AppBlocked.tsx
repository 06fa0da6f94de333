import { useContext } from 'react';
import { sanitizePhone } from '@/app/core/contact';
import { useGetPark } from '@/app/records/park';
import { ParkContext } from '@/app/records/selectedPark';
import { useKeyStatus } from '@/domains/key';
import { links } from '@/platform/links';
import { Button } from '../components/buttons/Button';
import { Text } from '../components/text/Text';
import { useTheme } from '../components/theme/ThemeProvider';
import { useText } from '../i18n/texts';
import { BlockingScreen } from './BlockingScreen';

/** There are no parks, and without them nothing to show. */
export function AppBlocked() {
  const text = useText();
  const { colors } = useTheme();
  const { keyShown } = useKeyStatus({});
  // By its code: while the list of parks is missing, no park counts as selected.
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
            onPress={() => links.open(`tel:${phone}`, 'tel')}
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
