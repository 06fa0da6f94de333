/*
 * Builds the sample park with the id PKA, the most complete of the sample parks here, with two
 * types of house, a campsite and an interactive map. The features of the houses are made once,
 * when the module is loaded, and both types of house refer to the same list. The park itself is
 * made again on each call and takes its facilities, units and map data from heidehofMap.ts. The
 * bookings in onTheWay.ts refer to this park and to two of its types by code, so these codes have
 * to match.
 */
import { features, type Park, park, unitType } from '../park.ts';
import { qualities } from '../qualities.ts';
import { goodToKnow } from './goodToKnow.ts';
import { facilities, mapMetaData, units } from './heidehofMap.ts';

/**
 * The order here is the order of sorting: the dishwasher gets 1, the oven 2 and the coffee maker
 * 3. A new feature in the middle moves up the numbers of those after it.
 */
const kitchen = features(
  {
    nl: 'Vaatwasser',
    de: 'Geschirrspüler',
    fr: 'Lave-vaisselle',
    da: 'Opvaskemaskine',
    en: 'Dishwasher',
  },
  { nl: 'Oven', de: 'Backofen', fr: 'Four', da: 'Ovn', en: 'Oven' },
  {
    nl: 'Koffiezetapparaat',
    de: 'Kaffeemaschine',
    fr: 'Cafetière',
    da: 'Kaffemaskine',
    en: 'Coffee maker',
  },
);
/**
 * Counts from 1 again, because sortOrder applies within a group. The position of the group itself
 * is the separate sortOrder in inTheHouse, which is written by hand.
 */
const outside = features(
  {
    nl: 'Terras met twee ligstoelen',
    de: 'Terrasse mit zwei Liegen',
    fr: 'Terrasse avec deux transats',
    da: 'Terrasse med to liggestole',
    en: 'Terrace with two loungers',
  },
  {
    nl: 'Plaats voor één auto',
    de: 'Platz für ein Auto',
    fr: 'Place pour une voiture',
    da: 'Plads til én bil',
    en: 'Space for one car',
  },
);
/** Features of all accommodations, by room. */
export const inTheHouse = [
  {
    id: 'kitchen',
    name: { nl: 'Keuken', de: 'Küche', fr: 'Cuisine', da: 'Køkken', en: 'Kitchen' },
    sortOrder: 1,
    features: kitchen,
  },
  {
    id: 'outside',
    name: { nl: 'Buiten', de: 'Draußen', fr: 'Dehors', da: 'Udenfor', en: 'Outside' },
    sortOrder: 2,
    features: outside,
  },
];

/**
 * Shows where the derived defaults of unitType() do not fit. For the lake lodge with 6 people they
 * give 5 children and 3 bedrooms, but only 1 bathroom, so the 2 is given. The pitch also takes 6
 * people and would get 3 bedrooms and 1 bathroom, so both are set to 0. It has no feature groups
 * of its own; what campers can use is listed in the group 'camping' of the park. The map needs its
 * parts together: interactiveMapEnabled is set here, mapMetaData holds the categories, and the
 * facilities carry the matching filters. The shared facts come after the park's own facilities,
 * and their ids start with 'PKA-', so they do not clash with 'F1' to 'F9'.
 */
export const heidehof = (): Park =>
  park({
    id: 'PKA',
    name: 'Heidehof',
    appEnabledLanguages: ['nl-NL', 'de-DE', 'fr-FR', 'da-DK', 'en-US'],
    address: {
      street: 'Heideweg',
      streetNumber: '1',
      zipcode: '6731 AA',
      city: 'Veldrode',
      country: 'NL',
      region: 'Gelderland',
    },
    latitude: 52.1,
    longitude: 5.6,
    images: ['/pictures/heath.jpg', '/pictures/forest.jpg', '/pictures/jetty.jpg'],
    description: {
      nl: 'Achter je huisje begint de heide. ’s Ochtends staan er reeën, ’s avonds roept de bosuil. Het meer, het zwembad en restaurant De Hoeve liggen op loopafstand.',
      de: 'Gleich hinter Ihrem Ferienhaus beginnt die Heide. Morgens stehen dort Rehe, abends ruft der Waldkauz. See, Schwimmbad und das Restaurant De Hoeve erreichen Sie zu Fuß.',
      fr: 'La lande commence derrière votre maison de vacances. Le matin, on y voit des chevreuils ; le soir, on entend la chouette. Le lac, la piscine et le restaurant De Hoeve sont à quelques pas.',
      da: 'Heden begynder lige bag dit feriehus. Om morgenen står der rådyr, om aftenen kalder natuglen. Søen, svømmebadet og restaurant De Hoeve ligger i gåafstand.',
      en: 'The heath begins behind your holiday home. Deer graze there in the morning, and an owl calls at night. The lake, the pool and restaurant De Hoeve are a short walk away.',
    },
    qualifiers: [qualities.pool, qualities.dogs, qualities.cycling],
    phone: '+31 999 555 010',
    whatsapp: 'https://wa.me/31999555010',
    phoneSmartlockHelp: '+31 999 555 011',
    otherPhones: [
      {
        number: '112',
        description: {
          nl: 'Spoed',
          de: 'Notruf',
          fr: 'Urgences',
          da: 'Alarmcentralen',
          en: 'Emergencies',
        },
      },
      {
        number: '+31 999 555 020',
        description: {
          nl: 'Huisarts in Veldrode',
          de: 'Hausarzt in Veldrode',
          fr: 'Médecin à Veldrode',
          da: 'Læge i Veldrode',
          en: 'Doctor in Veldrode',
        },
      },
    ],
    allowAccommodationNavigation: true,
    interactiveMapEnabled: true,
    digitalCleaningTasks: [
      'beds',
      'broomClean',
      'dishwasher',
      'garbage',
      'seperateDisposal',
      'finalInspection',
    ],
    featureGroups: [
      {
        id: 'camping',
        name: {
          nl: 'Op de camping',
          de: 'Auf dem Campingplatz',
          fr: 'Au camping',
          da: 'På campingpladsen',
          en: 'On the campsite',
        },
        sortOrder: 1,
        features: features(
          {
            nl: 'Verwarmd sanitairgebouw',
            de: 'Beheiztes Sanitärgebäude',
            fr: 'Sanitaires chauffés',
            da: 'Opvarmet toiletbygning',
            en: 'Heated washrooms',
          },
          {
            nl: 'Wasmachines en drogers',
            de: 'Waschmaschinen und Trockner',
            fr: 'Lave-linge et sèche-linge',
            da: 'Vaskemaskiner og tørretumblere',
            en: 'Washing machines and dryers',
          },
          {
            nl: 'Stroom van 10 ampère op elke plaats',
            de: 'Strom mit 10 Ampere an jedem Stellplatz',
            fr: 'Électricité 10 ampères sur chaque emplacement',
            da: 'Strøm med 10 ampere på hver plads',
            en: '10 amp electricity on every pitch',
          },
        ),
      },
    ],
    // Keep the codes of the first two types, because the sample bookings in the app's debug menu
    // also use them.
    unitTypes: [
      unitType({
        code: '4B',
        name: {
          nl: 'Boshuisje',
          de: 'Waldhaus',
          fr: 'Maison des bois',
          da: 'Skovhus',
          en: 'Forest house',
        },
        area: 62,
        images: ['/pictures/forest.jpg', '/pictures/living.jpg', '/pictures/bedroom.jpg'],
        indoorMaps: ['/pictures/floor-plan.svg'],
        maxPeople: 4,
        featureGroups: inTheHouse,
      }),
      unitType({
        code: '4C',
        name: {
          nl: 'Meerlodge',
          de: 'Seelodge',
          fr: 'Lodge du lac',
          da: 'Sølodge',
          en: 'Lake lodge',
        },
        area: 84,
        images: ['/pictures/lake.jpg', '/pictures/living.jpg', '/pictures/bedroom.jpg'],
        maxPeople: 6,
        numberOfBathrooms: 2,
        featureGroups: inTheHouse,
      }),
      unitType({
        code: 'Comfort',
        name: {
          nl: 'Kampeerplaats aan het bos',
          de: 'Stellplatz am Wald',
          fr: 'Emplacement en lisière de forêt',
          da: 'Campingplads ved skoven',
          en: 'Pitch by the forest',
        },
        area: 110,
        images: ['/pictures/caravan.jpg', '/pictures/camping.jpg'],
        maxPeople: 6,
        numberOfBedrooms: 0,
        numberOfBathrooms: 0,
      }),
    ],
    facilities: [...facilities(), ...goodToKnow('PKA')],
    units: units(),
    mapMetaData,
  });
