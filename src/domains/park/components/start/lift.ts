/** How far the first card reaches over the picture above it. */
export const LIFT = 36;
