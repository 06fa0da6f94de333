import { screenGroup } from '@/core/screenGroup';
import type { Address } from '@/records/reservationRecord';
import { part } from './lazy';

declare module '@/core/routes' {
  interface Routes {
    /** Without a `bookingReference`, the screen shows the current booking. */
    Reservation: { bookingReference?: string } | undefined;
    TravelCompany: { bookingReference: string };
    TravelCompanyCompanion: {
      /** Title of the screen until the person has a name. */
      title: string;
      /** Sequence number by which the app finds the person in the booking. */
      index: number;
      /**
       * Sequence number that is sent when the details are saved. It is the same as `index`, except
       * for a lead guest without a number: the app then sends -1, which always means the lead
       * guest.
       */
      sequenceNumber: number;
      totalCompanions: number;
      bookingReference: string;
      isContactPerson: boolean;
    };
    TravelCompanyBooker: { bookingReference?: string } | undefined;
    TravelCompanyAddress: {
      setCustomAddress: (address: Address) => void | Promise<void>;
      /** Address that the guest changes. If it is undefined, the guest enters a new one. */
      address?: Address;
      bookingReference?: string;
    };
    Accommodation: { bookingReference?: string };
    Gallery: { images: string[]; index?: number };
    Products: { bookingReference?: string } | undefined;
    ExtraDetail: { productId: string; bookingReference?: string };
  }
}

export const Bookings = part('Bookings');
export const BookingCard = part('BookingCard');

export const useReservationScreens = screenGroup({
  Reservation: part('Booking'),
  TravelCompany: part('TravelCompany'),
  TravelCompanyCompanion: part('TravelCompanyCompanion'),
  TravelCompanyBooker: part('TravelCompanyBookerScreen'),
  TravelCompanyAddress: part('TravelCompanyAddress'),
  Accommodation: part('Accommodation'),
  Gallery: part('AccommodationGallery'),
  Products: part('Products'),
  ExtraDetail: part('ExtraDetail'),
});
