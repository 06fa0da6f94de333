type Random = () => number;

/**
 * Creates a random identifier in the form of a UUID. Don’t use it for secrets, because
 * `Math.random` is predictable.
 */
export function generateGuid(random: Random = Math.random) {
  const part = () =>
    Math.trunc((1 + random()) * 0x10000)
      .toString(16)
      .slice(1);
  const [a, b, c, d, e, ...rest] = Array.from({ length: 8 }, part);
  return `${a}${b}-${c}-${d}-${e}-${rest.join('')}`;
}

/** Returns a random number from `min` up to, but not including, `max`. */
export function randomFloatBetween(min: number, max: number) {
  'worklet';
  return min + Math.random() * (max - min);
}
