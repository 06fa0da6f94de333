import type source from '../nl-NL/key';

const texts: Record<keyof typeof source, string> = {};

export default texts;
