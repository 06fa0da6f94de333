/**
 * Text shadow that keeps light text legible on an image. iOS shows the shadow only if
 * `textShadowOffset` is set, and an offset of 0 is enough.
 */
export const legible = {
  textShadowColor: 'rgba(0, 0, 0, 0.5)',
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 6,
};

/**
 * Returns a linear gradient as the background of a view. `degrees` is its direction: 0 is upwards,
 * and 90 is to the right.
 */
export const gradient = (degrees: number, ...colors: string[]) => ({
  backgroundImage: `linear-gradient(${degrees}deg, ${colors.join(', ')})`,
});
