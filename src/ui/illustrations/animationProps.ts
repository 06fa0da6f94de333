export interface AnimationProps {
  /** A Lottie document. */
  source: object;
  /** Width and height. */
  size: number;
  speed?: number;
  /** Called once it has played, or can't be played at all. */
  onFinish: () => void;
}
