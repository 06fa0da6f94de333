/**
 * Text shadow that keeps light text legible on an image. iOS needs an offset to render the shadow.
 */
export const legible = {
  textShadowColor: 'rgba(0, 0, 0, 0.5)',
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 6,
};

/**
 * Returns a linear gradient as the background of a view. `degrees` are clockwise, and 0 runs
 * upwards.
 */
export const gradient = (degrees: number, ...colors: string[]) => ({
  backgroundImage: `linear-gradient(${degrees}deg, ${colors.join(', ')})`,
});
