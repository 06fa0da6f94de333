import type source from '../nl-NL/promotions';

const texts: Record<keyof typeof source, string> = {
  // Titles of the lists
  'app.promo.reserveAndOrder': 'Réserver et commander',
  'app.promo.reservations': 'Réserver',

  // Digital fun
  'app.promo.adventuregame.title': 'Jeu d’aventure',
  'app.promo.adventuregame.sub': 'Téléchargez l’application',
  'app.promo.pimmoapp.title': 'L’application de Pimmo',
  'app.promo.pimmoapp.sub': 'Téléchargez l’application',

  // Names by kind
  'app.promo.meals': 'Commander un repas',
  'app.promo.restaurant': 'Commander un repas',
  'app.promo.activityreservations.sub': 'Il y a tant à faire',
  'app.promo.breakfast': 'Pain frais du matin',
  'app.promo.gourmetbbq': 'Pierrade et barbecue',
  'app.promo.bikerental': 'Location de vélos',
  'app.promo.groceries': 'Courses',
  'app.promo.wifi': 'Commander le wifi',
  'app.promo.map': 'Plan du parc',

  // Quick and easy
  'app.quickandeasy.title': 'Simple et rapide',
  'app.quickandeasy.groceries.title': 'Courses',
  'app.quickandeasy.groceries.subtitle': 'À commander en ligne',
};

export default texts;
