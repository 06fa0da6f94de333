import type { ReservationRecord } from '../data/records';

/** "€ 12,50": what is still to be paid, or with a minus the guest's credit. Empty for nothing. */
export function getAmountWithCurrency(cultureCode: string, reservation?: ReservationRecord) {
  const { pendingPayment, currency } = reservation ?? {};
  if (!pendingPayment) return '';
  return new Intl.NumberFormat(cultureCode, {
    style: 'currency',
    currency: currency || 'EUR',
  }).format(pendingPayment);
}
