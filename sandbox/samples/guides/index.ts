import type { Guide } from './guide.ts';
import { orlimontGuides } from './orlimont.ts';
import { guidesWith } from './tovema.ts';

/** Returns the step-by-step guides and tips, by park code. */
export const guides = (): Record<string, Guide[]> => ({
  PKA: guidesWith({
    house: '/pictures/forest.jpg',
    outside: '/pictures/canal.jpg',
    evening: '/pictures/jetty.jpg',
  }),
  PKB: guidesWith({
    house: '/pictures/beach.jpg',
    outside: '/pictures/dunes.jpg',
    evening: '/pictures/coast.jpg',
  }),
  PKC: guidesWith({
    house: '/pictures/jetty.jpg',
    outside: '/pictures/canal.jpg',
    evening: '/pictures/river.jpg',
  }),
  PKG: guidesWith({
    house: '/pictures/lodge.jpg',
    outside: '/pictures/valley.jpg',
    evening: '/pictures/lake.jpg',
  }),
  ORX: orlimontGuides(),
});
