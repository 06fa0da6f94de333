import type source from '../nl-NL/general';

const texts: Record<keyof typeof source, string> = {};

export default texts;
