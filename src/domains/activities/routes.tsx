import { screenGroup } from '@/core/screenGroup';
import type { ParkActivity } from './data/activities';
import { part } from './lazy';

declare module '@/core/routes' {
  interface Routes {
    /** What there is to do at a park in the coming days. */
    Activities: { parkCode: string };
    /** `date` is the day at the park, "yyyy-MM-dd". */
    ActivitiesDetail: { id: string; parkCode: string; date: string };
    ActivitySignup: { activity: ParkActivity };
    /** Books a facility: a court, a sauna. `reservationId` is the facility's own. */
    FacilityBooking: { parkCode: string; reservationId: string };
    BikeRental: { parkCode: string; reservationId: string };
    FormConfirmation: undefined;
  }
}

/** The programme of a park, or of one facility there, where it has one. */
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
