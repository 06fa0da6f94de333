/** Does nothing, because browsers announce live regions automatically. */
export const Announced = (_: { text: string; isNews?: boolean }) => null;
