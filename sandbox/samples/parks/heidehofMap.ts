/*
 * Holds what the map of Heidehof needs: the categories to filter by, the facilities with their
 * places, and the units. The filters of a facility name the ids of categories in mapMetaData, and
 * onMap() writes that part of a facility in short form. The map data is one constant that is
 * shared by each park object built from it, while facilities and units are functions that run
 * again for each park. heidehof.ts puts the three together.
 */
import { heidehofLanes, heidehofOrigin } from '../../map/heidehof.ts';
import { unitsOn } from '../../map/lanes.ts';
import { type Facility, facility, openDaily, type Park } from '../park.ts';

/**
 * The ids of the categories are the values that facilities pass to onMap() as filters. Both sides
 * are plain strings, so the compiler does not notice a typing error or an id that is renamed on
 * one side only. A new category needs an id here and at least one facility with that id among its
 * filters before it can match anything.
 */
export const mapMetaData: Park['mapMetaData'] = {
  zoomThresholds: {
    unitsVisibleSmall: 16,
    unitsVisibleLarge: 18,
    scaleMarkersBasedOnProximity: 16,
  },
  categories: [
    {
      id: 'BASEMAP',
      icon: 'map',
      text: { nl: 'Alles', de: 'Alles', fr: 'Tout', da: 'Alt', en: 'All' },
    },
    {
      id: 'KIDS',
      icon: 'fun-and-entertainment',
      text: { nl: 'Kinderen', de: 'Kinder', fr: 'Enfants', da: 'Børn', en: 'Kids' },
    },
    {
      id: 'FOOD_AND_DRINKS',
      icon: 'food-and-drinks',
      text: {
        nl: 'Eten en drinken',
        de: 'Essen und Trinken',
        fr: 'Repas et boissons',
        da: 'Mad og drikke',
        en: 'Food and drinks',
      },
    },
    {
      id: 'GARBAGE',
      icon: 'recycling',
      text: { nl: 'Afval', de: 'Abfall', fr: 'Déchets', da: 'Affald', en: 'Waste' },
    },
    {
      id: 'SPORTS_AND_GAMES',
      icon: 'bicycle',
      text: { nl: 'Sport', de: 'Sport', fr: 'Sport', da: 'Sport', en: 'Sports' },
    },
  ],
};

/**
 * Collects the arguments after the icon as filters: onMap('swimming-pool', 'BASEMAP', 'KIDS') puts
 * the pool in two categories. Each call creates new lists, so facilities do not share them.
 * Keywords and types are rarely needed and start empty; a facility that has them spreads the
 * result and sets the field after it, as the playground does with its keywords and the waste point
 * with its types. Set before the spread, they would be overwritten.
 */
export const onMap = (icon: string, ...filters: string[]) => ({
  filters,
  keywords: [],
  types: null,
  icon,
  isAssumption: false,
});

/**
 * A facility for the map has both the category 'map' and mapMetaData, so add or remove them
 * together. The rowing boats have coordinates but neither of the two, and the quiet hours have no
 * place at all. The restaurant opens twice a day, which gives 2 × 14 = 28 entries, with ids that
 * end in '08:00' and '17:00'. The access times of the pool repeat its opening hours by hand, 09:00
 * and 21:00, so change them together. Some Dutch descriptions contain HTML tags while the other
 * languages are plain text, so code that shows a description meets both.
 */
export const facilities = (): Facility[] => [
  facility({
    id: 'F1',
    name: { nl: 'Receptie', de: 'Rezeption', fr: 'Réception', da: 'Reception', en: 'Reception' },
    latitude: 52.1,
    longitude: 5.6,
    categories: ['contactAndInfo', 'map'],
    openingHours: openDaily('08:00-22:00'),
    media: '/pictures/reception.jpg',
    description: {
      nl: '<p>Loop gerust binnen. We weten waar de reeën grazen en hebben altijd een reservelaken.</p>',
      de: 'Kommen Sie einfach herein. Wir wissen, wo die Rehe grasen, und haben immer ein Laken übrig.',
      fr: 'Entrez quand vous voulez. Nous savons où paissent les chevreuils et avons toujours un drap de rechange.',
      da: 'Kom bare indenfor. Vi ved, hvor rådyrene græsser, og har altid et ekstra lagen.',
      en: 'Do drop in. We know where the deer graze and always have a spare sheet.',
    },
    mapMetaData: onMap('information-circular', 'BASEMAP'),
  }),
  facility({
    id: 'F2',
    name: {
      nl: 'Zwembad',
      de: 'Schwimmbad',
      fr: 'Piscine',
      da: 'Svømmebad',
      en: 'Swimming pool',
    },
    latitude: 52.101,
    longitude: 5.602,
    categories: ['onThePark', 'map'],
    openingHours: openDaily('09:00-21:00'),
    media: '/pictures/pool.jpg',
    description: {
      nl: 'Een verwarmd buitenbad met een ondiep deel voor de kleintjes. Neem je handdoek en je toegangscode mee.',
      de: 'Ein beheiztes Freibad mit flachem Teil für die Kleinen. Bringen Sie Handtuch und Zugangscode mit.',
      fr: 'Un bassin extérieur chauffé, avec une partie peu profonde pour les petits. Prenez votre serviette et votre code d’accès.',
      da: 'Et opvarmet udendørs bassin med en lav ende til de små. Tag håndklæde og dørkode med.',
      en: 'A heated outdoor pool with a shallow end for little ones. Bring your towel and your access code.',
    },
    lockType: 'SaltoWallReaderPin',
    accessTimeArrivalDay: '09:00:00',
    accessTimeDepartureDay: '21:00:00',
    mapMetaData: onMap('swimming-pool', 'BASEMAP', 'KIDS'),
  }),
  facility({
    id: 'F3',
    name: 'Restaurant De Hoeve',
    reservationId: 'hoeve',
    latitude: 52.101,
    longitude: 5.598,
    categories: ['foodAndDrink', 'onThePark', 'map'],
    openingHours: openDaily('08:00-11:00', '17:00-22:00'),
    media: '/pictures/restaurant.jpg',
    description: {
      nl: '<span style="color: #333333;">’s Ochtends ontbijt met brood uit eigen oven, ’s avonds koken we met wat de boeren om ons heen oogsten.</span>',
      de: 'Morgens Frühstück mit Brot aus dem eigenen Ofen, abends kochen wir, was die Höfe ringsum ernten.',
      fr: 'Le matin, le pain sort de notre four ; le soir, nous cuisinons la récolte des fermes voisines.',
      da: 'Om morgenen er der brød fra vores egen ovn. Om aftenen laver vi mad af det, gårdene omkring os høster.',
      en: 'Breakfast with bread from our own oven; in the evening we cook what the farms around us harvest.',
    },
    mapMetaData: onMap('food-and-drinks', 'FOOD_AND_DRINKS'),
  }),
  facility({
    id: 'F4',
    name: {
      nl: 'Speeltuin Noord',
      de: 'Spielplatz Nord',
      fr: 'Aire de jeux Nord',
      da: 'Legeplads Nord',
      en: 'Playground North',
    },
    latitude: 52.102,
    longitude: 5.6,
    categories: ['onThePark', 'map'],
    openingHours: openDaily('07:00-21:00'),
    media: '/pictures/playground.jpg',
    mapMetaData: {
      ...onMap('smiley-happy', 'KIDS'),
      keywords: [{ nl: 'glijbaan', de: 'Rutsche', fr: 'toboggan', da: 'rutsjebane', en: 'slide' }],
    },
  }),
  facility({
    id: 'F5',
    name: {
      nl: 'Afvalpunt',
      de: 'Abfallstelle',
      fr: 'Point déchets',
      da: 'Affaldsplads',
      en: 'Waste point',
    },
    latitude: 52.099,
    longitude: 5.601,
    categories: ['map'],
    mapMetaData: { ...onMap('recycling', 'GARBAGE'), types: ['glass', 'textile'] },
  }),
  facility({
    id: 'F6',
    name: 'Nooduitgang Oost',
    latitude: 52.10203,
    longitude: 5.60665,
    categories: ['map'],
    mapMetaData: onMap('exit', 'BASEMAP'),
  }),
  facility({
    id: 'F7',
    name: 'Snackbar',
    latitude: 52.10107,
    longitude: 5.598,
    categories: ['foodAndDrink', 'map'],
    openingHours: openDaily('12:00-21:00'),
    media: '/pictures/fries.jpg',
    mapMetaData: onMap('food-and-drinks', 'FOOD_AND_DRINKS'),
  }),
  facility({
    id: 'F8',
    name: {
      nl: 'Stilte in de avond',
      de: 'Ruhezeiten',
      fr: 'Heures calmes',
      da: 'Ro om aftenen',
      en: 'Quiet hours',
    },
    categories: ['goodToKnow'],
    description: {
      nl: 'Tussen 22:00 en 8:00 uur hoor je hier alleen de uil. Help je mee?',
      de: 'Zwischen 22:00 und 8:00 Uhr hört man hier nur den Kauz. Helfen Sie mit?',
      fr: 'Entre 22 h et 8 h, on n’entend ici que la chouette. Merci d’y veiller avec nous.',
      da: 'Mellem kl. 22 og 8 hører man kun uglen her. Hjælper du med?',
      en: 'Between 22:00 and 8:00 the owl is the only one you hear. Will you help?',
    },
  }),
  facility({
    id: 'F9',
    name: {
      nl: 'Roeiboten',
      de: 'Ruderboote',
      fr: 'Barques',
      da: 'Robåde',
      en: 'Rowing boats',
    },
    reservationId: 'boats',
    latitude: 52.10151,
    longitude: 5.59699,
    categories: ['onThePark'],
    openingHours: openDaily('09:00-20:00'),
    media: '/pictures/river.jpg',
    description: {
      nl: 'Een uur op het water, langs het riet en de molen. Zwemvesten liggen op de steiger klaar.',
      de: 'Eine Stunde auf dem Wasser, vorbei an Schilf und Mühle. Schwimmwesten liegen am Steg bereit.',
      fr: 'Une heure sur l’eau, entre les roseaux et le moulin. Les gilets vous attendent sur le ponton.',
      da: 'En time på vandet forbi sivene og møllen. Redningsveste ligger klar på broen.',
      en: 'An hour on the water, past the reeds and the windmill. Life jackets are ready on the jetty.',
    },
  }),
];

/**
 * Works out the units on each call, like facilities(), instead of once when the module is loaded.
 * The return type is inferred from unitsOn(), so if it no longer fits Unit, the error appears in
 * heidehof.ts, where the result is assigned to the units of the park.
 */
export const units = () => unitsOn(heidehofOrigin, heidehofLanes);
