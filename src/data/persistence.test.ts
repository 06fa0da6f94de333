import { QueryClient, QueryObserver } from '@tanstack/react-query';
import { QUERY_CACHE_KEY } from '@/core/storageKeys';
import { storage } from '@/platform/storage';
import { forgetGuest, persistQueryCache, restoreQueryCache } from './persistence';

const DAY = 24 * 60 * 60 * 1000;
const START = Date.UTC(2027, 5, 1);

const stored = () => JSON.parse(storage.get(QUERY_CACHE_KEY) ?? 'null');
const start = () => {
  const client = new QueryClient();
  restoreQueryCache(client);
  persistQueryCache(client);
  return client;
};

beforeEach(() => {
  storage.remove(QUERY_CACHE_KEY);
  jest.useFakeTimers({ now: START });
});
afterEach(() => jest.clearAllTimers());

test('twenty events within half a second give one write, one second after the first', () => {
  const write = jest.spyOn(storage, 'set');
  const client = start();
  for (let event = 0; event < 20; event++) {
    client.setQueryData(['parks'], [event]);
    jest.advanceTimersByTime(25);
  }
  jest.advanceTimersByTime(499);
  expect(write).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(write).toHaveBeenCalledTimes(1);

  // A throttle, not a debounce: events that never pause are still written once a second.
  for (let event = 0; event < 50; event++) {
    client.setQueryData(['parks'], [event]);
    jest.advanceTimersByTime(100);
  }
  expect(write.mock.calls.length).toBeGreaterThanOrEqual(5);
  expect(write.mock.calls.length).toBeLessThanOrEqual(6);
  write.mockRestore();
});

test('whoever leaves at once finds the latest answer at the next start', () => {
  const client = new QueryClient();
  const { writeNow } = persistQueryCache(client);
  client.setQueryData(['booking'], 'arrived');
  writeNow();
  expect(start().getQueryData(['booking'])).toBe('arrived');

  const write = jest.spyOn(storage, 'set');
  writeNow();
  jest.advanceTimersByTime(1000);
  expect(write).not.toHaveBeenCalled();
  write.mockRestore();
});

test('an answer comes back with the time at which it was fetched', () => {
  start().setQueryData(['parks'], ['Heidehof']);
  jest.advanceTimersByTime(1000);
  jest.setSystemTime(START + 6 * DAY);
  const query = start()
    .getQueryCache()
    .find({ queryKey: ['parks'] });
  expect(query?.state).toMatchObject({
    data: ['Heidehof'],
    dataUpdatedAt: START,
    status: 'success',
  });
});

test('an answer from a time that is still to come is asked for again', () => {
  start().setQueryData(['parks'], ['Heidehof'], { updatedAt: START + 40 * DAY });
  jest.advanceTimersByTime(1000);
  const query = start()
    .getQueryCache()
    .find({ queryKey: ['parks'] });
  expect(query?.isStaleByTime(DAY)).toBe(true);
  expect(query?.state.data).toEqual(['Heidehof']);
});

test('what a stay needs is there until its end, however long the app has been left alone', () => {
  const meta = { keepUntil: ({ end }: { end: number }) => end / 1000 };
  const client = start();
  const ask = (name: string, end: number) =>
    client
      .getQueryCache()
      .build(client, { queryKey: [name], meta })
      .setData({ end });
  ask('this stay', START + 60 * DAY);
  ask('the last one', START + 5 * DAY);
  client.setQueryData(['parks'], []);
  jest.advanceTimersByTime(1000);

  for (const day of [20, 50]) {
    jest.setSystemTime(START + day * DAY);
    const next = start();
    expect(next.getQueryCache().getAll()).toHaveLength(1);
    expect(next.getQueryData(['this stay'])).toBeDefined();
    // This start saves it once more, though no screen has read it.
    next.setQueryData(['weather'], [], { updatedAt: START - 60 * DAY });
    jest.advanceTimersByTime(1000);
  }
});

test('an answer that nobody has asked for in a month is gone', () => {
  const client = start();
  client.setQueryData(['parks'], [], { updatedAt: START - 31 * DAY });
  client.setQueryData(['bookings'], [], { updatedAt: START - 29 * DAY });
  jest.advanceTimersByTime(1000);
  expect(start().getQueryCache().getAll()).toHaveLength(1);
});

test('a store without room for everything keeps what is newest', () => {
  const client = start();
  for (const hour of [1, 3, 2]) {
    client.setQueryData([hour], 'x'.repeat(400), { updatedAt: START - hour * 3_600_000 });
  }
  const write = storage.set;
  const limited = jest
    .spyOn(storage, 'set')
    .mockImplementation((key, value) => value.length < 1000 && write(key, value));
  jest.advanceTimersByTime(1000);
  limited.mockRestore();
  expect(
    stored().cacheState.queries.map((query: { queryKey: number[] }) => query.queryKey),
  ).toEqual([[1]]);
});

test('a reload in the middle of loading keeps the old answer and starts', async () => {
  const client = start();
  client.setQueryData(['parks'], ['Heidehof']);
  const queryFn = () => new Promise<string[]>(() => {});
  const loading = ['parks', 'bookings'].map(name =>
    new QueryObserver(client, { queryKey: [name], queryFn }).subscribe(() => {}),
  );
  await jest.advanceTimersByTimeAsync(1000);
  expect(client.isFetching()).toBe(2);
  for (const stop of loading) stop();

  const next = start();
  expect(next.isFetching()).toBe(0);
  expect(next.getQueryCache().getAll()).toHaveLength(1);
  expect(next.getQueryData(['parks'])).toEqual(['Heidehof']);
});

test('neither a failure nor a secret is saved', async () => {
  const client = start();
  const fail = () => Promise.reject('something went wrong');
  await client.fetchQuery({ queryKey: ['parks'], queryFn: fail, retry: false }).catch(() => {});
  const queryFn = async () => '4711';
  await client.fetchQuery({ queryKey: ['pinCode'], queryFn, meta: { secret: true } });
  await jest.advanceTimersByTimeAsync(1000);
  expect(stored().cacheState.queries).toEqual([]);
});

const entry = (timestamp: number | undefined) =>
  JSON.stringify({ timestamp, cacheState: { mutations: [], queries: [] } });

test.each([
  ['older than a week', entry(START - 7 * DAY - 1)],
  ['without a time', entry(undefined)],
  ['cut off', entry(START).slice(0, 30)],
  ['of another shape', `{"timestamp":${START}}`],
  ['that is no record', 'null'],
])('an entry %s is removed', (_, text) => {
  storage.set(QUERY_CACHE_KEY, text);
  expect(start().getQueryCache().getAll()).toEqual([]);
  expect(storage.get(QUERY_CACHE_KEY)).toBeNull();
});

test('restores the valid responses that an earlier version saved, without null items', () => {
  const anna = { token: 'u-anna' };
  const saved = (data: unknown) => ({ data, dataUpdatedAt: START, status: 'success' });
  const queries = [
    null,
    { queryKey: ['getUnitTypes'] },
    { queryKey: ['getparks'], state: { status: 'pending' }, promise: {} },
    { queryKey: ['getPark'], state: { status: 'error', error: {} } },
    { queryKey: ['getfacilities', { parkCode: 'PKA' }], state: saved(null) },
    { queryKey: ['getreservation', anna], state: saved(null) },
    {
      queryKey: ['getreservationsets', anna],
      queryHash: '["getreservationsets",{"token":"u-anna"}]',
      state: saved({ activeBookings: [null, { unitCode: null }] }),
    },
  ];
  storage.set(
    QUERY_CACHE_KEY,
    JSON.stringify({ timestamp: START, cacheState: { mutations: [], queries } }),
  );
  const cache = start().getQueryCache().getAll();
  expect(cache.map(({ state }) => state.data)).toEqual([
    null,
    { activeBookings: [{ unitCode: null }] },
  ]);
});

test('saves the other responses when one is broken', () => {
  const client = start();
  const meta = { keepUntil: ({ bookings }: { bookings: [] }) => bookings.length };
  client
    .getQueryCache()
    .build(client, { queryKey: ['bookings'], meta })
    .setData({});
  client.setQueryData(['parks'], ['Heidehof']);
  jest.advanceTimersByTime(1000);
  expect(stored().cacheState.queries).toMatchObject([{ queryKey: ['parks'] }]);
});

test('a PIN code that an earlier version saved leaves the store', () => {
  const state = { data: '4711', dataUpdatedAt: START, status: 'success' };
  const queries = [{ queryKey: ['getPinCode', { bookingReference: '123' }], state }];
  storage.set(QUERY_CACHE_KEY, JSON.stringify({ timestamp: START, cacheState: { queries } }));
  start().setQueryData(['parks'], []);
  jest.advanceTimersByTime(1000);
  expect(storage.get(QUERY_CACHE_KEY)).not.toContain('4711');
});

test('signing out drops what carries the guest, from the store at once', () => {
  const client = start();
  client.setQueryData(['getProfile', { token: 'u-anna' }], { firstName: 'Anna' });
  client.setQueryData(['getprofile', { guest: { id: 'u-anna' } }], { firstName: 'Anna' });
  client.setQueryData(['getparks'], []);
  forgetGuest(client, 'u-anna');
  expect(client.getQueryCache().getAll()).toHaveLength(1);
  expect(storage.get(QUERY_CACHE_KEY)).not.toMatch(/anna/i);
});
