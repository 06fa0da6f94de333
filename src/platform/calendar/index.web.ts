import { getConditions, simulate } from '../simulatedDevice';
import { askGuest } from '../simulatedDevice/askGuest';
import { icsFile } from './icsFile';
import type { Calendar, CalendarEvent } from './types';

export type { CalendarEvent } from './types';

const posted: CalendarEvent[] = [];
simulate({ calendar: () => posted });

export const calendar: Calendar = {
  async requestAccess() {
    const now = getConditions().permissions.calendar;
    const given = now === 'denied' ? await askGuest('calendar', 'use your calendar?') : now;
    return given === 'granted';
  },
  /** Downloads the event as an iCalendar file, which the guest can open in a calendar app. */
  async save(event) {
    posted.push(event);
    const id = `${posted.length}-${Date.now()}`;
    const link = document.createElement('a');
    link.href = URL.createObjectURL(new Blob([icsFile(event, id)], { type: 'text/calendar' }));
    link.download = `${event.title}.ics`;
    link.click();
    setTimeout(() => URL.revokeObjectURL(link.href), 1000);
    return id;
  },
};
