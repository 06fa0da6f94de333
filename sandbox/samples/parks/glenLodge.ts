import { type Park, park, unitType } from '../park.ts';
import { qualities } from '../qualities.ts';

export const glenLodge = (): Park =>
  park({
    id: 'PKG',
    name: 'Glen Lodge',
    appEnabledLanguages: ['en-US', 'nl-NL', 'de-DE'],
    address: {
      street: 'Glen Road',
      streetNumber: '2',
      zipcode: 'PH99 1AA',
      city: 'Invermorrow',
      country: 'GB',
      region: 'Scotland',
    },
    latitude: 56,
    longitude: -4,
    images: ['/pictures/valley.jpg'],
    qualifiers: [qualities.quiet, qualities.dogs],
    phone: '+44 1632 960 010',
    description: {
      en: 'Five lodges in a high valley, with snow on the peaks until May. Bring boots; we lend you the map and the flask.',
      nl: 'Vijf lodges in een hoog dal, met sneeuw op de toppen tot in mei. Neem wandelschoenen mee; de kaart en de thermosfles leen je van ons.',
      de: 'Fünf Lodges in einem Hochtal, mit Schnee auf den Gipfeln bis in den Mai. Bringen Sie Wanderschuhe mit; Karte und Thermoskanne leihen wir Ihnen.',
    },
    unitTypes: [
      unitType({
        code: 'GL2',
        name: { en: 'Mountain lodge', nl: 'Berglodge', de: 'Berglodge' },
        area: 40,
        images: ['/pictures/lodge.jpg', '/pictures/living.jpg'],
        maxPeople: 2,
      }),
    ],
  });
