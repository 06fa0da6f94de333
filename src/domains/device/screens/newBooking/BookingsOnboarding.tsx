import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import {
  type ComponentRef,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { ScrollView, View } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import type { RootRoutes } from '@/core/routes';
import { BookingsOnboardingContext } from '@/domains/bookings';
import { useTestSettings } from '@/records/demo/testSettings';
import { useSelectedPark } from '@/records/parks';
import { useGetReservation } from '@/records/reservation';
import { ConfettiProvider } from '@/ui/effects/confetti/ConfettiProvider';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { BookingsOnboardingEnd } from './BookingsOnboardingEnd';
import { BookingsOnboardingStart } from './BookingsOnboardingStart';

interface Props {
  route: RouteProp<RootRoutes, 'BookingsOnboarding'>;
}

/** Welcomes the guest to a new booking and explains what the app offers for it. */
export function BookingsOnboarding({ route }: Props) {
  const useMock = route.params?.mock === true;
  const { goBack } = useNavigation();
  const { width, height } = useScreenSize();
  const { logScreenView } = useMetrics();
  const { newBooking } = useContext(BookingsOnboardingContext);
  const { mockReservations } = useTestSettings();
  const query = useGetReservation({ bookingReference: newBooking?.reference });
  const selected = useSelectedPark().parkCode;
  const [mock] = mockReservations;
  // Moves the demo booking to the selected park, because its own park may not exist in this brand.
  const atPark = mock && { ...mock, parkCode: selected || mock.parkCode };
  const reservation = useMock ? atPark : query.data;
  const pager = useRef<ComponentRef<typeof ScrollView>>(null);
  const [page, setPage] = useState(0);
  useFocusEffect(useCallback(() => logScreenView('BookingsOnboarding'), [logScreenView]));

  const showNext = () => {
    setPage(1);
    pager.current?.scrollTo({ x: width, animated: true });
  };
  // Scrolls to the current page again when a tablet is rotated, because the width of the pages
  // changes.
  const align = useEffectEvent(() => pager.current?.scrollTo({ x: page * width, animated: false }));
  useEffect(() => align(), [width]);
  const frame = (index: number) => ({ 'aria-hidden': page !== index, style: { width, height } });

  return (
    <ConfettiProvider>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        scrollEnabled={false}
        showsHorizontalScrollIndicator={false}
      >
        <View {...frame(0)}>
          <BookingsOnboardingStart
            reservation={reservation}
            useMock={useMock}
            isLoading={!useMock && query.isFetching}
            onNextPress={showNext}
          />
        </View>
        <View {...frame(1)}>
          <BookingsOnboardingEnd reservation={reservation} onStartPress={goBack} />
        </View>
      </ScrollView>
    </ConfettiProvider>
  );
}
