import type source from '../nl-NL/activities';

const texts: Record<keyof typeof source, string> = {};

export default texts;
