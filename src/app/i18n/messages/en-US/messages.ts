import type source from '../nl-NL/messages';

const texts: Record<keyof typeof source, string> = {};

export default texts;
