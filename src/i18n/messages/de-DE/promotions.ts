import type source from '../nl-NL/promotions';

const texts: Record<keyof typeof source, string> = {
  // Titles of the lists
  'app.promo.reserveAndOrder': 'Reservieren und bestellen',
  'app.promo.reservations': 'Reservieren',

  // Digital fun
  'app.promo.adventuregame.title': 'Abenteuerspiel',
  'app.promo.adventuregame.sub': 'App herunterladen',
  'app.promo.pimmoapp.title': 'Pimmos App',
  'app.promo.pimmoapp.sub': 'App herunterladen',

  // Names by kind
  'app.promo.meals': 'Essen bestellen',
  'app.promo.restaurant': 'Essen bestellen',
  'app.promo.activityreservations.sub': 'Es gibt so viel zu erleben',
  'app.promo.breakfast': 'Brötchenservice',
  'app.promo.gourmetbbq': 'Raclette und Grillen',
  'app.promo.bikerental': 'Fahrradverleih',
  'app.promo.groceries': 'Lebensmittel',
  'app.promo.wifi': 'WLAN bestellen',
  'app.promo.map': 'Lageplan',

  // Quick and easy
  'app.quickandeasy.title': 'Schnell erledigt',
  'app.quickandeasy.groceries.title': 'Lebensmittel',
  'app.quickandeasy.groceries.subtitle': 'Online bestellen',
};

export default texts;
