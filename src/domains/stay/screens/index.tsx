import { CalmPage } from '@/app/components/CalmPage';

/** The domain's screens and sheets, fetched together when the first of them opens. */
export { CheckinConfirmation } from './CheckinConfirmation';
export { CheckinNowSheet } from './CheckinNowSheet';
export { ExpectedArrivalTimeSheet } from './ExpectedArrivalTimeSheet';
export { ICE } from './ICE';

export const CheckoutNowConfirmation = () => (
  <CalmPage title="app.reservation.checkoutNow.confirmationTitle" closes />
);
