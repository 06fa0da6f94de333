import { ScrollView, Text } from 'react-native';
import { useGetReservations } from '../data/reservations';

export function Bookings() {
  const { data } = useGetReservations();
  return (
    <ScrollView>
      {data?.activeBookings.map(booking => (
        <Text key={booking.bookingReference}>{booking.bookingReference}</Text>
      ))}
    </ScrollView>
  );
}
