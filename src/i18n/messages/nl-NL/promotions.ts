const texts = {
  // Titles of the lists
  'app.promo.reserveAndOrder': 'Reserveren en bestellen',
  'app.promo.reservations': 'Reserveren',

  // Digital fun
  'app.promo.adventuregame.title': 'Avonturenspel',
  'app.promo.adventuregame.sub': 'Download de app',
  'app.promo.pimmoapp.title': 'De app van Pimmo',
  'app.promo.pimmoapp.sub': 'Download de app',

  // Names by kind
  'app.promo.meals': 'Maaltijden bestellen',
  'app.promo.restaurant': 'Maaltijden bestellen',
  'app.promo.activityreservations.sub': 'Er is zo veel te doen',
  'app.promo.breakfast': 'Broodjesservice',
  'app.promo.gourmetbbq': 'Gourmetten en barbecueën',
  'app.promo.bikerental': 'Fietsverhuur',
  'app.promo.groceries': 'Boodschappen',
  'app.promo.wifi': 'Wifi bestellen',
  'app.promo.map': 'Plattegrond van het park',

  // Quick and easy
  'app.quickandeasy.title': 'Snel geregeld',
  'app.quickandeasy.groceries.title': 'Boodschappen',
  'app.quickandeasy.groceries.subtitle': 'Bestel ze online',
};

export default texts;
