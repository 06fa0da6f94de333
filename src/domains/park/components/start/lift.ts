/** Height by which the first card overlaps the image above it, in points. */
export const LIFT = 36;
