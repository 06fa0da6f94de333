import { readRecord, sendJson, type Visit } from './http.ts';
import { settleWishes } from './services/park/wishes.ts';
import { record, reset } from './worlds.ts';

type Fields = Record<string, unknown>;
const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Copies the fields of `change` into `target`. Merges nested records, and replaces all other
 * values. Throws an error for an unknown field, because its name is probably misspelt.
 */
function merge(target: Fields, change: Fields, path: string) {
  for (const [name, value] of Object.entries(change)) {
    // Rejects this name, because it would change the prototype that all records share.
    if (name === '__proto__') throw new Error('__proto__ is no name');
    const free = path === '.config';
    if (!free && !Object.hasOwn(target, name)) throw new Error(`there is no ${path}.${name}`);
    const old = target[name];
    if (isRecord(old) && isRecord(value)) merge(old, value, `${path}.${name}`);
    else target[name] = value;
  }
}

/**
 * HTTP endpoints for the tests and the control panel, for example to change the sample data or to
 * read the log.
 */
export const control: Record<string, (visit: Visit) => unknown> = {
  'GET /sandbox/log': visit => {
    const since = Number(visit.url.searchParams.get('since') ?? 0);
    sendJson(
      visit,
      visit.world.log.filter(({ seq }) => seq > since),
    );
  },

  'POST /sandbox/next': async visit => {
    const { operation, times = 1, ...answer } = await readRecord(visit);
    if (typeof operation !== 'string') throw new Error('next needs an operation');
    visit.world.next.push({ ...answer, operation, times: Number(times) });
    sendJson(visit, { ok: true });
  },

  'POST /sandbox/state': async visit => {
    merge(visit.world.state, await readRecord(visit), '');
    sendJson(visit, { ok: true });
  },

  'POST /sandbox/wishes': async visit => {
    const { decision } = await readRecord(visit);
    settleWishes(visit.world.state.wishes, String(decision));
    sendJson(visit, { ok: true });
  },

  'POST /sandbox/reset': visit => {
    reset(visit.world);
    sendJson(visit, { ok: true });
  },

  'GET /sandbox/guests': visit =>
    sendJson(
      visit,
      Object.values(visit.world.state.guests).map(({ email, password, about }) => ({
        email,
        password,
        about,
      })),
    ),

  'GET /sandbox/config': visit => sendJson(visit, visit.world.state.config),

  /** Stores what the app reports about itself: analytics events, screens, crashes and surveys. */
  'POST /sandbox/events': async visit => {
    const { events } = await readRecord(visit);
    for (const { event, name, params } of events as Fields[]) {
      record(visit.world, { event, name, params });
    }
    sendJson(visit, { ok: true });
  },
};
