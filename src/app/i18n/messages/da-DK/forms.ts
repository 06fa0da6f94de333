import type source from '../nl-NL/forms';

const texts: Record<keyof typeof source, string> = {};

export default texts;
