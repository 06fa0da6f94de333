import type source from '../nl-NL/festivities';

const texts: Record<keyof typeof source, string> = {};

export default texts;
