import type { ComponentType } from 'react';
import { type MessageId, useText } from '@/i18n/texts';
import type { BottomSheetConfig } from '@/ui/sheet/config';
import { part } from './lazy';

export interface StaySheetProps {
  /** The default is the guest's current booking. */
  bookingReference?: string;
}

interface Sheet extends Omit<BottomSheetConfig, 'component' | 'title'> {
  title: MessageId;
  Content: ComponentType<StaySheetProps>;
}

const sheets = {
  ICE: {
    key: 'ICE',
    title: 'app.checklist.ICE.title',
    backgroundColor: 'canvas',
    keyboardShouldPersistTaps: 'handled',
    Content: part('ICE'),
  },
  'arrival-time': {
    key: 'arrival-time',
    title: 'app.checklist.arrivalTime.title',
    backgroundColor: 'canvas',
    Content: part('ExpectedArrivalTimeSheet'),
  },
  'checkin-now': {
    key: 'checkin-now',
    title: 'app.launcher.checkinNow',
    Content: part('CheckinNowSheet'),
  },
  'digital-cleaning': {
    // Storage key for the height of the sheet. It must not change, because phones have stored it.
    key: 'cleanlist-reservation.unitTypeIndicator',
    title: 'app.reservation.digitalCleaning.listTitle',
    backgroundColor: 'canvas',
    Content: part('DigitalCleaningSheet'),
  },
  'departure-time': {
    key: 'departure-time',
    title: 'app.reservation.unknownDepartureDate',
    backgroundColor: 'canvas',
    Content: part('DepartureTimeSheet'),
  },
  'checkout-now': {
    key: 'checkout-now',
    title: 'app.launcher.checkoutNow',
    Content: part('CheckoutNowSheet'),
  },
  'report-damage': {
    key: 'report-damage',
    title: 'app.practical.damageReport.title',
    initialHeight: 524,
    Content: part('DamageReportSheet'),
  },
} satisfies Record<string, Sheet>;

export type StaySheet = keyof typeof sheets;

/** Returns a function that creates the configuration of a bottom sheet from its name. */
export function useStaySheets() {
  const text = useText();
  return (name: StaySheet, props: StaySheetProps): BottomSheetConfig => {
    const { Content, title, ...config }: Sheet = sheets[name];
    return { ...config, title: text(title), component: () => <Content {...props} /> };
  };
}
