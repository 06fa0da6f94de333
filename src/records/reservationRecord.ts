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

/** What a guest with a shared key may know of the booking. Answered without a sign-in. */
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

/** Full, or what a guest with a shared key may know of it. */
export type ReservationType = 'FULL' | 'META';

/**
 * One booking. The services send what they know: any field may be missing, and a booking that
 * comes from the list has the list's fields only.
 */
export type ReservationRecord = Partial<Answered<typeof reservationQuery, 'reservation'>> & {
  type?: ReservationType;
};

export type ReservationListItem = NonNullable<
  Answered<typeof reservationsQuery, 'reservations'>[number]
> & { type?: undefined };

/** The cache key of a booking's record, by which signing out finds these entries. */
export const reservationKey = 'getreservation';

/**
 * Unix seconds until which the key of these bookings may have to open a door without a connection. Of one that
 * the service no longer knows there is no record.
 */
export const endOfStay = (...bookings: ({ departureDate?: number | null } | null)[]) =>
  Math.max(0, ...bookings.map(booking => (booking?.departureDate ?? 0) + 86_400));

/** A booking that the guest holds through a shared key. */
export interface MetaReservation {
  bookingReference: string;
  arrivalDate: number;
  departureDate: number;
}

export type SharedEntry = MetaReservation & { type: 'META' };

type Person = NonNullable<ReservationRecord['mainTenant']>;
/** Where somebody lives. One that the guest has typed may lack what the services add. */
export type Address = NonNullable<Person['address']>;
