/** Height by which the first card of the Start tab overlaps the header's image, in points. */
export const LIFT = 36;
