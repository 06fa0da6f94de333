import { facility, openDaily, type Park, park, unitType } from '../park.ts';
import { inTheHouse } from './heidehof.ts';

/** The second brand's only park. */
export const orlimont = (): Park =>
  park({
    id: 'ORX',
    name: 'Orlimont Resort',
    href: 'https://www.orlimont.example',
    appEnabledLanguages: ['nl-NL', 'de-DE', 'fr-FR', 'da-DK', 'en-US'],
    address: {
      street: 'Landgoedlaan',
      streetNumber: '100',
      zipcode: '3941 ZK',
      city: 'Hoogwoud',
      country: 'NL',
      region: 'Utrecht',
    },
    latitude: 52.05,
    longitude: 5.3,
    images: ['/pictures/reception.jpg', '/pictures/restaurant.jpg'],
    phone: '+31 999 555 030',
    description: {
      nl: 'Een landgoed met oude beuken, een spa en een keuken die de moestuin volgt. Kom tot rust; wij regelen de rest.',
      de: 'Ein Landgut mit alten Buchen, einem Spa und einer Küche, die dem Gemüsegarten folgt. Kommen Sie zur Ruhe; um alles andere kümmern wir uns.',
      fr: 'Un domaine aux hêtres centenaires, un spa et une cuisine qui suit le potager. Reposez-vous, nous nous occupons du reste.',
      da: 'Et gods med gamle bøge, en spa og et køkken, der følger køkkenhaven. Find roen; vi klarer resten.',
      en: 'An estate with old beech trees, a spa and a kitchen that follows the vegetable garden. Unwind; we see to the rest.',
    },
    allowAccommodationNavigation: true,
    digitalCleaningTasks: ['dishwasher', 'garbage', 'finalInspection'],
    unitTypes: [
      unitType({
        code: 'OR4',
        name: {
          nl: 'Suite aan het bos',
          de: 'Waldsuite',
          fr: 'Suite en forêt',
          da: 'Skovsuite',
          en: 'Woodland suite',
        },
        area: 96,
        images: ['/pictures/dusk.jpg', '/pictures/living.jpg', '/pictures/bedroom.jpg'],
        indoorMaps: ['/pictures/floor-plan.svg'],
        maxPeople: 4,
        numberOfBathrooms: 2,
        featureGroups: inTheHouse,
      }),
    ],
    facilities: [
      facility({
        id: 'O1',
        name: {
          nl: 'Receptie',
          de: 'Rezeption',
          fr: 'Réception',
          da: 'Reception',
          en: 'Reception',
        },
        latitude: 52.05,
        longitude: 5.3,
        categories: ['contactAndInfo'],
        openingHours: openDaily('07:00-23:00'),
        media: '/pictures/restaurant.jpg',
      }),
    ],
  });
