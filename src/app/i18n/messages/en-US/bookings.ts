import type source from '../nl-NL/bookings';

const texts: Record<keyof typeof source, string> = {};

export default texts;
