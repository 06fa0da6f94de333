import { useNavigation } from '@react-navigation/native';
import { Fragment, useRef } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useText } from '@/i18n/texts';
import { useGetReservation } from '@/records/reservation';
import type { ReservationRecord } from '@/records/reservationRecord';
import type { BookingEntry } from '@/records/rules/reservationSets';
import { type PressableHandle, TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { LoadingFailed } from '@/ui/content/LoadingFailed';
import { Shadow } from '@/ui/effects/Shadow';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { ItemDivider } from '@/ui/lists/ListItems';
import { Text } from '@/ui/text/Text';
import { BASELINE_INSET, spaceDefaults } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useHasOwnApp } from '../data/ownApp';
import { useRebooking } from '../data/useRebooking';
import { BookingCardAccommodation } from './BookingCardAccommodation';
import { CardPicture } from './CardPicture';
import { RemoveSharedBooking } from './RemoveSharedBooking';

export type BookingCardType = 'Active' | 'Past' | 'Cancelled' | 'Onboarding';

interface Props {
  /**
   * Bookings on this card. There are several if the guest has booked several accommodations
   * together. The first one is the main booking.
   */
  reservations: (BookingEntry | ReservationRecord)[];
  type: BookingCardType;
  /** Shows the card with the given data, and doesn't load the booking's own record. */
  useMock?: boolean;
}

/**
 * Delay between the highlights of two rows, in milliseconds. Pressing the card's image highlights
 * the rows one after another, so that the guest notices them.
 */
const HINT_INTERVAL = 100;

export function BookingCard({ reservations, type, useMock = false }: Props) {
  const [first]: ReservationRecord[] = reservations;
  // The list of bookings contains all data for the card of a past or cancelled booking, so the card
  // loads no more data. Shared bookings (`META`) are an exception: the list contains only part of
  // their data.
  const isOver = (type === 'Past' || type === 'Cancelled') && first?.type !== 'META';
  if (!useMock && !isOver) return <AskedCard reservations={reservations} type={type} />;
  return first?.parkCode ? <Card {...{ reservations, type }} leading={first} isKnown /> : null;
}

function AskedCard({ reservations, type }: Props) {
  const [first] = reservations;
  const record = useGetReservation({ bookingReference: first?.bookingReference });
  // The park of a shared booking, and whether it is cancelled, are known only after the booking's
  // own record is loaded.
  if (record.data?.parkCode) {
    const isOff = record.data.status === 'CANCELLED';
    return (
      <Card reservations={reservations} type={isOff ? 'Cancelled' : type} leading={record.data} />
    );
  }
  if (first?.type !== 'META')
    return record.errorUpdateCount > 0 && <LoadingFailed query={record} />;
  return <LostSharedBooking bookingReference={first.bookingReference ?? ''} record={record} />;
}

interface CardProps extends Props {
  leading: ReservationRecord;
  /**
   * True if the list of bookings contains all data that the card needs. If not, each row loads the
   * record of its booking.
   */
  isKnown?: boolean;
}

function Card({ reservations, type, leading, isKnown = false }: CardProps) {
  const { colors } = useTheme();
  const { navigate } = useNavigation();
  const { hasOwnApp } = useHasOwnApp(leading.parkCode);
  const lines = useRef<(PressableHandle | null)[]>([]);
  const { bookingReference, parkCode } = leading;
  const isPast = type === 'Past';
  const body: ViewStyle = {
    overflow: 'hidden',
    // This colour is visible as a thin line between the accommodations.
    backgroundColor: colors.canvas,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    borderBottomLeftRadius: isPast ? 0 : 12,
    borderBottomRightRadius: isPast ? 0 : 12,
  };
  const picture = <CardPicture leading={leading} type={type} />;
  const accommodations = reservations.map((member, index) => (
    <Fragment key={member.bookingReference}>
      {index > 0 && <ItemDivider />}
      <BookingCardAccommodation
        ref={line => {
          lines.current[index] = line;
        }}
        total={reservations.length}
        accommodation={member}
        leading={leading}
        isKnown={isKnown}
        type={type}
        hasOwnApp={hasOwnApp}
      />
    </Fragment>
  ));
  const hintAllLines = () => {
    for (const index of reservations.keys()) {
      setTimeout(() => lines.current[index]?.hint(), index * HINT_INTERVAL);
    }
  };

  return (
    <View style={{ marginHorizontal: -BASELINE_INSET, marginBottom: spaceDefaults.l }}>
      <Shadow>
        {reservations.length > 1 ? (
          <View testID="booking-card" role="group" style={body}>
            {/* The rows below the image open a booking, but the image doesn't. Pressing it
                highlights the rows, so that the guest notices them. Screen readers skip the
                image. */}
            <TovemaPressable role="none" tabIndex={-1} activeOpacity={1} onPress={hintAllLines}>
              {picture}
            </TovemaPressable>
            {accommodations}
          </View>
        ) : (
          <TovemaPressable
            testID="booking-card"
            onPress={() => bookingReference && navigate('Reservation', { bookingReference })}
            style={body}
          >
            {picture}
            {accommodations}
          </TovemaPressable>
        )}
        {isPast && <RebookLink parkCode={parkCode} />}
      </Shadow>
    </View>
  );
}

interface LostProps {
  bookingReference: string;
  record: ReturnType<typeof useGetReservation>;
}

/** Shows a shared booking that can't be loaded, with a button that removes it. */
function LostSharedBooking({ bookingReference, record }: LostProps) {
  const text = useText();
  const isGone = record.isSuccess && !record.isFetching;
  if (!isGone && record.errorUpdateCount === 0) return null;
  return (
    <View testID="lost-booking" style={{ marginVertical: spaceDefaults.l }}>
      {isGone ? (
        <Text color="dark" center>
          {text('app.reservations.sharedBookingGone')}
        </Text>
      ) : (
        <LoadingFailed query={record} />
      )}
      <RemoveSharedBooking bookingReference={bookingReference} />
    </View>
  );
}

function RebookLink({ parkCode }: Pick<ReservationRecord, 'parkCode'>) {
  const { colors } = useTheme();
  const { label, rebook } = useRebooking(parkCode);
  return (
    <TovemaPressable
      role="link"
      onPress={rebook}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        gap: spaceDefaults.s,
        minHeight: 44,
        marginTop: 1,
        backgroundColor: colors.white,
        borderBottomLeftRadius: 8,
        borderBottomRightRadius: 8,
      }}
    >
      <Text color="tertiary" bold>
        {label}
      </Text>
      <CustomIcon name="exit-app" color="tertiary" />
    </TovemaPressable>
  );
}
