import { RejectedRequest, type Resolvers } from '../../graphql.ts';
import { freeHours } from '../../samples/bookable.ts';
import { dateOf } from '../../samples/dates.ts';
import { present, type Text } from '../../samples/texts.ts';
import type { Operations } from '../../schema/park.d.ts';
import { languageOf } from './activities.ts';

const HOUR = 3600;

const taken: Text = {
  nl: 'Dit uur is net door iemand anders gereserveerd.',
  de: 'Diese Stunde wurde gerade reserviert.',
  fr: 'Cette heure vient d’être réservée.',
  da: 'Denne time er lige blevet reserveret.',
  en: 'That hour has just been taken.',
};

export const bookable: Resolvers<Operations> = {
  facilityMeta({ reservationId, cultureCode }, { world, origin }) {
    const facility = world.state.bookable[reservationId];
    return (
      facility && {
        ...(present(facility, languageOf[cultureCode] ?? 'en', origin) as object),
        amount: facility.amountMaximum,
        amountMinimum: 1,
        daysInAdvanceMax: 28,
      }
    );
  },

  // Returns the free hours of `dateFrom` and `dateTill`, like the real service. The app always
  // sends two consecutive days, although it shows only the hours of the first one.
  facilityBookingAvailability({ reservationId, dateFrom, dateTill }, { world }) {
    const nextDay = Temporal.PlainDate.from(dateFrom).add({ days: 1 }).toString();
    if (dateTill !== nextDay) throw new RejectedRequest('dateTill is the day after dateFrom');
    const facility = world.state.bookable[reservationId];
    return (facility ? freeHours(facility) : [])
      .filter(start => dateOf(start) >= dateFrom && dateOf(start) <= dateTill)
      .map(timeslot => ({ timeslot, amountOfAssets: 1 }));
  },

  bookFacility(
    { bookRequest: { reservationId, fromDate, tillDate }, languageCode },
    { world, origin },
  ) {
    const facility = world.state.bookable[reservationId];
    if (tillDate - fromDate !== HOUR) {
      return { status: false, messages: ['A booking takes an hour.'] };
    }
    if (!facility || !freeHours(facility).includes(fromDate)) {
      const messages = [present(taken, languageOf[languageCode ?? ''] ?? 'en', origin)];
      return { status: false, messages };
    }
    facility.booked.push(fromDate);
    return { status: true, messages: [] };
  },
};
