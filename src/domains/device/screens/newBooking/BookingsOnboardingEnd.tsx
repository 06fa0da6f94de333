import { View } from 'react-native';
import { useText } from '@/i18n/texts';
import type { ReservationRecord } from '@/records/reservationRecord';
import { Button } from '@/ui/buttons/Button';
import { Illustration } from '@/ui/illustrations/Illustration';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { DottedList } from '../DottedList';
import { useSideSpace } from '../onboarding/useSideSpace';

interface Props {
  reservation: ReservationRecord | undefined;
  onStartPress: () => void;
}

/**
 * Lists what the guest can do with the booking. The list contains the digital key only if the
 * accommodation has a digital lock.
 */
export function BookingsOnboardingEnd({ reservation, onStartPress }: Props) {
  const text = useText();
  const { colors, space } = useTheme();
  const { insets } = useScreenSize();
  const side = useSideSpace();
  const hasLock = Boolean(reservation?.lockType);
  return (
    <View
      style={{
        flex: 1,
        paddingTop: insets.top + space.xxl,
        paddingBottom: insets.bottom + space.xl,
        paddingHorizontal: side,
        backgroundColor: colors.white,
      }}
    >
      {reservation && (
        <>
          <Illustration illustration={hasLock ? 'bookingKey' : 'booking'} />
          <Text
            type="title"
            size="xl"
            bold
            useParser
            role="heading"
            style={{ marginTop: space.xl }}
          >
            {text('app.bookingsOnboarding.end.title')}
          </Text>
          <DottedList
            items={[
              text('app.bookingsOnboarding.end.list.item1'),
              text('app.bookingsOnboarding.end.list.item2'),
              ...(hasLock ? [text('app.bookingsOnboarding.end.list.item3')] : []),
            ]}
          />
          <Button
            testID="close-new-booking"
            onPress={onStartPress}
            style={{ marginTop: space.xxl }}
          >
            <Button.Text>{text('app.bookingsOnboarding.end.button.primary')}</Button.Text>
          </Button>
        </>
      )}
    </View>
  );
}
