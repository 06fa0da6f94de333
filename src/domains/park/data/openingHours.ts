import { now } from '@/core/clock';
import { getAPIDate } from '@/i18n/dates';
import { useText } from '@/i18n/texts';
import type { Facility } from '@/records/facilities';
import { getOpeningHoursText } from '../rules/openingHours';

type Time = string | null | undefined;

/** Returns a function that formats the opening hours of a facility or the times of an activity. */
export function useOpeningHours() {
  const text = useText();
  return (start: Time, end: Time, displayHint: Time) =>
    getOpeningHoursText(text, start, end, displayHint);
}

/** Returns a function that formats today's opening hours, with one line per period. */
export function useHoursToday() {
  const formatHours = useOpeningHours();
  const today = getAPIDate(now());
  return ({ openingHours }: Pick<Facility, 'openingHours'>) =>
    (openingHours ?? [])
      .filter(entry => entry?.date === today)
      .map(entry => formatHours(entry?.startTime, entry?.endTime, entry?.displayHint))
      .filter(Boolean)
      .join('\n');
}
