import type source from '../nl-NL/shell';

const texts: Record<keyof typeof source, string> = {};

export default texts;
