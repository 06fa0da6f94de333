import { firstToUpper, readableDayByDate } from '@/app/i18n/dates';
import { useText } from '@/app/i18n/texts';

/** "Today", "Tomorrow", "Friday 25 Dec". */
export function useDayLabel() {
  const text = useText();
  return (date: string) => firstToUpper(readableDayByDate(text, date, true));
}
