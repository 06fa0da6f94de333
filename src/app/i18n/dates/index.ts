/**
 * Guests see the parks' clocks and calendars, wherever their phone is. Reckoning with days follows
 * the phone's own calendar.
 */
export { capitalizedFirstLetter as firstToUpper } from '../texts';
export * from './arithmetic';
export * from './dayParts';
export * from './dayTests';
export * from './display';
export { startOfParkDay } from './parkTime';
export { fromUnixNumber, toUnixNumber, unixToMillis, unixToSeconds } from './values';
export * from './wallClock';
