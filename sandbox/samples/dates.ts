const timeZone = 'Europe/Amsterdam';

const day = (days: number) => Temporal.Now.plainDateISO(timeZone).add({ days });

/** Unix seconds of a time of day, so many days from today, on Amsterdam's calendar. */
export const at = (days: number, plainTime = '00:00') =>
  day(days).toZonedDateTime({ timeZone, plainTime }).epochMilliseconds / 1000;

/** "yyyy-MM-dd", so many days from today. */
export const date = (days: number) => day(days).toString();

/** "yyyy-MM-dd" at a moment in unix seconds. */
export const dateOf = (seconds: number) =>
  Temporal.Instant.fromEpochMilliseconds(seconds * 1000)
    .toZonedDateTimeISO(timeZone)
    .toPlainDate()
    .toString();

/** Birth date of somebody who turned `age` some days ago. */
export const born = (age: number, days = 100) =>
  day(-days).subtract({ years: age }).toZonedDateTime('UTC').epochMilliseconds / 1000;

export const now = () => Math.floor(Date.now() / 1000);
