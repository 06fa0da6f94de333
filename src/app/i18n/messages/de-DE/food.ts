import type source from '../nl-NL/food';

const texts: Record<keyof typeof source, string> = {};

export default texts;
