import { screenGroup } from '@/core/screenGroup';
import type { ParkActivity } from './data/activities';
import { part } from './lazy';

declare module '@/core/routes' {
  interface Routes {
    /** The programme of a park for the next days. */
    Activities: { parkCode: string };
    /** `date` is the day at the park, as "yyyy-MM-dd". */
    ActivitiesDetail: { id: string; parkCode: string; date: string };
    ActivitySignup: { activity: ParkActivity };
    /** Form for reserving a facility, such as a tennis court. */
    FacilityBooking: { parkCode: string; reservationId: string };
    BikeRental: { parkCode: string; reservationId: string };
    FormConfirmation: undefined;
  }
}

/** Shows the programme of a park or of one facility. */
export const ActivityNavigation = part('ActivityNavigation');

export const useActivitiesScreens = screenGroup({
  Activities: part('Activities'),
  ActivitiesDetail: part('ActivitiesDetail'),
  ActivitySignup: part('ActivitySignup'),
  FacilityBooking: {
    component: part('FacilityBookingWrapper'),
    options: { presentation: 'containedModal' },
  },
  BikeRental: { component: part('BikeRentalWrapper'), options: { presentation: 'containedModal' } },
  FormConfirmation: part('FormConfirmation'),
});
