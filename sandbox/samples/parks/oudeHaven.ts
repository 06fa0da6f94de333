import { type Park, park } from '../park.ts';

/** Park that isn't part of the app yet. */
export const oudeHaven = (): Park =>
  park({
    id: 'PKX',
    name: 'Oude Haven',
    appEnabled: false,
    appEnabledLanguages: ['nl-NL'],
    address: {
      street: 'Havenkade',
      streetNumber: '5',
      zipcode: '8701 HB',
      city: 'Oudezijl',
      country: 'NL',
      region: 'Friesland',
    },
    latitude: 53,
    longitude: 5.5,
    images: ['/pictures/jetty.jpg'],
    description: { nl: 'Een kleine haven aan het meer, met plaats voor je zeilboot.' },
  });
