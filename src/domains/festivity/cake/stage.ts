import { spaceDefaults } from '@/ui/theme/scales';

/** Maximum width of the scene with the cake, in points, without the enlargement by `scale`. */
const WIDEST = 430;
/** Largest factor by which tablets enlarge the scene. */
const LARGEST = 1.6;
/** Space above the candles, in points. It is smaller in a low window. */
const AIR = 45;
/** Height of the texts and the button below the cake, in points. */
const TEXTS = 214;

interface Screen {
  width: number;
  /** Height of the window below the header, in points. */
  height: number;
}

/**
 * Returns the positions and sizes of the cake and everything around it, relative to the header's
 * lower edge.
 */
export function getStage(screen: Screen) {
  const width = Math.min(screen.width, WIDEST);
  const cakeWidth = 0.6 * width;
  const cakeHeight = 0.573 * cakeWidth + 100;
  const cakeY = spaceDefaults.l + 200;
  // Vertical position of the upper edge of the cake's image. With this value, the top of the cake
  // is exactly below the candles.
  const cakeTop = 175 - 0.235 * cakeWidth;
  const numbersTop = cakeTop + 0.981 * cakeWidth - 270;
  // Height of the scene. A wide scene is higher than usual, because its larger plate needs more
  // space.
  const height = Math.max(cakeHeight + cakeY - 30, cakeTop + 1.28 * cakeWidth + 8);

  const room = screen.height - TEXTS;
  const lift = Math.min(AIR, Math.max(0, height - room));
  const scale = Math.min(room / (height - lift), screen.width / width, LARGEST);
  return { width, height, cakeWidth, cakeHeight, cakeY, cakeTop, numbersTop, lift, scale };
}
