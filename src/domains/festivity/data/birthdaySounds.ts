import cakeFalling from '@/app/assets/sounds/cake_falling.mp3';
import cakeShplut from '@/app/assets/sounds/cake_shplut.mp3';
import cheering from '@/app/assets/sounds/cheering.mp3';
import clapping from '@/app/assets/sounds/clapping.mp3';
import da from '@/app/assets/sounds/congrats_da.mp3';
import de from '@/app/assets/sounds/congrats_de.mp3';
import en from '@/app/assets/sounds/congrats_en.mp3';
import fr from '@/app/assets/sounds/congrats_fr.mp3';
import nl from '@/app/assets/sounds/congrats_nl.mp3';
import popC from '@/app/assets/sounds/plop_hoog.wav';
import popA from '@/app/assets/sounds/plop_kort.wav';
import popB from '@/app/assets/sounds/plop_rond.wav';
import { loadSound } from '@/platform/sound';

const congratulations = { nl, de, fr, da, en };

export const loadBirthdaySounds = (language: keyof typeof congratulations) => ({
  cheering: loadSound(cheering),
  congrats: loadSound(congratulations[language]),
  clapping: loadSound(clapping),
  popA: loadSound(popA),
  popB: loadSound(popB),
  popC: loadSound(popC),
  cakeFalling: loadSound(cakeFalling),
  cakeShplut: loadSound(cakeShplut),
});
