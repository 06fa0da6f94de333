import type { Text } from '@/i18n/texts';

/**
 * Icons for the general information about a park. The first icon whose keywords match is used, so
 * specific icons come before general ones.
 */
const icons = [
  'arrival',
  'parking',
  'dump-point',
  'barrier',
  'departure',
  'recycling',
  'campfire',
  'fire-hazard',
  'wifi',
  'pet',
  'charging',
  'ski-card',
  'ski-area',
  'ski-storage',
  'ski-lift',
  'sustainable',
  'barbecue',
  'tv-connection',
  'satellite-dish',
  'camping-spot',
  'camping',
  'toilet',
  'bicycle',
  'sanitary-building',
] as const;

/**
 * Returns the icon whose keywords appear in the name of an item. Each language has its own
 * keywords.
 */
export const getGoodToKnowIcon = (text: Text, name?: string | null) =>
  icons.find(icon =>
    new RegExp(text(`app.park.goodToKnow.iconStringMatch.${icon}`), 'i').test(name ?? ''),
  ) ?? 'information-circular';
