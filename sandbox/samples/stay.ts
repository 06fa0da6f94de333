import { at } from './dates.ts';
import type { Guest } from './guests.ts';
import { isComplete, type Person } from './people.ts';
import type { Text } from './texts.ts';

export interface Companion extends Person {
  sequenceNumber: number;
  isComplete: boolean;
  arrivalDate: number;
  departureDate: number;
  phone2: string | null;
  ageCategory: 'ADULT' | 'CHILD' | 'BABY' | 'PET';
  minAge: number;
  maxAge: number | null;
}

interface ArrivalSlot {
  time: number;
  timeTill: number | null;
  selected: boolean;
  prefix: 'AFTER' | 'BEFORE' | 'NEXTDAY' | 'NONE';
  text: Text;
}

export interface Extra {
  productId: string;
  title: Text;
  description: Text;
  image: string | null;
  pieces: number;
  nights: number;
  people: number;
  amount: number;
}

type Lock = 'FacilitiesOnly' | 'SaltoNeo' | 'SaltoOne' | 'SaltoWallReader' | null;
type Status = 'PROVISIONAL' | 'BOOKED' | 'ARRIVED' | 'DEPARTED' | 'CANCELLED' | null;

/**
 * Companion. `joinsAfter` is the number of days between the arrival of the group and the arrival of
 * this person.
 */
interface Traveller extends Person {
  joinsAfter?: number;
}
export type Booking = ReturnType<typeof stay>;

const ages = [
  { ageCategory: 'BABY', minAge: 0, maxAge: 2 },
  { ageCategory: 'CHILD', minAge: 3, maxAge: 17 },
  { ageCategory: 'ADULT', minAge: 18, maxAge: null },
] as const;

const yearsBetween = (from: number, to: number) => (to - from) / (365.25 * 24 * 3600);

/** Returns a companion, with the age category that matches the birth date. */
export function companion(
  booking: { arrivalDate: number; departureDate: number },
  sequenceNumber: number,
  person: Person,
): Companion {
  const { arrivalDate, departureDate } = booking;
  const age = yearsBetween(person.birthdate ?? 0, arrivalDate);
  return {
    ...person,
    sequenceNumber,
    isComplete: isComplete(person),
    arrivalDate,
    departureDate,
    phone2: null,
    ...(ages.find(({ maxAge }) => maxAge !== null && age < maxAge + 1) ?? ages[2]),
  };
}

function arrivalSlots(day: number): ArrivalSlot[] {
  const slot = (from: string, till: string) => ({
    time: at(day, from),
    timeTill: at(day, till),
    selected: false,
    prefix: 'NONE' as const,
    text: `${from} - ${till}`,
  });
  return [
    slot('15:00', '16:00'),
    slot('16:00', '17:00'),
    slot('17:00', '18:00'),
    slot('18:00', '20:00'),
    {
      time: at(day, '20:00'),
      timeTill: null,
      selected: false,
      prefix: 'AFTER',
      text: {
        nl: 'Na 20:00',
        de: 'Nach 20:00',
        fr: 'Après 20:00',
        da: 'Efter 20:00',
        en: 'After 20:00',
      },
    },
    {
      time: at(day + 1, '09:00'),
      timeTill: null,
      selected: false,
      prefix: 'NEXTDAY',
      text: {
        nl: 'De volgende dag, vanaf 09:00',
        de: 'Am nächsten Tag, ab 09:00',
        fr: 'Le lendemain, à partir de 09:00',
        da: 'Næste dag, fra 09:00',
        en: 'The next day, from 09:00',
      },
    },
  ];
}

export type OpenTask = 'arrival-time' | 'emergency-contact';

interface StayPlan {
  reference: string;
  guest: Guest;
  /** False for a booking that isn't in the guest's account yet. */
  linked?: boolean;
  park: string;
  accommodation: string;
  unit: string | null;
  /** Day of the arrival, counted from today. */
  arrival: number;
  nights: number;
  status?: Status;
  lock?: Lock;
  /**
   * True if the guest has chosen this particular accommodation or pitch, instead of any free one.
   */
  preference?: boolean;
  camping?: boolean;
  combination?: string;
  /** Lead guest, if another person has made the booking. */
  contact?: Person;
  company?: Traveller[];
  extras?: Extra[];
  /**
   * Amount that the guest still has to pay, in euros. If it is negative, the guest gets money back.
   */
  due?: number;
  /** Open tasks, in addition to those for the payment and the travel party. */
  open?: OpenTask[];
}

/**
 * Returns a complete booking with the details of the plan, and default values for everything else.
 */
export function stay(plan: StayPlan) {
  const { reference, guest, arrival, nights, status = 'BOOKED' as Status, open = [] } = plan;
  const departure = arrival + nights;
  const arrivalDate = at(arrival);
  const departureDate = at(departure);
  const camping = plan.camping ?? false;
  const lockType: Lock = plan.lock ?? null;
  const company = plan.company ?? [];
  const slots = arrivalSlots(arrival);
  const chosen = open.includes('arrival-time') ? undefined : slots[1];
  const hasContact = !open.includes('emergency-contact');
  if (chosen) chosen.selected = true;
  const booker = {
    gender: guest.gender,
    birthdate: guest.birthdate,
    firstName: guest.firstName,
    middleName: guest.middleName,
    lastName: guest.lastName,
    address: guest.address,
    email: guest.email,
    phone: guest.phone,
    relationNumber: `R-${guest.id}`,
  };
  const lead = plan.contact ? { ...plan.contact, relationNumber: `R-${reference}` } : booker;

  const booking = {
    /** Email address of the account that contains the booking. */
    account: plan.linked === false ? null : guest.email,
    pin: lockType ? String(1000 + (Number(reference) % 8999)) : null,
    /** People who have accepted a shared key. */
    keyGuests: [] as {
      id: string;
      firstName: string;
      middleName: string | null;
      lastName: string;
    }[],

    bookingReference: reference,
    combiReference: plan.combination ?? null,
    parkCode: plan.park,
    accommodationCode: plan.accommodation,
    unitCode: plan.unit,
    unitCodeIsPreference: plan.preference ?? false,
    unitTypeIndicator: camping ? ('CAMPING' as const) : ('BUNGALOW' as const),
    lockType,
    status,
    holidayStarted: status === 'ARRIVED' || status === 'DEPARTED',
    seamlessEnabled: true,
    isOwner: false,

    arrivalDate,
    departureDate,
    numberOfNights: nights,
    arrivalTime: {
      time: chosen?.time ?? null,
      timeTill: chosen?.timeTill ?? null,
      prefix: chosen?.prefix ?? null,
    },
    checkinTimes: slots,
    // Guests are told 15:00, but may enter earlier: a holiday home from the start of the arrival
    // day, and a pitch from 13:00.
    accommodationReadyDateTime: camping ? at(arrival, '13:00') : arrivalDate,
    accommodationReadyCommunicationDateTime: at(arrival, '15:00'),
    accommodationShouldLeaveDateTime: at(departure, '10:30'),
    accommodationLeaveDateTime: at(departure, '23:00'),
    facilitiesAccessStartDateTime: at(arrival, '09:00'),
    facilitiesAccessEndDateTime: at(departure, '22:00'),
    expectedDepartureDate: null as number | null,
    arrivalTimeUrl: `/my-stay/arrival/${reference}`,

    currency: 'EUR',
    bookingFee: 24.5,
    pendingPayment: plan.due ?? 0,
    pendingPaymentUrl: `/my-stay/${reference}`,
    extras: plan.extras ?? [],

    totalGuests: company.length + 1,
    mainTenant: {
      ...lead,
      sequenceNumber: 1,
      isComplete: isComplete(lead),
      arrivalDate,
      departureDate,
      phone2: null as string | null,
    },
    contractRelation: booker,
    travelCompanions: company.map(({ joinsAfter = 0, ...each }, index) =>
      companion({ arrivalDate: at(arrival + joinsAfter), departureDate }, index + 2, each),
    ),
    iceName: hasContact ? 'Marijke Visser' : null,
    icePhoneNumber: hasContact ? '+31999555109' : null,
    idType: null,

    featuresEnabled: {
      extras: true,
      checkinNow: true,
      // Guests can check out from the day before their departure.
      checkoutNow: departure <= 1,
      shareKey: lockType !== null,
      pinCode: lockType !== null,
      checkIn: { manual: camping, geofence: camping, qrCode: camping, keyUse: !camping },
      wishingTree: true,
    },
    checklist: { needsToPay: false, needsCompanyRegistration: false, needsArrivalTime: false },
    needsCompanyRegistration: false,
    smartlockAvailability: 'none' as string,
  };
  settle(booking);
  return booking;
}

/** Updates the open tasks of a booking, and the state of its digital key. */
export function settle(booking: Booking) {
  const { mainTenant, travelCompanions, totalGuests, status } = booking;
  const complete = travelCompanions.filter(({ isComplete }) => isComplete).length;
  const tasks = {
    needsToPay: booking.pendingPayment > 0 && !booking.isOwner,
    needsCompanyRegistration: !mainTenant.isComplete || complete < totalGuests - 1,
    needsArrivalTime: !booking.arrivalTime.time,
  };
  booking.checklist = tasks;
  booking.needsCompanyRegistration = tasks.needsCompanyRegistration;

  const now = Date.now() / 1000;
  const pending = Object.values(tasks).includes(true) || !booking.iceName;
  if (!booking.lockType || status === 'CANCELLED') booking.smartlockAvailability = 'none';
  else if (status === 'DEPARTED' || now > booking.accommodationLeaveDateTime)
    booking.smartlockAvailability = 'availableButAfterDeparture';
  else if (now < booking.accommodationReadyDateTime)
    booking.smartlockAvailability = 'availableButBeforeArrival';
  else booking.smartlockAvailability = pending ? 'availableButPendingTasks' : 'available';
}
