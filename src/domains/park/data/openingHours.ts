import { now } from '@/core/clock';
import { getAPIDate } from '@/i18n/dates';
import { useText } from '@/i18n/texts';
import type { Facility } from '@/records/facilities';
import { getOpeningHoursText } from '../rules/openingHours';

type Time = string | null | undefined;

/** Writes the times of a facility or an activity in the guest's language. */
export function useOpeningHours() {
  const text = useText();
  return (start: Time, end: Time, displayHint: Time) =>
    getOpeningHoursText(text, start, end, displayHint);
}

/** Writes when a facility is open today, a line for each period. */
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
