import type { ImageRequireSource } from 'react-native';
import bikerental from '@/assets/images/promo/bikerental.jpg';
import breakfast from '@/assets/images/promo/breakfast.jpg';
import gourmetbbq from '@/assets/images/promo/gourmetbbq.jpg';
import groceries from '@/assets/images/promo/groceries.jpg';
import map from '@/assets/images/promo/map.jpg';
import meals from '@/assets/images/promo/meals.jpg';
import reservations from '@/assets/images/promo/reservations.jpg';
import restaurant from '@/assets/images/promo/restaurant.jpg';
import wifi from '@/assets/images/promo/wifi.jpg';
import type { MessageId, Text } from '@/i18n/texts';

interface Kind {
  picture: ImageRequireSource;
  name?: MessageId;
  sub?: MessageId;
}

/** Image, name and subtitle of each subcategory, for promotions that have none of their own. */
const kinds = new Map<string, Kind>([
  ['meals', { picture: meals, name: 'app.promo.meals' }],
  [
    'reservations',
    {
      picture: reservations,
      name: 'app.promo.reservations',
      sub: 'app.promo.activityreservations.sub',
    },
  ],
  ['restaurant', { picture: restaurant, name: 'app.promo.restaurant' }],
  ['wifi', { picture: wifi, name: 'app.promo.wifi' }],
  ['gourmetbbq', { picture: gourmetbbq, name: 'app.promo.gourmetbbq' }],
  ['breakfast', { picture: breakfast, name: 'app.promo.breakfast' }],
  ['bikerental', { picture: bikerental, name: 'app.promo.bikerental' }],
  [
    'groceries',
    {
      picture: groceries,
      name: 'app.promo.groceries',
      sub: 'app.quickandeasy.groceries.subtitle',
    },
  ],
  ['map', { picture: map, name: 'app.promo.map' }],
  ['ccv', { picture: meals }],
]);

/** Returns the default image and texts of a subcategory. */
export function getDataBySubCat(subcategory: string, text: Text, imageUrl?: string | null) {
  const { picture, name, sub } = kinds.get(subcategory.toLowerCase()) ?? { picture: restaurant };
  return {
    imageUrl,
    imageLocal: picture,
    name: name && text(name),
    sub: sub && text(sub),
  };
}
