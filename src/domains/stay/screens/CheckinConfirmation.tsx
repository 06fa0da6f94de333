import type { RouteProp } from '@react-navigation/native';
import type { RootRoutes } from '@/core/routes';
import { format, useText } from '@/i18n/texts';
import { useGetPark } from '@/records/park';
import { ConfirmationScreen } from '@/ui/content/ConfirmationScreen';
import { getMascotUrl } from '../data/mascot';
import { useStayPicture } from '../data/stayPicture';

interface Props {
  route: RouteProp<RootRoutes, 'CheckinConfirmation'>;
}

export function CheckinConfirmation({ route }: Props) {
  const { parkName, parkCode, accommodationCode } = route.params;
  const text = useText();
  // It may have come only while the guest was checked in.
  const { data: park } = useGetPark({ parkCodeOverride: parkCode });
  return (
    <ConfirmationScreen
      title={text('app.reservation.checkinNow.confirmationTitle')}
      text={format(
        text('app.reservation.checkinNow.confirmationText'),
        (parkName || park?.name || '').replace('Tovema ', ''),
      )}
      remoteImage={useStayPicture(parkCode, accommodationCode)}
      animation={getMascotUrl('pimmo-party')}
    />
  );
}
