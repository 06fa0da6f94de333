import { unitsOn } from '../../map/lanes.ts';
import { orlimontLanes, orlimontOrigin } from '../../map/orlimont.ts';
import { type Facility, facility, openDaily } from '../park.ts';
import { onMap } from './heidehofMap.ts';

export const units = () => unitsOn(orlimontOrigin, orlimontLanes);

export const moreFacilities = (): Facility[] => [
  facility({
    id: 'O11',
    name: {
      nl: 'Tennisbaan',
      de: 'Tennisplatz',
      fr: 'Court de tennis',
      da: 'Tennisbane',
      en: 'Tennis court',
    },
    latitude: 52.05138,
    longitude: 5.30184,
    categories: ['onThePark', 'map'],
    openingHours: openDaily('08:00-21:00'),
    media: '/pictures/tennis.jpg',
    mapMetaData: onMap('fun-and-entertainment', 'SPORTS_AND_GAMES', 'KIDS'),
  }),
  facility({
    id: 'O12',
    name: {
      nl: 'Moestuin',
      de: 'Gemüsegarten',
      fr: 'Potager',
      da: 'Køkkenhave',
      en: 'Kitchen garden',
    },
    latitude: 52.05034,
    longitude: 5.30256,
    categories: ['onThePark', 'map'],
    openingHours: openDaily('09:00-18:00'),
    media: '/pictures/kitchen_garden.jpg',
    mapMetaData: onMap('sustainable', 'KIDS'),
  }),
  facility({
    id: 'O13',
    name: {
      nl: 'Afvalpunt',
      de: 'Abfallstelle',
      fr: 'Point déchets',
      da: 'Affaldsplads',
      en: 'Waste point',
    },
    latitude: 52.04898,
    longitude: 5.30128,
    categories: ['map'],
    mapMetaData: { ...onMap('recycling', 'GARBAGE'), types: ['residual', 'paper', 'glass'] },
  }),
];
