import { hofMunsterLanes, hofMunsterOrigin } from '../../map/hofMunster.ts';
import { unitsOn } from '../../map/lanes.ts';
import { facility, openDaily, type Park, park, unitType } from '../park.ts';
import { qualities } from '../qualities.ts';
import { goodToKnow, reception } from './goodToKnow.ts';

export const hofMunster = (): Park =>
  park({
    id: 'PKC',
    name: 'Hof Münster',
    appEnabledLanguages: ['nl-NL', 'en-US'],
    address: {
      street: 'Polderdijk',
      streetNumber: '9',
      zipcode: '1861 BK',
      city: 'Noordkoog',
      country: 'NL',
      region: 'North Holland',
    },
    latitude: 52.7,
    longitude: 4.7,
    festivities: { snow: true, christmas: true, valentine: false, easter: false },
    images: ['/pictures/canal.jpg'],
    qualifiers: [qualities.cycling],
    description: {
      nl: 'Huisjes aan het water, elk met een eigen steiger. De roeiboot ligt klaar, de bakker vaart om negen uur langs.',
      en: 'Houses on the water, each with its own jetty. The rowing boat is ready, and the baker sails by at nine.',
    },
    unitTypes: [
      unitType({
        code: 'HM4',
        name: { nl: 'Waterhuisje', de: 'Wasserhaus', en: 'Waterside house' },
        area: 55,
        images: ['/pictures/jetty.jpg', '/pictures/living.jpg'],
        maxPeople: 4,
      }),
    ],
    facilities: [
      reception('PKC', '09:00-18:00', hofMunsterOrigin),
      facility({
        id: 'C1',
        name: { nl: 'Bootjes bij de steiger', en: 'Boats at the jetty' },
        latitude: 52.70304,
        longitude: 4.70062,
        categories: ['onThePark'],
        openingHours: openDaily('08:00-20:00'),
        media: '/pictures/river.jpg',
        description: {
          nl: 'Kano’s, een roeiboot en zwemvesten in alle maten. Schrijf je naam op het bord en vaar weg.',
          en: 'Canoes, a rowing boat and life jackets in all sizes. Write your name on the board and off you go.',
        },
      }),
      facility({
        id: 'C2',
        name: { nl: 'De bakkersboot', en: 'The baker’s boat' },
        latitude: 52.70286,
        longitude: 4.70036,
        categories: ['foodAndDrink', 'onThePark'],
        openingHours: openDaily('09:00-11:00'),
        media: '/pictures/croissants.jpg',
        description: {
          nl: 'Hoor je de bel? Dan legt de bakker aan, met warme broodjes en koffie voor op de steiger.',
          en: 'Do you hear the bell? Then the baker is mooring, with warm rolls, and coffee for on the jetty.',
        },
      }),
      ...goodToKnow('PKC'),
    ],
    units: unitsOn(hofMunsterOrigin, hofMunsterLanes),
  });
