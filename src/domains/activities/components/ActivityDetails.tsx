import { View } from 'react-native';
import { OpeningHours } from '@/domains/park';
import { useCulture, useFormatNumber } from '@/i18n/CultureProvider';
import { useText } from '@/i18n/texts';
import type { Facility } from '@/records/facilities';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { Table, type TableItem } from '@/ui/content/Table';
import { PopupContent } from '@/ui/popup/PopupContent';
import { usePopup } from '@/ui/popup/PopupProvider';
import { Text } from '@/ui/text/Text';
import type { ParkActivity } from '../data/activities';

interface Props {
  activity: ParkActivity;
  facility?: Facility;
  /**
   * Facility where guests sign up for the activity. The activity itself takes place at `facility`.
   */
  reservationFacility?: Facility;
  minimumLength?: string;
}

export function ActivityDetails({ activity, facility, reservationFacility, minimumLength }: Props) {
  const text = useText();
  const formatNumber = useFormatNumber();
  const { languageCode } = useCulture();
  const { ageCategory, price } = activity;
  const deposit = Number(price?.depositAmount ?? 0);
  const cost = price?.description ?? '';
  const per = text(
    price?.depositHint === 'PerReservation'
      ? 'app.general.perReservation'
      : 'app.general.perPerson',
  );

  const items: (TableItem | false | undefined)[] = [
    { label: text('app.activities.activityLocation'), value: facility?.name ?? '' },
    reservationFacility && {
      label: text('app.activities.reservationLocation'),
      valueElement: <ReservationPlace facility={reservationFacility} />,
    },
    minimumLength !== undefined && {
      label: text('app.activities.minimumLength'),
      value: minimumLength,
    },
    { label: text('app.general.age'), value: ageCategory?.description ?? '' },
    // Converts the text to lower case, except in German, because German nouns need their capitals.
    { label: text('app.general.cost'), value: languageCode === 'de' ? cost : cost.toLowerCase() },
    deposit > 0 && {
      label: text('app.general.deposit'),
      value: `${formatNumber(deposit, { style: 'currency', currency: 'EUR' })} ${per}`,
    },
  ];
  return (
    <Table
      title={text('app.general.details')}
      items={items.filter(item => item !== undefined && item !== false)}
    />
  );
}

function ReservationPlace({ facility }: { facility: Facility }) {
  const text = useText();
  const { openPopup, closePopup } = usePopup();
  const show = () =>
    openPopup({
      component: (
        <PopupContent
          title={`${text('app.general.openingHours')} ${facility.name ?? ''}`}
          ctaText={text('app.general.close')}
          ctaColor="tertiary"
          onCTA={closePopup}
        >
          <OpeningHours openingHours={facility.openingHours} hideTitle />
        </PopupContent>
      ),
    });
  return (
    <View style={{ alignItems: 'flex-end' }}>
      <Text color="dark" style={{ lineHeight: 26, textAlign: 'right' }}>
        {facility.name}
      </Text>
      <TovemaPressable onPress={show} hitSlop={9}>
        <Text color="tertiary" style={{ lineHeight: 26, textAlign: 'right' }}>
          {text('app.general.showOpeningHours')}
        </Text>
      </TovemaPressable>
    </View>
  );
}
