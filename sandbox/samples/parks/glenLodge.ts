/*
 * Builds the sample park with the id PKG, a small park in the mountains with one type of lodge for
 * two people. Its facilities are the shared reception, a drying room, a pub and the shared facts,
 * in that order. The lodges are worked out by unitsOn() from the lanes and the origin in the map
 * folder, so their number and positions are changed there and not here.
 */
import { glenLodgeLanes, glenLodgeOrigin } from '../../map/glenLodge.ts';
import { unitsOn } from '../../map/lanes.ts';
import { facility, openDaily, type Park, park, unitType } from '../park.ts';
import { qualities } from '../qualities.ts';
import { goodToKnow, reception } from './goodToKnow.ts';

/**
 * Longitudes west of Greenwich are negative: the pub at -4.001 lies west of the park's own -4, the
 * drying room at -3.99955 lies east of it. The pub's name is a plain string, which Text allows
 * next to an object with translations, and which suits a name that is the same in each language.
 * The lodge has maxPeople 2, so unitType() derives 2 adults, 1 child and 1 bedroom. A language
 * added to appEnabledLanguages also needs a translation in the texts written out here.
 */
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
    facilities: [
      reception('PKG', '08:00-18:00', glenLodgeOrigin),
      facility({
        id: 'G1',
        name: { en: 'The drying room', nl: 'De droogkamer', de: 'Der Trockenraum' },
        latitude: 56.00031,
        longitude: -3.99955,
        categories: ['onThePark'],
        openingHours: openDaily('06:00-22:00'),
        media: '/pictures/lodge.jpg',
        description: {
          en: 'Hang up your wet coat and warm your hands at the stove. Tomorrow it is dry.',
          nl: 'Hang je natte jas op en warm je handen aan de kachel. Morgen is alles droog.',
          de: 'Hängen Sie die nasse Jacke auf und wärmen Sie sich die Hände am Ofen. Morgen ist alles trocken.',
        },
      }),
      facility({
        id: 'G2',
        name: 'The Wet Boot',
        latitude: 56.00023,
        longitude: -4.001,
        categories: ['foodAndDrink', 'onThePark'],
        openingHours: openDaily('12:00-23:00'),
        media: '/pictures/pub.jpg',
        description: {
          en: 'Our pub, with soup at noon, a pie at six and a fire all day. Boots may dry by the hearth.',
          nl: 'Onze pub: soep om twaalf uur, een pie om zes uur en de hele dag vuur. Je schoenen drogen bij de haard.',
          de: 'Unser Pub: mittags Suppe, um sechs eine Pie und den ganzen Tag Feuer. Ihre Schuhe trocknen am Kamin.',
        },
      }),
      ...goodToKnow('PKG'),
    ],
    units: unitsOn(glenLodgeOrigin, glenLodgeLanes),
  });
