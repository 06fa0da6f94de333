type Random = () => number;

/** A random identifier in the usual 8-4-4-4-12 form, for names. It keeps no secret. */
export function generateGuid(random: Random = Math.random) {
  const part = () =>
    Math.trunc((1 + random()) * 0x10000)
      .toString(16)
      .slice(1);
  const [a, b, c, d, e, ...rest] = Array.from({ length: 8 }, part);
  return `${a}${b}-${c}-${d}-${e}-${rest.join('')}`;
}

/** From `min` up to, but never reaching, `max`. Runs on the UI thread too. */
export function randomFloatBetween(min: number, max: number) {
  'worklet';
  return min + Math.random() * (max - min);
}
