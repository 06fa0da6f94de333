import { join } from 'node:path';
import { originOf, sendJson, type Visit } from '../http.ts';
import { sendFile } from '../static.ts';
import { toGeoJson } from './draw.ts';
import { drawHeidehof, heidehofOrigin } from './heidehof.ts';
import { drawLand, drawNames } from './land.ts';
import { drawOrlimont, orlimontOrigin } from './orlimont.ts';
import { drawings, styleOf } from './style.ts';

const fonts = join(import.meta.dirname, '../../src/app/assets/fonts');
const library = join(import.meta.dirname, '../../node_modules/maplibre-gl/dist');

/** Drawn once, when the first map opens. */
function once<Value>(draw: () => Value) {
  let drawn: Value | undefined;
  return () => {
    drawn ??= draw();
    return drawn;
  };
}
const collection = (features: unknown[]) => ({ type: 'FeatureCollection', features });
const land = once(() => collection(drawLand()));
const parks = once(() =>
  collection([
    ...toGeoJson(heidehofOrigin, drawHeidehof()),
    ...toGeoJson(orlimontOrigin, drawOrlimont()),
    ...drawNames(),
  ]),
);

/** The service that draws the maps; false for what it doesn't have. */
export async function sendMap(visit: Visit): Promise<boolean> {
  const [, , what = '', name = ''] = visit.url.pathname.split('/');
  visit.res.setHeader('access-control-allow-origin', '*');
  if (what === 'fonts') return sendFile(visit, fonts, name);
  // The map's second thread is a file of its own, which no bundle can hold.
  if (what === 'worker.mjs') return sendFile(visit, library, 'maplibre-gl-worker.mjs');
  const colors = what === 'maps' ? drawings[name] : undefined;
  const origin = originOf(visit);
  if (colors)
    sendJson(
      visit,
      styleOf(colors, path => origin + path),
    );
  else if (what === 'land.json') sendJson(visit, land());
  else if (what === 'parks.json') sendJson(visit, parks());
  else return false;
  return true;
}
