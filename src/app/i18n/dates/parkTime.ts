const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** 1:00 UTC on the last Sunday of a month: the moment at which Europe changes its clocks. */
function clockChange(year: number, month: number) {
  const lastDay = new Date(Date.UTC(year, month + 1, 0, 1));
  return lastDay.getTime() - lastDay.getUTCDay() * DAY;
}

/**
 * Milliseconds by which the parks' clocks (Europe/Amsterdam) are ahead of UTC. By the rule that has
 * held since 1996, as not every phone's engine knows time zones.
 */
export function parkOffset(instant: number) {
  const year = new Date(instant).getUTCFullYear();
  const summer = instant >= clockChange(year, 2) && instant < clockChange(year, 9);
  return summer ? 2 * HOUR : HOUR;
}

/** Unix seconds at which a day begins at the parks, `days` after the day of `seconds`. */
export function startOfParkDay(seconds: number, days = 0) {
  const wallClock = seconds * 1000 + parkOffset(seconds * 1000);
  const midnight = Math.floor(wallClock / DAY) * DAY + days * DAY;
  // Clocks change at night, after midnight: the offset is the one that held an hour before.
  return (midnight - parkOffset(midnight - 2 * HOUR)) / 1000;
}
