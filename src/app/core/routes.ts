import type { ReactElement } from 'react';

/** An in-app message of the message centre. */
export interface NotificationMessage {
  createdAt: string;
  title?: string;
  text?: string;
  label?: string;
  messageType?: string;
  read?: boolean;
  image?: string;
  bookingReference?: string;
}

interface KeyShare {
  firstName: string;
  middleName: string;
  lastName: string;
  bookingReference: string;
  activationCode: string;
  expiry: number;
  mainTenantFirstName: string;
  arrivalDate: number;
  departureDate: number;
}

interface Stay {
  parkName: string;
  parkCode: string;
  accommodationCode: string;
}

/** The routes of the root stack with their parameters. Screens navigate by these names alone. */
export type RootRoutes = {
  Onboarding: undefined;
  /** Closes what stands over the tabs; without a name the open tab stays. */
  BottomTabs: { screen: keyof TabRoutes } | undefined;
  Notifications: undefined;
  NotificationDetail: { message: NotificationMessage };
  AppBlocked: undefined;
  AppDeprecated: undefined;
  ParksMap: undefined;
  FeedbackConfirmation: undefined;
  CheckoutNowConfirmation: Stay & { hasConnectingReservation: boolean; hasOpenCredit: boolean };
  CheckinConfirmation: Stay;
  EggsConfirmation: undefined;
  WishingTree: undefined;
  MakeAWishConfirmation: undefined;
  MakeAWishResult: { mock?: unknown } | undefined;
  BirthdayCake: undefined;
  BirthdayCelebration: undefined;
  MicPermission: undefined;
  KeyScreenPage: { showClose: true };
  MasonryTest: undefined;
  InteractiveMapLibre: { parkCode: string };
  CoordinateViewMap: {
    coordinate: { latitude: number; longitude: number };
    radius: number;
  };
  Compass: { latitude: number; longitude: number };
  PopupOverlay: { content: ReactElement; config?: { onClose?: () => void } };
  EggAddedOverlay: undefined;
  FormConfirmation: undefined;
  ReAuthenticate: undefined;
  BookingsOnboarding: { mock?: true };

  Reservation: { bookingReference?: string };
  TravelCompany: { bookingReference: string };
  TravelCompanyCompanion: { bookingReference: string; sequenceNumber: number };
  TravelCompanyBooker: { bookingReference: string };
  TravelCompanyAddress: { bookingReference: string; sequenceNumber: number };
  Accommodation: { bookingReference: string };
  Gallery: { images: string[]; index?: number };
  Products: { bookingReference: string };
  ExtraDetail: { bookingReference: string; productId: string };

  Account: undefined;
  SelectLanguageSheet: undefined;
  CreateAccount: undefined;
  LocationServicesOverlay: undefined;

  KeyShareAccept: KeyShare;
  PaymentConfirmation: { shopId: string; status: string };
};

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
