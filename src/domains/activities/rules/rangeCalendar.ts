/** Days at a park, "yyyy-MM-dd". The last one is open until it is chosen. */
export interface DayRange {
  startDay?: string;
  untilDay?: string;
}

/** What a press on a day makes of the range. */
export function chooseDay({ startDay, untilDay }: DayRange, day: string): DayRange {
  const isOpen = startDay !== undefined && untilDay === undefined;
  if (isOpen && day === startDay) return {};
  if (isOpen && day > startDay) return { startDay, untilDay: day };
  return { startDay: day };
}

const pad = (part: number) => String(part).padStart(2, '0');

/** A month by its weeks, which begin on Sunday. `ahead` counts from the month of `today`. */
export function getMonth(today: string, ahead: number) {
  const [year = 0, month = 0] = today.split('-').map(Number);
  const first = new Date(Date.UTC(year, month - 1 + ahead, 1));
  const count = new Date(Date.UTC(year, month + ahead, 0)).getUTCDate();
  const prefix = `${first.getUTCFullYear()}-${pad(first.getUTCMonth() + 1)}`;
  return {
    first: first.getTime(),
    /** Nothing where the neighbouring month's days would stand. */
    days: [
      ...Array.from({ length: first.getUTCDay() }, () => undefined),
      ...Array.from({ length: count }, (_, index) => `${prefix}-${pad(index + 1)}`),
    ],
  };
}
