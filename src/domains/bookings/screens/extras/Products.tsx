import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { sanitizePhone } from '@/core/contact';
import type { RootRoutes } from '@/core/routes';
import { hasFailed } from '@/data/failures';
import { ExtrasSlider } from '@/domains/park';
import { useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { useGetPark } from '@/records/park';
import { useGetReservation } from '@/records/reservation';
import { Button } from '@/ui/buttons/Button';
import { LoadingFailed } from '@/ui/content/LoadingFailed';
import { Shadow } from '@/ui/effects/Shadow';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { BlockTitle } from '@/ui/text/BlockTitle';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';

/** Lists the booked extras, and lets the guest add more. */
export function Products({ route }: { route: RouteProp<RootRoutes, 'Products'> }) {
  const bookingReference = route.params?.bookingReference;
  const text = useText();
  const { colors, space } = useTheme();
  const navigation = useNavigation();
  const { logEvent, logScreenView } = useMetrics();
  const query = useGetReservation({ bookingReference, includeMeta: false });
  const reservation = query.data;
  const { data: park } = useGetPark({ parkCodeOverride: reservation?.parkCode });
  const hasStarted = reservation?.holidayStarted === true;

  useFocusEffect(
    useCallback(() => {
      logScreenView('Products');
      logEvent('ExtraList');
    }, [logEvent, logScreenView]),
  );

  // During the stay, the guest calls the reception to add extras. Before the arrival, the guest
  // adds them on the booking's web page.
  const phone = sanitizePhone(park?.phone);
  const address = hasStarted ? phone && `tel:${phone}` : reservation?.pendingPaymentUrl;
  const addExtras = () => {
    if (!address) return;
    logEvent('ExtraAddExtras', { method: hasStarted ? 'phone' : 'web' });
    links.open(address);
  };

  return (
    <ScreenContainer>
      <StickyHeader
        title={text('app.actionpad.extras').replaceAll('\n', ' ')}
        showClose
        navigation={navigation}
      />
      <ScreenScrollContainer topPadding={false}>
        {!reservation && hasFailed(query) && <LoadingFailed query={query} />}
        <ExtrasSlider bookingReference={bookingReference} />
        <BlockTitle>{text('app.extra.noExtras')}</BlockTitle>
        <Text color="dark" style={{ marginTop: space.m, marginBottom: space.xl, lineHeight: 26 }}>
          {text(
            hasStarted
              ? 'app.extra.addFootnoteDuringHoliday'
              : 'app.extra.addFootnoteBeforeHoliday',
          )}
        </Text>
        <Shadow>
          <Button
            testID="add-extras"
            role="link"
            disabled={!address}
            onPress={addExtras}
            style={{ backgroundColor: colors.white }}
          >
            <Button.Text color="tertiary">
              {text(hasStarted ? 'app.extra.callReception' : 'app.extra.add')}
            </Button.Text>
            <Button.Icon name="exit-app" color="tertiary" />
          </Button>
        </Shadow>
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}
