import type { ReactElement } from 'react';

/**
 * The full screens that a guest can be led to, with their parameters. A domain declares its own in
 * its `routes.tsx`, beside the screens:
 *
 *     declare module '@/core/routes' {
 *       interface Routes { Reservation: { bookingReference?: string } }
 *     }
 */
export interface Routes {
  /** Closes what stands over the tabs; without a name the open tab stays. */
  BottomTabs: { screen: keyof TabRoutes } | undefined;
  AppBlocked: undefined;
  AppDeprecated: undefined;
  PopupOverlay: { content: ReactElement; config?: { onClose?: () => void } };
}

/** The routes of the root stack with their parameters. Screens navigate by these names alone. */
export type RootRoutes = { [Name in keyof Routes]: Routes[Name] };

/** The bottom tabs, in their order. The key's stands between them while there is a key. */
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
