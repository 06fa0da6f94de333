import type { ReactElement } from 'react';

/**
 * Full screens of the root navigator, with their parameters. Each domain declares its own routes in
 * its `routes.tsx`:
 *
 *    declare module '@/core/routes' {
 *      interface Routes { Reservation: { bookingReference?: string } }
 *    }
 */
export interface Routes {
  /**
   * Navigating to `BottomTabs` closes the screens above the tabs. Without `screen`, the selected
   * tab stays the same.
   */
  BottomTabs: { screen: keyof TabRoutes } | undefined;
  AppBlocked: undefined;
  AppDeprecated: undefined;
  PopupOverlay: { content: ReactElement; config?: { onClose?: () => void } };
}

/** Copies `Routes` to a type alias, because React Navigation doesn't accept an interface here. */
export type RootRoutes = { [Name in keyof Routes]: Routes[Name] };

/** Bottom tabs, from first to last. The Key tab is only shown to guests with a digital key. */
export type TabRoutes = {
  StartTab: undefined;
  ParkTab: undefined;
  KeyTab: undefined;
  BookingsTab: undefined;
  ProfileTab: undefined;
};

export type RouteName = keyof RootRoutes;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootRoutes {}
  }
}
