export interface AnimationProps {
  /** Lottie document. */
  source: object;
  /** Width and height, in points. */
  size: number;
  speed?: number;
  /** Called at the end of the animation, or if it can't be played. */
  onFinish: () => void;
}
