import { type Park, park, unitType } from '../park.ts';
import { qualities } from '../qualities.ts';

export const duinrand = (): Park =>
  park({
    id: 'PKB',
    name: 'Duinrand & Zee',
    appEnabledLanguages: ['de-DE', 'nl-NL', 'da-DK', 'en-US'],
    address: {
      street: 'Strandallee',
      streetNumber: '40',
      zipcode: '23747',
      city: 'Dünenhagen',
      country: 'DE',
      region: 'Baltic Sea',
    },
    latitude: 54,
    longitude: 11,
    images: ['/pictures/dunes.jpg'],
    qualifiers: [qualities.dogs, qualities.cycling],
    phone: '+49 30 23125 010',
    description: {
      de: 'Ein Bohlenweg führt von der Haustür durch die Dünen zum Strand. Morgens um sieben gehört er Ihnen allein.',
      nl: 'Een vlonderpad loopt van je voordeur door de duinen naar het strand. Om zeven uur ’s ochtends is het van jou alleen.',
      da: 'En træsti går fra din dør gennem klitterne til stranden. Klokken syv om morgenen har du den for dig selv.',
      en: 'A boardwalk leads from your front door through the dunes to the beach. At seven in the morning it is yours alone.',
    },
    unitTypes: [
      unitType({
        code: 'DZ4',
        name: {
          de: 'Dünenhaus',
          nl: 'Duinhuisje',
          da: 'Klithus',
          en: 'Dune house',
        },
        area: 58,
        images: ['/pictures/beach.jpg', '/pictures/living.jpg', '/pictures/bedroom.jpg'],
        maxPeople: 4,
      }),
    ],
  });
