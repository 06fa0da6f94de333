import { setting } from '../build';
import type { MapNumbersProps } from './types';

export const NUMBERS = 'house-numbers';

export const numbersData = (numbers: MapNumbersProps['numbers']) => ({
  type: 'FeatureCollection' as const,
  features: numbers.map(({ id, text, latitude, longitude }) => ({
    type: 'Feature' as const,
    id,
    properties: { title: text },
    geometry: { type: 'Point' as const, coordinates: [longitude, latitude] },
  })),
});

/**
 * Returns the map layer that shows the accommodation numbers. The text grows between the zoom
 * levels `visibleFrom` and `largeFrom`. If both are equal, the text has a fixed size, because the
 * map libraries can't interpolate between equal levels.
 */
export const numbersLayer = ({ visibleFrom, largeFrom }: Omit<MapNumbersProps, 'numbers'>) => ({
  id: NUMBERS,
  type: 'symbol' as const,
  source: NUMBERS,
  minzoom: visibleFrom,
  layout: {
    'text-field': ['get', 'title'] as ['get', string],
    'text-font': [setting('MAP_FONT')],
    'text-allow-overlap': true,
    'text-size':
      largeFrom > visibleFrom
        ? (['interpolate', ['linear'], ['zoom'], visibleFrom, 12, largeFrom, 16] as [
            'interpolate',
            ['linear'],
            ['zoom'],
            number,
            number,
            number,
            number,
          ])
        : 16,
  },
  paint: { 'text-halo-color': '#ffffff', 'text-halo-width': 1.5 },
});
