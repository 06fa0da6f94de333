import type { Text } from '@/i18n/texts';

/** The first one whose keywords a name holds is drawn, so the more special ones come first. */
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

/** The pictogram that suits what there is to know, by the words of the guest's language. */
export const getGoodToKnowIcon = (text: Text, name?: string | null) =>
  icons.find(icon =>
    new RegExp(text(`app.park.goodToKnow.iconStringMatch.${icon}`), 'i').test(name ?? ''),
  ) ?? 'information-circular';
