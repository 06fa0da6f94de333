/**
 * Guests see the parks' clocks and calendars, wherever their phone is. Reckoning with days follows
 * the phone's own calendar.
 *
 * None of these functions makes React draw again. A component that shows dates reads a text or the
 * culture as well, which does it when the language changes, and calls them itself: what a helper in
 * another file gave is remembered (see babel.config.js).
 */
export { capitalizedFirstLetter as firstToUpper } from '../texts';
export * from './arithmetic';
export * from './dayParts';
export * from './dayTests';
export * from './display';
export { atParkTime, startOfParkDay } from './parkTime';
export { fromUnixNumber, toUnixNumber, unixToMillis, unixToSeconds } from './values';
export * from './wallClock';
