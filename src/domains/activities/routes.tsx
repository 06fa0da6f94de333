import { screenGroup } from '@/app/core/screenGroup';
import { ActivitiesPage, FormConfirmation } from './screens/calm';

declare module '@/app/core/routes' {
  interface Routes {
    /** What there is to do at a park in the coming days; without a code at the selected one. */
    Activities: { parkCode?: string };
    /** Books a facility: a court, a sauna. `reservationId` is the facility's own. */
    FacilityBooking: { parkCode: string; reservationId: string };
    FormConfirmation: undefined;
  }
}

export const useActivitiesScreens = screenGroup({
  Activities: ActivitiesPage,
  FacilityBooking: FormConfirmation,
  FormConfirmation,
});
