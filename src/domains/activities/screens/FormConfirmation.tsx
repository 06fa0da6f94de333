import { BookingConfirmation } from '@/ui/booking/BookingConfirmation';

/** The end of a booking form by itself, for the debug menu. */
export const FormConfirmation = () => <BookingConfirmation />;
