import type { MessageId } from '@/i18n/texts';

/** Maximum and minimum length of a booking reference. */
const LONGEST_NUMBER = 11;
const SHORTEST_NUMBER = 8;

/** Returns the booking reference without the spaces that copied text can contain. */
export const readNumber = (text: string) => text.replace(/\s/g, '').slice(0, LONGEST_NUMBER);

/**
 * Checks the format of a booking reference. References of another booking system have 11 characters
 * and begin with "000".
 */
export function judgeNumber(reference: string): 'unfinished' | 'otherSystem' | 'valid' {
  if (reference.length === LONGEST_NUMBER && reference.startsWith('000')) return 'otherSystem';
  const fits = reference.length >= SHORTEST_NUMBER && reference.length <= LONGEST_NUMBER;
  return fits ? 'valid' : 'unfinished';
}

interface Refusal {
  text: MessageId;
  /** Reason for the rejection, as it is logged for analytics. */
  reason: string;
}

const processing = 'app.attachreservation.error.processing';

const refusals: Partial<Record<string, Refusal>> = {
  Q400: { text: processing, reason: 'queued_reservation' },
  W400: { text: processing, reason: 'offline_reservation' },
  M400: { text: 'app.attachreservation.error.notSupported', reason: 'combi_reservation' },
  '401': { text: 'app.attachreservation.error.generic', reason: 'profile_not_found' },
  '403': { text: 'app.attachreservation.error.otherEmail', reason: 'email_not_matching' },
  '404': { text: 'app.attachreservation.error.notFound', reason: 'reservation_not_found' },
};

/**
 * Returns the text for the guest and the reason for analytics after the service has rejected a
 * booking reference. `message` is the service's error code.
 */
export const getRefusal = (message: string): Refusal =>
  refusals[message] ?? { text: 'app.attachreservation.error.generic', reason: 'server_error' };
