import type source from '../nl-NL/onboarding';

const texts: Record<keyof typeof source, string> = {};

export default texts;
