import { firstToUpper, formatDayWithoutTime } from '@/i18n/dates';
import type { Text } from '@/i18n/texts';
import type { POIDate } from '../data/poi';

const AT = 1;
const FROM = 2;
const TILL = 3;

const dayOf = (day?: POIDate | null) => (day?.date ? formatDayWithoutTime(day.date) : '');

/**
 * Returns the days of an event as a text. The Dutch text "Do 24 dec. t/m za 02 jan." means
 * "Thursday 24 December to Saturday 2 January".
 */
export function getEventDatesText(text: Text, dates: readonly POIDate[], separator = ' ') {
  const [first, second] = dates;
  if (dates.length === 1) return firstToUpper(dayOf(first));
  if (first?.type === AT) return firstToUpper(`${text('app.general.time.at')} ${dayOf(first)}`);
  if (first?.type !== FROM && first?.type !== TILL) return '';
  const parts = [dayOf(first), text('app.general.time.till'), dayOf(second)];
  return firstToUpper(parts.filter(Boolean).join(separator));
}
