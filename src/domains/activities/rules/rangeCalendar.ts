/**
 * First and last day of the period that the guest selects in the calendar, as "yyyy-MM-dd". Each is
 * undefined until it is selected.
 */
export interface DayRange {
  startDay?: string;
  untilDay?: string;
}

/**
 * The first press selects the first day, and the second press the last day. Pressing the first day
 * again clears the selection. An earlier day, or a third press, selects a new first day.
 */
export function chooseDay({ startDay, untilDay }: DayRange, day: string): DayRange {
  const isOpen = startDay !== undefined && untilDay === undefined;
  if (isOpen && day === startDay) return {};
  if (isOpen && day > startDay) return { startDay, untilDay: day };
  return { startDay: day };
}

const pad = (part: number) => String(part).padStart(2, '0');

/**
 * Returns the days of a month for a calendar whose weeks begin on Sunday. `ahead` is the number of
 * months after `today`.
 */
export function getMonth(today: string, ahead: number) {
  const [year = 0, month = 0] = today.split('-').map(Number);
  const first = new Date(Date.UTC(year, month - 1 + ahead, 1));
  const count = new Date(Date.UTC(year, month + ahead, 0)).getUTCDate();
  const prefix = `${first.getUTCFullYear()}-${pad(first.getUTCMonth() + 1)}`;
  return {
    first: first.getTime(),
    /**
     * Days of the month. The list begins with an undefined item for each weekday before the first
     * day.
     */
    days: [
      ...Array.from({ length: first.getUTCDay() }, () => undefined),
      ...Array.from({ length: count }, (_, index) => `${prefix}-${pad(index + 1)}`),
    ],
  };
}
