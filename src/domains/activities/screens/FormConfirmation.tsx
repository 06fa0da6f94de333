import { BookingConfirmation } from '@/ui/booking/BookingConfirmation';

/** Shows the last step of a reservation form. Only the debug menu opens this screen. */
export const FormConfirmation = () => <BookingConfirmation />;
