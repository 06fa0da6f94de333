import cakeFalling from '@/assets/sounds/cake_falling.mp3';
import cakeShplut from '@/assets/sounds/cake_shplut.mp3';
import cheering from '@/assets/sounds/cheering.mp3';
import clapping from '@/assets/sounds/clapping.mp3';
import da from '@/assets/sounds/congrats_da.mp3';
import de from '@/assets/sounds/congrats_de.mp3';
import en from '@/assets/sounds/congrats_en.mp3';
import fr from '@/assets/sounds/congrats_fr.mp3';
import nl from '@/assets/sounds/congrats_nl.mp3';
import popC from '@/assets/sounds/plop_hoog.wav';
import popA from '@/assets/sounds/plop_kort.wav';
import popB from '@/assets/sounds/plop_rond.wav';
import type { LanguageCode } from '@/i18n/languages';
import { loadSound } from '@/platform/sound';

const congratulations = { nl, de, fr, da, en } satisfies Record<LanguageCode, unknown>;

export const loadBirthdaySounds = (language: LanguageCode) => ({
  cheering: loadSound(cheering),
  congrats: loadSound(congratulations[language]),
  clapping: loadSound(clapping),
  popA: loadSound(popA),
  popB: loadSound(popB),
  popC: loadSound(popC),
  cakeFalling: loadSound(cakeFalling),
  cakeShplut: loadSound(cakeShplut),
});
