import type { Park } from '../park.ts';
import { duinrand } from './duinrand.ts';
import { glenLodge } from './glenLodge.ts';
import { heidehof } from './heidehof.ts';
import { hofMunster } from './hofMunster.ts';
import { orlimont } from './orlimont.ts';
import { oudeHaven } from './oudeHaven.ts';
import { partnerpark } from './partnerpark.ts';

export const parks = (): Park[] => [
  heidehof(),
  duinrand(),
  hofMunster(),
  glenLodge(),
  partnerpark(),
  orlimont(),
  oudeHaven(),
];
