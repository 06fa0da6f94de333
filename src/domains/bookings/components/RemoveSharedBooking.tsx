import { useText } from '@/i18n/texts';
import { useMetaReservation } from '@/records/MetaReservationProvider';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { PopupContent } from '@/ui/popup/PopupContent';
import { usePopup } from '@/ui/popup/PopupProvider';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';

/**
 * Shows a link that removes a shared booking and its digital key from this phone. A popup asks for
 * confirmation first.
 */
export function RemoveSharedBooking({
  bookingReference,
  onClose,
}: {
  bookingReference: string;
  /** Called when the popup closes, whether or not the guest has confirmed. */
  onClose?: () => void;
}) {
  const text = useText();
  const { space } = useTheme();
  const { openPopup } = usePopup();
  const { removeMetaReservation } = useMetaReservation();
  const ask = () =>
    openPopup({
      disableBackdropClose: true,
      component: (
        <PopupContent
          symbol="attention"
          title={text('app.reservations.sharedBookingDelete.title')}
          text={text('app.reservations.sharedBookingDelete.text')}
          ctaText={text('app.reservations.sharedBookingDelete.confirm')}
          onCTA={() => removeMetaReservation(bookingReference)}
          closeOnCTA
          showClose
          onClose={onClose}
        />
      ),
    });
  return (
    <TovemaPressable
      testID="remove-shared-booking"
      hitSlop={12}
      onPress={ask}
      style={{ alignSelf: 'center', marginVertical: space.xl }}
    >
      <Text color="attention" bold center>
        {text('app.reservations.sharedBookingDelete')}
      </Text>
    </TovemaPressable>
  );
}
