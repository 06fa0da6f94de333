import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { Suspense, useCallback } from 'react';
import { useMetrics } from '@/analytics/metrics';
import type { RootRoutes } from '@/core/routes';
import { ActivityNavigation } from '@/domains/activities';
import { useText } from '@/i18n/texts';
import { ActionButtonBar } from '@/ui/bars/ActionBar';
import { TitleAndDescription } from '@/ui/content/TitleAndDescription';
import { DetailScreen } from '@/ui/screen/DetailScreen';
import { OpeningHours } from '../components/OpeningHours';
import { isMissing, useContentEvent } from '../data/useContentEvent';

/** Shows a facility of a park, or an item of the general information about it. */
export function AtTheParkDetail({ route }: { route: RouteProp<RootRoutes, 'AtTheParkDetail'> }) {
  const { facility, parkCode, category = 'onThePark' } = route.params;
  const { id, name, description, media, openingHours, reservationId } = facility;
  const text = useText();
  const { navigate } = useNavigation();
  const { logScreenView } = useMetrics();
  useFocusEffect(
    useCallback(() => {
      if (!id) return;
      logScreenView(category === 'onThePark' ? 'AtTheParkDetail' : 'GoodToKnowDetail', [id]);
    }, [logScreenView, category, id]),
  );
  useContentEvent(isMissing(description) ? 'MissingContent' : 'ShowActivity', true, {
    type: 'Facility',
    id,
    name,
    parkCode,
  });

  return (
    <DetailScreen
      title={name}
      image={media}
      bar={
        reservationId && (
          <ActionButtonBar
            icon="reserve"
            label={text('app.general.book')}
            onPress={() =>
              // A restaurant can also be listed as a facility. Its button opens the form for
              // reserving a table.
              facility.categories?.includes('foodAndDrink')
                ? navigate('TableBooking', { restaurantId: reservationId, parkCode })
                : navigate('FacilityBooking', { reservationId, parkCode })
            }
          />
        )
      }
    >
      {description && <TitleAndDescription description={description} />}
      <OpeningHours openingHours={openingHours} />
      <Suspense>
        <ActivityNavigation parkCode={parkCode} facilityId={id} />
      </Suspense>
    </DetailScreen>
  );
}
