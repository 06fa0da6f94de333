/** A browser reads live regions by itself. */
export const Announced = (_: { text: string; isNews?: boolean }) => null;
