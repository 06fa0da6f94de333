import { type RouteProp, useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { useMetrics } from '@/app/analytics/metrics';
import { StickyBottomBar } from '@/app/components/bars/StickyBottomBar';
import { Button } from '@/app/components/buttons/Button';
import { TextContainer } from '@/app/components/content/TextContainer';
import { StickyImageHeader } from '@/app/components/headers/StickyImageHeader';
import { useStickyImageHeaderDimensions } from '@/app/components/headers/useStickyImageHeaderDimensions';
import { CustomIcon, type IconName } from '@/app/components/icons/CustomIcon';
import { ScreenScrollContainer } from '@/app/components/screen/ScreenScrollContainer';
import { Text } from '@/app/components/text/Text';
import { useBrand, useTheme } from '@/app/components/theme/ThemeProvider';
import { getCurrentUnix } from '@/app/core/clock';
import type { RootRoutes } from '@/app/core/routes';
import { useDeviceInfo } from '@/app/core/useDeviceInfo';
import { useText } from '@/app/i18n/texts';
import { links } from '@/platform/links';
import { useGetPark, useGetParks, useGetUnitTypes } from '../data/parks';
import type { ReservationRecord } from '../data/records';
import { useGetReservation } from '../data/reservation';
import { useGetReservations } from '../data/reservations';
import { getAccommodationCodeText } from '../rules/accommodationText';
import { getBookingStatusText } from '../rules/bookingStatus';
import { getRebookUrl } from '../rules/rebookUrl';
import { formatStay } from '../rules/stayDates';

/** Everything about one booking. */
export function Booking({ route }: { route: RouteProp<RootRoutes, 'Reservation'> }) {
  const { colors, space } = useTheme();
  const { isTablet } = useDeviceInfo();
  const text = useText();
  const { brand } = useBrand();
  const { bookingReference } = route.params;
  const { data: reservation, status } = useGetReservation({ bookingReference });
  const { data: unitTypes } = useGetUnitTypes({ parkCode: reservation?.parkCode });
  const unitType = unitTypes?.find(({ code }) => code && code === reservation?.accommodationCode);
  const { data: parks } = useGetParks();
  const parkName = parks?.find(({ id }) => id === reservation?.parkCode)?.name ?? '';
  const { data: park } = useGetPark({ parkCodeOverride: reservation?.parkCode });
  const { data: bookings } = useGetReservations();
  const isPast = bookings?.pastBookings.some(b => b.bookingReference === bookingReference);
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(event => {
    offset.set(event.contentOffset.y);
  });
  const header = useStickyImageHeaderDimensions('m');
  useBookingAnalytics(bookingReference);

  if (status === 'pending') {
    return (
      <View style={{ flex: 1, justifyContent: 'center', backgroundColor: colors.canvas }}>
        <ActivityIndicator size="large" color={colors.primary} />
      </View>
    );
  }
  const badge = getBookingStatusText(text, reservation?.status);
  const summary = reservation && (
    <BookingSummary reservation={reservation} parkName={parkName} unitType={unitType} />
  );
  return (
    <View style={{ flex: 1, backgroundColor: colors.canvas }}>
      <ScreenScrollContainer
        animated
        testID="booking-scroll-container"
        topPadding={false}
        forceBottomInset={isPast}
        onScroll={onScroll}
        contentContainerStyle={{ paddingTop: header.EXPANDED_HEADER_HEIGHT }}
      >
        {badge !== '' && (
          <Row icon="information-circular">
            <Text color="primary">{badge}</Text>
          </Row>
        )}
        {!isTablet && <TextContainer>{summary}</TextContainer>}
      </ScreenScrollContainer>
      <StickyImageHeader
        scrollOffset={offset}
        title={parkName}
        images={unitType?.images?.length ? unitType.images : park?.images?.slice(0, 1)}
        showFallbackImage
        size="m"
        titleOverImage={false}
        withGradient={false}
      >
        {isTablet && (
          <View
            style={{
              alignSelf: 'flex-end',
              width: '50%',
              height: '100%',
              justifyContent: 'center',
              padding: space.xl,
              backgroundColor: colors.white,
            }}
          >
            {summary}
          </View>
        )}
      </StickyImageHeader>
      {isPast && (
        <StickyBottomBar>
          <Button
            onPress={() => void links.open(getRebookUrl(text, brand, reservation?.parkCode))}
            style={{ flex: 1, backgroundColor: colors.secondary, margin: space.m }}
          >
            <Button.Text>
              {text(
                reservation?.parkCode === 'ORX'
                  ? 'app.reservation.past.bookAgainORX'
                  : 'app.reservation.past.bookAgainTVK',
              )}
            </Button.Text>
            <Button.Icon name="exit-app" size="s" color="white" />
          </Button>
        </StickyBottomBar>
      )}
    </View>
  );
}

/** True for the booking that the rest of the app is about. */
export function useIsCurrentReservation({ bookingReference = '' }: { bookingReference?: string }) {
  const { data } = useGetReservations();
  return data !== undefined && data.activeBookings[0]?.bookingReference === bookingReference;
}

function useBookingAnalytics(bookingReference?: string) {
  const { logEvent, logScreenView } = useMetrics();
  const isCurrent = useIsCurrentReservation({ bookingReference });
  useFocusEffect(useCallback(() => logScreenView('Reservation'), [logScreenView]));
  useEffect(() => {
    logEvent('ReservationShow', { bookingReference, isCurrent: isCurrent ? 'yes' : 'no' });
  }, [logEvent, bookingReference, isCurrent]);
}

interface SummaryProps {
  reservation: ReservationRecord;
  parkName: string;
  unitType?: Parameters<typeof getAccommodationCodeText>[3];
}

function BookingSummary({ reservation, parkName, unitType }: SummaryProps) {
  const text = useText();
  const accommodation = getAccommodationCodeText(
    text,
    getCurrentUnix(),
    reservation,
    unitType,
    true,
  );
  const guests = reservation.totalGuests || 1;
  return (
    <>
      <Text color="gray">{formatStay(reservation)}</Text>
      <Text type="title" size="xl" bold>
        {parkName}
      </Text>
      <Row icon="accommodation">
        {accommodation.number !== '' && <Text bold>{accommodation.number}</Text>}
        {accommodation.type && (
          <Text color={accommodation.number ? 'gray' : 'dark'}>{accommodation.type}</Text>
        )}
      </Row>
      <Row icon="reservation-details">
        <Text>{`${text('app.reservation.reservationNr')}: ${reservation.bookingReference ?? ''}`}</Text>
      </Row>
      {reservation.totalGuests !== undefined && (
        <Row icon="travel-group">
          <Text>{`${guests} ${text(guests > 1 ? 'app.forms.result.person_plural' : 'app.forms.result.person')}`}</Text>
        </Row>
      )}
    </>
  );
}

function Row({ icon, children }: { icon: IconName; children: ReactNode }) {
  const { space } = useTheme();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: space.m, marginTop: space.m }}>
      <CustomIcon name={icon} color="primary" />
      <View style={{ flex: 1 }}>{children}</View>
    </View>
  );
}
