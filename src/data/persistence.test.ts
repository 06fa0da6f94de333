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

test('writes the cache once a second when queries change more often', () => {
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

  // The cache must be written once a second, even if queries change every 100 milliseconds.
  for (let event = 0; event < 50; event++) {
    client.setQueryData(['parks'], [event]);
    jest.advanceTimersByTime(100);
  }
  expect(write.mock.calls.length).toBeGreaterThanOrEqual(5);
  expect(write.mock.calls.length).toBeLessThanOrEqual(6);
  write.mockRestore();
});

test('`writeNow` stores a pending change immediately, and only once', () => {
  const client = new QueryClient();
  const { writeNow } = persistQueryCache(client);
  client.setQueryData(['bookings'], ['arrived']);
  writeNow();
  expect(start().getQueryData(['bookings'])).toEqual(['arrived']);

  const write = jest.spyOn(storage, 'set');
  writeNow();
  jest.advanceTimersByTime(1000);
  expect(write).not.toHaveBeenCalled();
  write.mockRestore();
});

test('restores a response with the time at which it was loaded', () => {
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

test('a restored response is outdated when its time is in the future', () => {
  start().setQueryData(['parks'], ['Heidehof'], { updatedAt: START + 40 * DAY });
  jest.advanceTimersByTime(1000);
  const query = start()
    .getQueryCache()
    .find({ queryKey: ['parks'] });
  expect(query?.isStaleByTime(DAY)).toBe(true);
  expect(query?.state.data).toEqual(['Heidehof']);
});

test('restores a response until its `keepUntil` time, even weeks after the last start', () => {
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
    // Changes another query, so that the whole cache is written again. The restored booking must
    // keep its `keepUntil` time.
    next.setQueryData(['weather'], [], { updatedAt: START - 60 * DAY });
    jest.advanceTimersByTime(1000);
  }
});

test('doesn’t restore a response that is older than 30 days', () => {
  const client = start();
  client.setQueryData(['parks'], [], { updatedAt: START - 31 * DAY });
  client.setQueryData(['bookings'], [], { updatedAt: START - 29 * DAY });
  jest.advanceTimersByTime(1000);
  expect(start().getQueryCache().getAll()).toHaveLength(1);
});

test('stores the newest responses when the storage is full', () => {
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

test('restores the last response of a query that was loading when the app closed', async () => {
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

test('doesn’t store a query when it has failed or is secret', async () => {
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
  ['incomplete', entry(START).slice(0, 30)],
  ['without queries', `{"timestamp":${START}}`],
  ['not an object', 'null'],
])('deletes the stored cache when it is %s', (_, text) => {
  storage.set(QUERY_CACHE_KEY, text);
  expect(start().getQueryCache().getAll()).toEqual([]);
  expect(storage.get(QUERY_CACHE_KEY)).toBeNull();
});

test('restores the valid responses that an earlier version stored, without null items', () => {
  const anna = { token: 'u-anna' };
  const saved = (data: unknown) => ({ data, dataUpdatedAt: START, status: 'success' });
  const queries = [
    null,
    { queryKey: ['getUnitTypes'] },
    { queryKey: ['getparks'], state: { status: 'pending' }, promise: {} },
    { queryKey: ['getPark'], state: { status: 'error', error: {} } },
    { queryKey: ['getfacilities', { parkCode: 'PKA' }], state: saved(null) },
    { queryKey: ['getparks', { cultureCode: 'en-US' }], state: saved(false) },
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

test('stores the other responses when one is broken', () => {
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

test('removes an access code that an earlier version stored', () => {
  const state = { data: '4711', dataUpdatedAt: START, status: 'success' };
  const queries = [{ queryKey: ['getPinCode', { bookingReference: '123' }], state }];
  storage.set(QUERY_CACHE_KEY, JSON.stringify({ timestamp: START, cacheState: { queries } }));
  start().setQueryData(['parks'], []);
  jest.advanceTimersByTime(1000);
  expect(storage.get(QUERY_CACHE_KEY)).not.toContain('4711');
});

test('removes the guest’s data from the storage immediately when the guest signs out', () => {
  const client = start();
  client.setQueryData(['getProfile', { token: 'u-anna' }], { firstName: 'Anna' });
  client.setQueryData(['getprofile', { guest: { id: 'u-anna' } }], { firstName: 'Anna' });
  client.setQueryData(['getparks'], []);
  forgetGuest(client, 'u-anna');
  expect(client.getQueryCache().getAll()).toHaveLength(1);
  expect(storage.get(QUERY_CACHE_KEY)).not.toMatch(/anna/i);
});
