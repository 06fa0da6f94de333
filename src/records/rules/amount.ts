import type { ReservationRecord } from '../reservationRecord';

/** Phones take milliseconds to make one, and each drawing writes the amount. */
const formats = new Map<string, Intl.NumberFormat>();

function getFormat(cultureCode: string, currency: string) {
  const key = `${cultureCode} ${currency}`;
  const known = formats.get(key);
  if (known) return known;
  const made = new Intl.NumberFormat(cultureCode, { style: 'currency', currency });
  formats.set(key, made);
  return made;
}

/** "€ 12,50": what is still to be paid, or with a minus the guest's credit. Empty for nothing. */
export function getAmountWithCurrency(cultureCode: string, reservation?: ReservationRecord) {
  const { pendingPayment, currency } = reservation ?? {};
  return pendingPayment ? getFormat(cultureCode, currency || 'EUR').format(pendingPayment) : '';
}
