import { storage } from '@/platform/storage';
import { readStoredState, takeStoredMessages } from './storedState';

const store = (entries: Record<string, string>) => {
  for (const key of storage.keys()) storage.remove(key);
  for (const [key, value] of Object.entries(entries)) storage.set(key, value);
};

test('a first start finds nothing', () => {
  store({});
  expect(readStoredState()).toMatchObject({
    park: '',
    userId: null,
    isOnboarded: false,
    appearanceMode: 'auto',
    readGuides: null,
    keys: {},
  });
  expect(takeStoredMessages()).toEqual([]);
});

test('broken entries and entries of another kind count as none', () => {
  store({
    token: 'undefined',
    onboarded: 'yes',
    appearance_mode: 'sepia',
    read_guides: '{"id":"1"}',
    confirmed_camping_spots: '["123"',
    meta_reservations: 'null',
    keys: '{"PERSONAL":null}',
    key_share_data: '"x"',
    notifications: 'undefined',
    chat: '[5,"x",null]',
  });
  expect(readStoredState()).toMatchObject({
    userId: null,
    isOnboarded: false,
    appearanceMode: 'auto',
    readGuides: null,
    confirmedCampingSpots: null,
    metaReservations: null,
    keys: {},
    keyShareData: null,
  });
  expect(takeStoredMessages()).toEqual([]);
});

test('the chat of earlier versions becomes messages, once', () => {
  const entry = { bookingReference: '123', createdAt: '2024-05-01T10:00:00.000Z', read: true };
  store({
    notifications: '[{"createdAt":"2025-01-01T00:00:00.000Z","text":"Hello"}]',
    chat: JSON.stringify([
      { ...entry, text: 'Your table\nat seven' },
      { ...entry, text: 'Check in', action: 'checkin' },
      entry,
    ]),
  });
  const messages = takeStoredMessages();
  expect(messages.map(({ title, text, label }) => [title, text, label])).toEqual([
    [undefined, 'Hello', undefined],
    ['Your table', 'Your table\nat seven', 'reservation'],
    [undefined, undefined, 'reservation'],
  ]);
  expect(storage.get('chat')).toBeNull();
  expect(takeStoredMessages()).toHaveLength(3);
});
