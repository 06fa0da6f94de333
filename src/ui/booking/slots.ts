import { getAPIDate, getTime } from '@/i18n/dates';

/** One free time, as the services offer it. */
export interface AvailableTimeslot {
  /** Unix seconds. */
  timeslot?: number | null;
}

export interface Slot {
  /** "HH:mm" by the parks' clocks. */
  time: string;
  /** What is to be booked; nothing when it is taken, or over. */
  timeslot?: number;
}

export const dayParts = ['morning', 'afternoon', 'evening'] as const;
export type DayPart = (typeof dayParts)[number];

/** Minutes since midnight. */
const hours = { morning: [8, 12], afternoon: [12, 17], evening: [17, 23] } as const;
const START = 8 * 60;
const END = 23 * 60;
/** So many slots of its neighbours belong to a part of the day. */
const OVERLAP = 4;

const clock = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map(part => String(part).padStart(2, '0')).join(':');

function spanOf(part: DayPart | undefined, step: number) {
  if (!part) return [START, END] as const;
  const [from, till] = hours[part];
  const margin = OVERLAP * step;
  return [Math.max(START, from * 60 - margin), Math.min(END, till * 60 + margin)] as const;
}

interface Options {
  /** "yyyy-MM-dd". */
  day: string;
  /** Minutes from one slot to the next; they divide an hour. */
  step: number;
  /** Without it the whole day. */
  part?: DayPart;
  available: readonly AvailableTimeslot[];
  /** Unix seconds. */
  now: number;
}

/** One that has just begun can still be booked. */
export const isOver = (timeslot: number, step: number, now: number) => timeslot < now - step * 60;

/** Whether a chosen time can still be had: others may be faster, and time goes by. */
export const isStillFree = (
  timeslot: number,
  { available, step, now }: Pick<Options, 'available' | 'step' | 'now'>,
) => !isOver(timeslot, step, now) && available.some(each => each.timeslot === timeslot);

/** The times of a day at a park. */
export function getSlots({ day, step, part, available, now }: Options): Slot[] {
  const free = new Map<string, number>();
  for (const { timeslot } of available) {
    // The services answer for more than one day.
    if (!timeslot || isOver(timeslot, step, now) || getAPIDate(timeslot) !== day) continue;
    const time = getTime(timeslot);
    if (!free.has(time)) free.set(time, timeslot);
  }
  const [from, till] = spanOf(part, step);
  return Array.from({ length: (till - from) / step }, (_, index) => {
    const time = clock(from + index * step);
    return { time, timeslot: free.get(time) };
  });
}
