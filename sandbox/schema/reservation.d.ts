export interface Operations {
  reservations: { uuid: string; brand: 'TVK' | 'ORX'; languageCode: string; includeCancelled: boolean; includePast: boolean };
  reservation: { brand: 'TVK' | 'ORX'; languageCode: string; bookingReference: string };
  reservationMeta: { bookingReference: string };
  pinCode: { bookingReference?: string | null };
  bookingGuests: { reservationId: string };
  attachReservation: { attachReservationRequest: AttachReservationRequest };
  updateTravelCompanion: { updateTravelCompanionRequest: UpdateTravelCompanionRequest };
  updateMainTenant: { updateMainTenantRequest: UpdateMainTenantRequest };
  updateArrivalTime: { updateArrivalTimeRequest: UpdateArrivalTimeRequest };
  updateDepartureTime: { updateDepartureTimeRequest: UpdateDepartureTimeRequest };
  checkinNow: { checkinNowRequest: CheckinNowRequest };
  checkoutNow: { checkoutNowRequest: CheckoutNowRequest };
  keyShareCode: { reservationId?: string | null };
}

export interface AttachReservationRequest {
  bookingReference: string;
}

export interface UpdateTravelCompanionRequest {
  bookingReference: string;
  guest: TravelCompanionRequest;
}

export interface TravelCompanionRequest {
  firstName: string;
  middleName?: string | null;
  lastName: string;
  birthDate: number;
  emailAddress?: string | null;
  gender: number;
  phone?: string | null;
  sequenceNumber: number;
  address: TravelCompanionAddressRequest;
}

export interface TravelCompanionAddressRequest {
  city: string;
  countryCode?: string | null;
  houseNumberString: string;
  houseNumberExtension?: string | null;
  postalCode: string;
  street: string;
}

export interface UpdateMainTenantRequest {
  bookingReference: string;
  iceName: string;
  icePhoneNumber: string;
}

export interface UpdateArrivalTimeRequest {
  bookingReference: string;
  arrivalTime: number;
}

export interface UpdateDepartureTimeRequest {
  bookingReference: string;
  departureTime: number;
}

export interface CheckinNowRequest {
  bookingReference: string;
  uid?: string | null;
}

export interface CheckoutNowRequest {
  bookingReference: string;
}
