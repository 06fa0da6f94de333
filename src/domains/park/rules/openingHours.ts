import { getFormattedTimeByTime } from '@/i18n/dates';
import type { Text } from '@/i18n/texts';

type Time = string | null | undefined;

/**
 * Returns opening hours like "09:00 - 17:00", "from 9:00 AM" or "closed". `displayHint` determines
 * which times are used.
 */
export function getOpeningHoursText(text: Text, start: Time, end: Time, displayHint: Time) {
  const from = getFormattedTimeByTime(start);
  const till = getFormattedTimeByTime(end);
  switch (displayHint?.toLowerCase()) {
    case 'fromto':
      return from && till && `${from} - ${till}`;
    case 'from':
      return from && `${text('app.times.from')} ${from}`;
    case 'to':
      return till && `${text('app.times.to')} ${till}`;
    case 'at':
      return from && `${text('app.times.at')} ${from}`;
    case 'openallday':
      return text('app.times.open').toLowerCase();
    case 'closedallday':
      return text('app.times.closed').toLowerCase();
    case 'onrequest':
      return text('app.times.request').toLowerCase();
    default:
      return '';
  }
}
