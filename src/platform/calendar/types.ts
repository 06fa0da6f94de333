export interface CalendarEvent {
  title: string;
  /** A whole day, "yyyy-MM-dd", or unix seconds. */
  time: { day: string } | { start: number; end: number };
  location?: string;
  notes?: string;
  /** Minutes before the start. */
  alarm?: number;
}

export interface Calendar {
  /** Asks the guest the first time. */
  requestAccess(): Promise<boolean>;
  /** Gives the event's id in the phone's calendar; none when it did not get there. */
  save(event: CalendarEvent): Promise<string | undefined>;
}
