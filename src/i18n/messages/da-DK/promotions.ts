import type source from '../nl-NL/promotions';

const texts: Record<keyof typeof source, string> = {
  // Titles of the lists
  'app.promo.reserveAndOrder': 'Reservér og bestil',
  'app.promo.reservations': 'Reservér',

  // Digital fun
  'app.promo.adventuregame.title': 'Eventyrspil',
  'app.promo.adventuregame.sub': 'Hent appen',
  'app.promo.pimmoapp.title': 'Pimmos app',
  'app.promo.pimmoapp.sub': 'Hent appen',

  // Names by kind
  'app.promo.meals': 'Bestil mad',
  'app.promo.restaurant': 'Bestil mad',
  'app.promo.activityreservations.sub': 'Der er så meget at opleve',
  'app.promo.breakfast': 'Friske rundstykker',
  'app.promo.gourmetbbq': 'Raclette og grill',
  'app.promo.bikerental': 'Cykeludlejning',
  'app.promo.groceries': 'Dagligvarer',
  'app.promo.wifi': 'Bestil wi-fi',
  'app.promo.map': 'Kort',

  // Quick and easy
  'app.quickandeasy.title': 'Hurtigt og nemt',
  'app.quickandeasy.groceries.title': 'Dagligvarer',
  'app.quickandeasy.groceries.subtitle': 'Bestil dem online',
};

export default texts;
