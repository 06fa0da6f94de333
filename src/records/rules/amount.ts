import type { ReservationRecord } from '../reservationRecord';

/**
 * Number formats by language and currency. They are reused, because creating one takes a phone
 * several milliseconds.
 */
const formats = new Map<string, Intl.NumberFormat>();

function getFormat(cultureCode: string, currency: string) {
  const key = `${cultureCode} ${currency}`;
  const known = formats.get(key);
  if (known) return known;
  const made = new Intl.NumberFormat(cultureCode, { style: 'currency', currency });
  formats.set(key, made);
  return made;
}

/**
 * Returns the amount to pay, for example "€ 12,50". A negative amount is the guest's credit. The
 * text is empty if nothing is due.
 */
export function getAmountWithCurrency(cultureCode: string, reservation?: ReservationRecord) {
  const { pendingPayment, currency } = reservation ?? {};
  return pendingPayment ? getFormat(cultureCode, currency || 'EUR').format(pendingPayment) : '';
}
