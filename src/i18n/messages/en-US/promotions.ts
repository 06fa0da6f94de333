import type source from '../nl-NL/promotions';

const texts: Record<keyof typeof source, string> = {
  // Titles of the lists
  'app.promo.reserveAndOrder': 'Book and order',
  'app.promo.reservations': 'Book',

  // Digital fun
  'app.promo.adventuregame.title': 'Adventure game',
  'app.promo.adventuregame.sub': 'Download the app',
  'app.promo.pimmoapp.title': 'Pimmo’s app',
  'app.promo.pimmoapp.sub': 'Download the app',

  // Names by kind
  'app.promo.meals': 'Order meals',
  'app.promo.restaurant': 'Order meals',
  'app.promo.activityreservations.sub': 'There’s so much to do',
  'app.promo.breakfast': 'Fresh bread rolls',
  'app.promo.gourmetbbq': 'Raclette and barbecue',
  'app.promo.bikerental': 'Bike rental',
  'app.promo.groceries': 'Groceries',
  'app.promo.wifi': 'Order Wi-Fi',
  'app.promo.map': 'Park map',

  // Quick and easy
  'app.quickandeasy.title': 'Quick and easy',
  'app.quickandeasy.groceries.title': 'Groceries',
  'app.quickandeasy.groceries.subtitle': 'Order them online',
};

export default texts;
