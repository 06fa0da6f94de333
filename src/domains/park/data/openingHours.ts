import { useText } from '@/app/i18n/texts';
import { getOpeningHoursText } from '../rules/openingHours';

type Time = string | null | undefined;

/** Writes the times of a facility or an activity in the guest's language. */
export function useOpeningHours() {
  const text = useText();
  return (start: Time, end: Time, displayHint: Time) =>
    getOpeningHoursText(text, start, end, displayHint);
}
