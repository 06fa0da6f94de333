export interface CalendarEvent {
  title: string;
  /** Day as "yyyy-MM-dd" for an all-day event, otherwise start and end in unix seconds. */
  time: { day: string } | { start: number; end: number };
  location?: string;
  notes?: string;
  /** Time of the reminder, in minutes before the start. */
  alarm?: number;
}

export interface Calendar {
  /** Returns whether the app may add events. Prompts for the permission if necessary. */
  requestAccess(): Promise<boolean>;
  /** Returns the id of the new event, or undefined if no calendar could store it. */
  save(event: CalendarEvent): Promise<string | undefined>;
}
