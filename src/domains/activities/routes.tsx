import { screenGroup } from '@/app/core/screenGroup';
import { FormConfirmation } from './screens';

declare module '@/app/core/routes' {
  interface Routes {
    FormConfirmation: undefined;
  }
}

export const useActivitiesScreens = screenGroup({ FormConfirmation });
