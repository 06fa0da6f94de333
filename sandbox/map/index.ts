import { join } from 'node:path';
import { buildSettings } from '../../settings.ts';
import { CLIENT_BUG } from '../graphql.ts';
import { originOf, sendJson, type Visit } from '../http.ts';
import { sendFile } from '../static.ts';
import { record } from '../worlds.ts';
import { toGeoJson } from './draw.ts';
import { drawDuinrand, duinrandOrigin } from './duinrand.ts';
import { drawGlenLodge, glenLodgeOrigin } from './glenLodge.ts';
import { drawHeidehof, heidehofOrigin } from './heidehof.ts';
import { drawHofMunster, hofMunsterOrigin } from './hofMunster.ts';
import { drawLand, drawNames } from './land.ts';
import { drawOrlimont, orlimontOrigin } from './orlimont.ts';
import { drawPlan } from './plan.ts';
import { drawings, styleOf } from './style.ts';

const fonts = join(import.meta.dirname, '../../src/assets/fonts');
const pdfReader = join(import.meta.dirname, '../../node_modules/pdfjs-dist/build');
const library = join(import.meta.dirname, '../../node_modules/maplibre-gl/dist');

/** Returns a function that calls `draw` only once, because drawing a park is slow. */
function once<Value>(draw: () => Value) {
  let drawn: Value | undefined;
  return () => {
    drawn ??= draw();
    return drawn;
  };
}
const collection = (features: unknown[]) => ({ type: 'FeatureCollection', features });
const land = once(() => collection(drawLand()));
const drawn = {
  PKA: { origin: heidehofOrigin, shapes: once(drawHeidehof) },
  PKB: { origin: duinrandOrigin, shapes: once(drawDuinrand) },
  PKC: { origin: hofMunsterOrigin, shapes: once(drawHofMunster) },
  PKG: { origin: glenLodgeOrigin, shapes: once(drawGlenLodge) },
  ORX: { origin: orlimontOrigin, shapes: once(drawOrlimont) },
};
const parks = once(() =>
  collection([
    ...Object.values(drawn).flatMap(({ origin, shapes }) => toGeoJson(origin, shapes())),
    ...drawNames(),
  ]),
);

/** Sends the plan of a park as a PDF file. Returns false if the park has no plan. */
export function sendPlan(visit: Visit): boolean {
  const [, code = ''] = /(\w+)_Plat\.pdf$/.exec(visit.url.pathname) ?? [];
  const park = visit.world.state.parks[code];
  if (!park || !(code in drawn)) return false;
  const { origin, shapes } = drawn[code as keyof typeof drawn];
  visit.res.writeHead(200, { 'content-type': 'application/pdf' });
  visit.res.end(drawPlan(park, origin, shapes()));
  return true;
}

/**
 * Simulates the map provider, which sends styles, fonts and map data. Returns false for an unknown
 * URL.
 */
export async function sendMap(visit: Visit): Promise<boolean> {
  const { url } = visit;
  const [, , what = '', name = ''] = url.pathname.split('/');
  visit.res.setHeader('access-control-allow-origin', '*');
  if (what === 'fonts') return sendFile(visit, fonts, name);
  // Sends the web workers of the PDF and map libraries. They are separate files, because the app's
  // bundle can't contain them.
  if (what === 'pdf-worker.mjs') return sendFile(visit, pdfReader, 'pdf.worker.min.mjs');
  if (what === 'worker.mjs') return sendFile(visit, library, 'maplibre-gl-worker.mjs');
  const isStyle = url.pathname === `/map/maps/${name}/style.json`;
  const isPaid = url.searchParams.get('key') === buildSettings({}).MAP_STYLE_KEY;
  const colors = isStyle && isPaid ? drawings[name] : undefined;
  if (what === 'maps' && !colors)
    record(visit.world, { service: 'map', error: CLIENT_BUG + url.href });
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
