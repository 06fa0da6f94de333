import { useNavigation } from '@react-navigation/native';
import type { Ref } from 'react';
import { View } from 'react-native';
import { useArrivalTasks } from '@/domains/stay';
import { format, useText } from '@/i18n/texts';
import { useGetReservation } from '@/records/reservation';
import type { ReservationRecord } from '@/records/reservationRecord';
import type { BookingEntry } from '@/records/rules/reservationSets';
import { useGetUnitTypes } from '@/records/unitTypes';
import type { PressableHandle } from '@/ui/buttons/TovemaPressable';
import { CustomIcon, type IconName } from '@/ui/icons/CustomIcon';
import { ListItemSingle } from '@/ui/lists/ListItemSingle';
import { Text } from '@/ui/text/Text';
import { spaceDefaults } from '@/ui/theme/scales';
import type { ColorKey } from '@/ui/theme/themes';
import type { BookingCardType } from './BookingCard';

interface Props {
  ref?: Ref<PressableHandle>;
  /**
   * Number of accommodations on the card. If there is only one, the whole card is a button, and the
   * row isn't.
   */
  total: number;
  accommodation: BookingEntry | ReservationRecord;
  /** Main booking of the card. It is the first of the bookings that were made together. */
  leading: ReservationRecord;
  /**
   * True if the list of bookings contains all data that the row needs. If not, the row loads the
   * booking's own record.
   */
  isKnown: boolean;
  type: BookingCardType;
  hasOwnApp: boolean;
}

/** Shows an accommodation with its number, its type and the number of open tasks. */
export function BookingCardAccommodation(props: Props) {
  const text = useText();
  const { accommodation, leading, isKnown, type, hasOwnApp } = props;
  if (type === 'Cancelled') {
    const label = text('app.reservations.grouping.cancelled');
    const state = { icon: 'cancelled', text: label, bold: true } as const;
    return isKnown ? (
      <Row {...props} record={accommodation} label={state} />
    ) : (
      <AskedRow {...props} label={state} />
    );
  }
  if (leading.type === 'META') {
    const label = text('app.reservations.sharedBooking');
    return <AskedRow {...props} label={{ icon: 'travel-group', text: label, color: 'primary' }} />;
  }
  if (isKnown) return <Row {...props} record={accommodation} />;
  return type === 'Active' && !hasOwnApp ? <RowWithTasks {...props} /> : <AskedRow {...props} />;
}

interface RowProps extends Props {
  label?: LabelProps;
}

function RowWithTasks(props: Props) {
  const text = useText();
  const bookingReference = props.accommodation.bookingReference ?? undefined;
  const { data: reservation } = useGetReservation({ bookingReference });
  const { pendingTasks } = useArrivalTasks({ bookingReference });
  // A booking without `type` comes from the list of bookings, which doesn't contain the open tasks.
  if (!reservation?.type || !pendingTasks) return <Row {...props} record={reservation} />;
  const label =
    pendingTasks > 1
      ? format(text('app.launcher.openTasks'), pendingTasks)
      : text('app.launcher.openTask');
  const state = { icon: 'exclamation-mark-circular', text: label } as const;
  return <Row {...props} record={reservation} label={state} />;
}

function AskedRow(props: RowProps) {
  const { bookingReference } = props.accommodation;
  return <Row {...props} record={useGetReservation({ bookingReference }).data} />;
}

function Row({
  ref,
  total,
  accommodation,
  leading,
  type,
  record,
  label: state,
}: RowProps & { record?: ReservationRecord }) {
  const text = useText();
  const { navigate } = useNavigation();
  const { bookingReference, ...listed }: ReservationRecord = accommodation;
  const { data: unitTypes } = useGetUnitTypes({ parkCode: listed.parkCode || leading.parkCode });
  const accommodationCode = listed.accommodationCode || leading.accommodationCode;
  const unitType = unitTypes?.find(({ code }) => code && code === accommodationCode);
  const isCancelled = type === 'Cancelled';
  const isCamping = record?.unitTypeIndicator === 'CAMPING';
  const number = listed.unitCode || record?.unitCode;
  const title = number
    ? `${text(isCamping ? 'app.forms.labels.campingNumber' : 'app.forms.labels.houseNumber')} ${number}`
    : text(
        isCamping ? 'app.forms.labels.campingNumberUnknown' : 'app.forms.labels.houseNumberUnknown',
      );

  return (
    <ListItemSingle
      ref={ref}
      usePlaceholderImage
      useFallbackImage={false}
      item={{
        title,
        titleColor: isCancelled ? 'dark' : undefined,
        // A space keeps the height of the row until the name of the accommodation type is loaded.
        subtitle: unitType ? `${unitType.name ?? ''} ${unitType.code}` : ' ',
        image: unitType?.images?.[0],
        imageOpacity: isCancelled ? 0.4 : undefined,
        onPress:
          total > 1 && bookingReference
            ? () => navigate('Reservation', { bookingReference })
            : undefined,
        bottom: state && <BookingCardAccommodationLabel {...state} />,
      }}
    />
  );
}

interface LabelProps {
  text: string;
  icon: IconName;
  bold?: boolean;
  color?: ColorKey;
}

export function BookingCardAccommodationLabel({
  text,
  icon,
  bold,
  color = 'attention',
}: LabelProps) {
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: spaceDefaults.s }}>
      <CustomIcon name={icon} size="s" color={color} />
      <Text size="s" color={color} bold={bold}>
        {text}
      </Text>
    </View>
  );
}
