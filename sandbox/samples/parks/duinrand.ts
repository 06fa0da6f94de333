/*
 * Builds the sample park with the id PKB, a park by the sea with one type of dune house. It states
 * its own values and leaves the rest to the defaults of park(), unitType() and facility(). The
 * facilities come from three sources: the shared reception, two places written out here and the
 * shared list from goodToKnow(). The reception and the houses use the same duinrandOrigin, so a
 * change to it affects both.
 */
import { duinrandLanes, duinrandOrigin } from '../../map/duinrand.ts';
import { unitsOn } from '../../map/lanes.ts';
import { facility, openDaily, type Park, park, unitType } from '../park.ts';
import { qualities } from '../qualities.ts';
import { goodToKnow, reception } from './goodToKnow.ts';

/**
 * Runs the builders again on each call, so that openDaily() asks for its dates anew; a constant
 * would keep the dates from when the module was loaded. The id 'PKB' is written three times and
 * must stay the same in each place, because reception() and goodToKnow() put it in front of their
 * own ids, as in 'PKB-reception' and 'PKB-wifi'. With maxPeople at 4, the dune house gets 4
 * adults, 3 children and 2 bedrooms. No map data is given, so mapMetaData stays null and
 * interactiveMapEnabled stays false.
 */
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
    facilities: [
      reception('PKB', '08:00-20:00', duinrandOrigin),
      facility({
        id: 'B1',
        name: {
          de: 'Strandcafé Möwe',
          nl: 'Strandcafé Möwe',
          da: 'Strandcaféen Möwe',
          en: 'Möwe beach café',
        },
        reservationId: 'moewe',
        latitude: 54.0012,
        longitude: 11.0015,
        categories: ['foodAndDrink', 'onThePark'],
        openingHours: openDaily('09:00-21:00'),
        media: '/pictures/fries.jpg',
        description: {
          de: 'Fischbrötchen, Pommes und ein Strandkorb mit Blick aufs Wasser.',
          nl: 'Broodjes vis, friet en een strandkorf met uitzicht op zee.',
          da: 'Fiskesandwich, pommes frites og en strandkurv med udsigt til vandet.',
          en: 'Fish rolls, chips and a beach chair with a view of the water.',
        },
      }),
      facility({
        id: 'B2',
        name: {
          de: 'Spielplatz Düne',
          nl: 'Speeltuin Duin',
          da: 'Legepladsen Klit',
          en: 'Dune playground',
        },
        latitude: 54.0004,
        longitude: 10.9992,
        categories: ['onThePark'],
        openingHours: openDaily('07:00-21:00'),
        media: '/pictures/playground.jpg',
        description: {
          de: 'Klettern, rutschen, buddeln. Schaufeln stehen in der Kiste am Zaun.',
          nl: 'Klimmen, glijden, graven. De schepjes liggen in de kist bij het hek.',
          da: 'Klatre, rutsje, grave. Skovlene ligger i kassen ved hegnet.',
          en: 'Climb, slide, dig. The spades are in the box by the fence.',
        },
      }),
      ...goodToKnow('PKB'),
    ],
    units: unitsOn(duinrandOrigin, duinrandLanes),
  });
