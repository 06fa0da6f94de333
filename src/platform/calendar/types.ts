export interface CalendarEvent {
  title: string;
  /**
   * Day of an all-day event as "yyyy-MM-dd", or start and end of any other event in unix seconds.
   */
  time: { day: string } | { start: number; end: number };
  location?: string;
  notes?: string;
  /** Time of the reminder, in minutes before the start. */
  alarm?: number;
}

export interface Calendar {
  /** Returns whether the app may add events. Prompts for the permission if necessary. */
  requestAccess(): Promise<boolean>;
  /**
   * Adds an event to the phone’s calendar. Returns the event’s id, or undefined if no calendar can
   * store it.
   */
  save(event: CalendarEvent): Promise<string | undefined>;
}
