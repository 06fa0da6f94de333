const timeZone = 'Europe/Amsterdam';

const day = (days: number) => Temporal.Now.plainDateISO(timeZone).add({ days });

/**
 * Returns a time in Amsterdam as unix seconds. `days` counts from today: `at(1, '16:00')` is
 * tomorrow at four.
 */
export const at = (days: number, plainTime = '00:00') =>
  day(days).toZonedDateTime({ timeZone, plainTime }).epochMilliseconds / 1000;

/** Returns a day as "yyyy-MM-dd". `days` counts from today: `date(1)` is tomorrow. */
export const date = (days: number) => day(days).toString();

/** Returns the day of a time in unix seconds, as "yyyy-MM-dd". */
export const dateOf = (seconds: number) =>
  Temporal.Instant.fromEpochMilliseconds(seconds * 1000)
    .toZonedDateTimeISO(timeZone)
    .toPlainDate()
    .toString();

/**
 * Returns the birth date of a person in unix seconds. `age` is the person's age, and `days` the
 * number of days since the last birthday.
 */
export const born = (age: number, days = 100) =>
  day(-days).subtract({ years: age }).toZonedDateTime('UTC').epochMilliseconds / 1000;

export const now = () => Math.floor(Date.now() / 1000);
