/** Keeps light words legible on whatever lies behind them. Without an offset an iPhone draws no shadow. */
export const legible = {
  textShadowColor: 'rgba(0, 0, 0, 0.5)',
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 6,
};

/** A gradient as a view's background. Degrees clockwise, 0 runs upwards. */
export const gradient = (degrees: number, ...colors: string[]) => ({
  backgroundImage: `linear-gradient(${degrees}deg, ${colors.join(', ')})`,
});
