/** Unix seconds at which the day of `seconds` begins in the device's own zone. */
export function getStartOfDay(seconds: number) {
  return Math.floor(new Date(seconds * 1000).setHours(0, 0, 0, 0) / 1000);
}
