import { CalmPage } from '@/app/components/CalmPage';

export const CheckinConfirmation = () => (
  <CalmPage title="app.reservation.checkinNow.confirmationTitle" closes />
);
export const CheckoutNowConfirmation = () => (
  <CalmPage title="app.reservation.checkoutNow.confirmationTitle" closes />
);
