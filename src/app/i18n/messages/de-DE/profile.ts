import type source from '../nl-NL/profile';

const texts: Record<keyof typeof source, string> = {};

export default texts;
