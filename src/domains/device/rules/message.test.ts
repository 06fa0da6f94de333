import { markRead, type NotificationMessage, putInOrder } from './message';

const [today, yesterday] = ['2026-12-23T09:00:00.000Z', '2026-12-22T09:00:00.000Z'];

test('marks only the opened message as read when two messages have the same text', () => {
  const list = [
    { text: 'Booked', createdAt: today },
    { text: 'Booked', createdAt: yesterday },
  ];
  expect(markRead(list, { text: 'Booked', createdAt: yesterday })).toEqual([
    { text: 'Booked', createdAt: today },
    { text: 'Booked', createdAt: yesterday, read: true },
  ]);
});

test('marking a message as read changes nothing if the message isn’t in the list', () => {
  const list = [{ text: 'Booked', createdAt: today }];
  expect(markRead(list, { text: 'Why is that?', createdAt: today })).toBe(list);
});

test('sorts the messages from new to old, and removes damaged ones', () => {
  const list = [
    { createdAt: yesterday },
    { text: 'no date' },
    { createdAt: today },
    { createdAt: today, text: 1 },
    { createdAt: today, title: { nl: 'Hallo' } },
    { createdAt: today, shortDetails: { label: 'House' } },
    { createdAt: today, longDetails: [{ label: 'House', value: { number: 12 } }] },
  ];
  expect(putInOrder(list as unknown as NotificationMessage[])).toEqual([
    { createdAt: today },
    { createdAt: yesterday },
  ]);
});
