import type source from '../nl-NL/park';

const texts: Record<keyof typeof source, string> = {};

export default texts;
