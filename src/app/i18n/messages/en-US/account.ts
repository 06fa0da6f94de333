import type source from '../nl-NL/account';

const texts: Record<keyof typeof source, string> = {};

export default texts;
