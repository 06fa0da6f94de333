import { spaceDefaults } from '@/ui/theme/scales';

/** The cake is made for phones; a tablet shows it larger. */
const WIDEST = 430;
const LARGEST = 1.6;
/** Free air above the candles, which a low window does without. */
const AIR = 45;
/** What the texts and the button below the cake need. */
const TEXTS = 214;

interface Screen {
  width: number;
  /** Below the header. */
  height: number;
}

/** Where everything stands around the cake, from the header's lower edge. */
export function getStage(screen: Screen) {
  const width = Math.min(screen.width, WIDEST);
  const cakeWidth = 0.6 * width;
  const cakeHeight = 0.573 * cakeWidth + 100;
  const cakeY = spaceDefaults.l + 200;
  // Candles and digits are as large on every phone, so the cake comes to meet them.
  const cakeTop = 175 - 0.235 * cakeWidth;
  const numbersTop = cakeTop + 0.981 * cakeWidth - 270;
  // The widest phones need more for the plate than for the candles.
  const height = Math.max(cakeHeight + cakeY - 30, cakeTop + 1.28 * cakeWidth + 8);

  const room = screen.height - TEXTS;
  const lift = Math.min(AIR, Math.max(0, height - room));
  const scale = Math.min(room / (height - lift), screen.width / width, LARGEST);
  return { width, height, cakeWidth, cakeHeight, cakeY, cakeTop, numbersTop, lift, scale };
}
