import { booking, type ResultOf } from '@/services/graphql';

export const reservationsQuery = booking(`
  query reservations(
    $uuid: String!, $brand: Brand!, $languageCode: String!,
    $includeCancelled: Boolean!, $includePast: Boolean!
  ) {
    reservations(
      uuid: $uuid, brand: $brand, languageCode: $languageCode,
      includeCancelled: $includeCancelled, includePast: $includePast
    ) {
      parkCode bookingReference combiReference accommodationCode unitCode unitTypeIndicator
      arrivalDate departureDate status
    }
  }
`);

export const reservationQuery = booking(`
  query reservation($brand: Brand!, $languageCode: String!, $bookingReference: String!) {
    reservation(brand: $brand, languageCode: $languageCode, bookingReference: $bookingReference) {
      bookingReference combiReference arrivalDate
      arrivalTime { time timeTill prefix }
      accommodationReadyDateTime accommodationReadyCommunicationDateTime
      accommodationShouldLeaveDateTime accommodationLeaveDateTime
      facilitiesAccessStartDateTime facilitiesAccessEndDateTime
      arrivalTimeUrl pendingPayment pendingPaymentUrl departureDate expectedDepartureDate
      holidayStarted unitTypeIndicator lockType numberOfNights
      featuresEnabled {
        extras checkoutNow checkinNow shareKey pinCode
        checkIn { manual geofence qrCode keyUse }
        wishingTree
      }
      totalGuests parkCode accommodationCode smartlockAvailability unitCode
      checklist { needsToPay needsCompanyRegistration needsArrivalTime }
      unitCodeIsPreference currency bookingFee needsCompanyRegistration seamlessEnabled status
      travelCompanions {
        isComplete sequenceNumber arrivalDate departureDate gender birthdate
        firstName middleName lastName
        address { postalCode houseNumber houseNumberExtension streetName city country { code name } }
        email phone phone2 ageCategory minAge maxAge
      }
      mainTenant {
        isComplete sequenceNumber arrivalDate relationNumber departureDate gender birthdate
        firstName middleName lastName
        address { postalCode houseNumber houseNumberExtension streetName city country { code name } }
        email phone phone2
      }
      contractRelation {
        relationNumber gender birthdate firstName middleName lastName
        address { postalCode houseNumber houseNumberExtension streetName city country { code name } }
        email phone
      }
      icePhoneNumber iceName idType isOwner
      checkinTimes { time timeTill selected prefix text }
      extras { productId title description image pieces nights people amount }
    }
  }
`);

/**
 * Query for a shared booking. It works without a sign-in, and returns only the fields that a guest
 * with a shared key may read.
 */
export const reservationMetaQuery = booking(`
  query reservationMeta($bookingReference: String!) {
    reservationMeta(bookingReference: $bookingReference) {
      bookingReference combiReference arrivalDate holidayStarted departureDate
      expectedDepartureDate
      accommodationReadyDateTime accommodationReadyCommunicationDateTime
      accommodationShouldLeaveDateTime accommodationLeaveDateTime
      unitTypeIndicator lockType parkCode accommodationCode smartlockAvailability
      unitCode unitCodeIsPreference seamlessEnabled status
    }
  }
`);

type Answered<Document, Field extends keyof ResultOf<Document>> = NonNullable<
  ResultOf<Document>[Field]
>;

/** "FULL" for a complete booking, "META" for the reduced data of a shared booking. */
export type ReservationType = 'FULL' | 'META';

/**
 * A booking. Any field can be missing, because the service sends only what it knows. A booking from
 * the list of bookings has only a few fields.
 */
export type ReservationRecord = Partial<Answered<typeof reservationQuery, 'reservation'>> & {
  type?: ReservationType;
};

export type ReservationListItem = NonNullable<
  Answered<typeof reservationsQuery, 'reservations'>[number]
> & { type?: undefined };

/**
 * First part of the query key of every single booking. Signing out removes all queries that begin
 * with it.
 */
export const reservationKey = 'getreservation';

/**
 * Returns the end of the last departure day, in unix seconds. The device stores the bookings until
 * then, so that their digital keys work offline during the whole stay. A booking is null if the
 * service no longer knows it.
 */
export const endOfStay = (...bookings: ({ departureDate?: number | null } | null)[]) =>
  Math.max(0, ...bookings.map(booking => (booking?.departureDate ?? 0) + 86_400));

/**
 * Somebody else's booking whose digital key was shared with the guest. The dates are in unix
 * seconds.
 */
export interface MetaReservation {
  bookingReference: string;
  arrivalDate: number;
  departureDate: number;
}

export type SharedEntry = MetaReservation & { type: 'META' };

type Person = NonNullable<ReservationRecord['mainTenant']>;
/**
 * Postal address of a guest. An address that the guest has typed can lack fields that the service
 * fills in.
 */
export type Address = NonNullable<Person['address']>;
