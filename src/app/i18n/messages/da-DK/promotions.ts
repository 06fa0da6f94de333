import type source from '../nl-NL/promotions';

const texts: Record<keyof typeof source, string> = {};

export default texts;
