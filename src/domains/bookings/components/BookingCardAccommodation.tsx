import { useNavigation } from '@react-navigation/native';
import type { Ref } from 'react';
import { View } from 'react-native';
import type { PressableHandle } from '@/app/components/buttons/TovemaPressable';
import { CustomIcon, type IconName } from '@/app/components/icons/CustomIcon';
import { ListItemSingle } from '@/app/components/lists/ListItemSingle';
import { Text } from '@/app/components/text/Text';
import { spaceDefaults } from '@/app/components/theme/scales';
import type { ColorKey } from '@/app/components/theme/themes';
import { format, useText } from '@/app/i18n/texts';
import { useGetReservation } from '@/app/records/reservation';
import { useGetUnitTypes } from '@/app/records/unitTypes';
import { useChecklist } from '@/domains/stay';

interface Props {
  ref?: Ref<PressableHandle>;
  /** How many accommodations the card shows: a single one leaves the press to the card. */
  total: number;
  bookingReference?: string | null;
  parkCode?: string | null;
  accommodationCode?: string | null;
  unitCode?: string | null;
  isMetaReservation: boolean;
  hasOwnApp: boolean;
  isCancelled: boolean;
  isPast: boolean;
  isOnboarding: boolean;
}

/** One accommodation of a booking: its number, its type and what is left to do for it. */
export function BookingCardAccommodation(props: Props) {
  const text = useText();
  const { isMetaReservation, isCancelled, isPast, isOnboarding, hasOwnApp } = props;
  if (isMetaReservation) {
    const label = text('app.reservations.sharedBooking');
    return <Row {...props} label={{ icon: 'travel-group', text: label, color: 'primary' }} />;
  }
  if (isCancelled) {
    const label = text('app.reservations.grouping.cancelled');
    return <Row {...props} label={{ icon: 'cancelled', text: label, bold: true }} />;
  }
  // Years of holidays are quick to scroll through, as nobody counts their tasks.
  const hasTasks = !isPast && !isOnboarding && !hasOwnApp;
  return hasTasks ? <RowWithTasks {...props} /> : <Row {...props} />;
}

function RowWithTasks(props: Props) {
  const text = useText();
  const bookingReference = props.bookingReference ?? undefined;
  const { data: reservation } = useGetReservation({ bookingReference });
  const { pendingTasks } = useChecklist({ bookingReference });
  // The list does not know what is left to do.
  if (!reservation?.type || !pendingTasks) return <Row {...props} />;
  const label =
    pendingTasks > 1
      ? format(text('app.launcher.openTasks'), pendingTasks)
      : text('app.launcher.openTask');
  return <Row {...props} label={{ icon: 'exclamation-mark-circular', text: label }} />;
}

function Row({ ref, total, label: state, ...booking }: Props & { label?: LabelProps }) {
  const text = useText();
  const { navigate } = useNavigation();
  const { bookingReference, parkCode, accommodationCode, isCancelled } = booking;
  const { data: reservation } = useGetReservation({ bookingReference });
  const { data: unitTypes } = useGetUnitTypes({ parkCode });
  const unitType = unitTypes?.find(({ code }) => code && code === accommodationCode);
  const isCamping = reservation?.unitTypeIndicator === 'CAMPING';
  const number = booking.unitCode || reservation?.unitCode;
  const label = isCamping ? 'app.forms.labels.campingNumber' : 'app.forms.labels.houseNumber';

  return (
    <ListItemSingle
      ref={ref}
      usePlaceholderImage
      useFallbackImage={false}
      item={{
        title: number ? `${text(label)} ${number}` : text(`${label}Unknown`),
        titleColor: isCancelled ? 'dark' : undefined,
        // The blank keeps the height of the line until the type is known.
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
