import type { ImageRequireSource } from 'react-native';
import germany from '@/app/assets/flags/de.png';
import denmark from '@/app/assets/flags/dk.png';
import france from '@/app/assets/flags/fr.png';
import netherlands from '@/app/assets/flags/nl.png';
import unitedStates from '@/app/assets/flags/us.png';
import type { CultureCode } from './cultures';

export const countryIcons: Record<CultureCode, ImageRequireSource> = {
  'nl-NL': netherlands,
  'de-DE': germany,
  'fr-FR': france,
  'da-DK': denmark,
  'en-US': unitedStates,
};
