import type source from '../nl-NL/stay';

const texts: Record<keyof typeof source, string> = {};

export default texts;
