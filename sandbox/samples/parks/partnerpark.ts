import { type Park, park } from '../park.ts';

/** Park of a partner with its own app. Guests who select this park see a link to that app. */
export const partnerpark = (): Park =>
  park({
    id: 'QZB',
    name: 'Partnerpark',
    address: {
      street: 'Zeedijk',
      streetNumber: '12',
      zipcode: '4351 RZ',
      city: 'Zoutkreek',
      country: 'NL',
      region: 'Zeeland',
    },
    latitude: 51.5,
    longitude: 3.8,
    images: ['/pictures/beach.jpg'],
    description: {
      nl: 'Achter de zeedijk, met het strand aan de ene en de kreek aan de andere kant.',
      de: 'Hinter dem Seedeich, mit dem Strand auf der einen und dem Priel auf der anderen Seite.',
      en: 'Behind the sea dyke, with the beach on one side and the creek on the other.',
    },
  });
