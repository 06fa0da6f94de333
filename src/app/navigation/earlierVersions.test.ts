import { storage } from '@/platform/storage';
import { readChat, readUserId } from './earlierVersions';

test('converts the messages of earlier versions', () => {
  const entry = { bookingReference: '123', createdAt: '2024-05-01T10:00:00.000Z', read: true };
  const chat = [
    { ...entry, text: 'Your table\nat seven' },
    { ...entry, text: 'Check in', action: 'checkin' },
    entry,
  ];
  storage.set('chat', JSON.stringify(chat));
  expect(readChat()).toEqual([
    { ...entry, title: 'Your table', text: 'Your table\nat seven', label: 'reservation' },
    { ...entry, label: 'reservation' },
  ]);
});

test('ignores the stored user id "undefined"', () => {
  storage.set('token', 'undefined');
  expect(readUserId()).toBeNull();
  storage.set('token', 'u-anna');
  expect(readUserId()).toBe('u-anna');
});
