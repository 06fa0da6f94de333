/** A gradient as a view's background. Degrees clockwise, 0 runs upwards. */
export const gradient = (degrees: number, ...colors: string[]) => ({
  backgroundImage: `linear-gradient(${degrees}deg, ${colors.join(', ')})`,
});
