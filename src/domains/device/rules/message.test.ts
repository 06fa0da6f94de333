import { markRead, type NotificationMessage, putInOrder } from './message';

const [today, yesterday] = ['2026-12-23T09:00:00.000Z', '2026-12-22T09:00:00.000Z'];

test('of two messages with the same text, the opened one is read', () => {
  const list = [
    { text: 'Booked', createdAt: today },
    { text: 'Booked', createdAt: yesterday },
  ];
  expect(markRead(list, { text: 'Booked', createdAt: yesterday })).toEqual([
    { text: 'Booked', createdAt: today },
    { text: 'Booked', createdAt: yesterday, read: true },
  ]);
});

test('what a link in a text led to is in no list, and changes none', () => {
  const list = [{ text: 'Booked', createdAt: today }];
  expect(markRead(list, { text: 'Why is that?', createdAt: today })).toBe(list);
});

test('the newest comes first, and what is no message goes', () => {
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
