const timeZone = 'Europe/Amsterdam';

const day = (days: number) => Temporal.Now.plainDateISO(timeZone).add({ days });

/** Returns a time of day as unix seconds. `days` counts from today in Amsterdam. */
export const at = (days: number, plainTime = '00:00') =>
  day(days).toZonedDateTime({ timeZone, plainTime }).epochMilliseconds / 1000;

/** Returns a day as "yyyy-MM-dd". `days` counts from today. */
export const date = (days: number) => day(days).toString();

/** Returns the day of a time in unix seconds, as "yyyy-MM-dd". */
export const dateOf = (seconds: number) =>
  Temporal.Instant.fromEpochMilliseconds(seconds * 1000)
    .toZonedDateTimeISO(timeZone)
    .toPlainDate()
    .toString();

/** Returns the birth date of a person who turned `age` so many days ago, in unix seconds. */
export const born = (age: number, days = 100) =>
  day(-days).subtract({ years: age }).toZonedDateTime('UTC').epochMilliseconds / 1000;

export const now = () => Math.floor(Date.now() / 1000);
