import { screen } from '@testing-library/react-native';
import { controls, press } from './page';
import { pressBack, setUpPhone, startApp } from './phone';

setUpPhone();

const nothing = { superTitle: null, title: null, image: null };
const slide = (id: string, own: object) => ({ id, ...nothing, text: null, link: null, ...own });
const guide = (id: string, ...slides: object[]) => ({
  id,
  ...nothing,
  title: id,
  unitTypes: ['BUNGALOW'],
  fromArrivalDay: null,
  fromDepartureDay: null,
  slides,
});

const guides = [
  guide(
    'Towels',
    slide('1', { title: 'Bring some' }),
    slide('2', { superTitle: 'Or not', text: 'Reception has more' }),
  ),
  guide('Bins', slide('3', { text: 'Mind the colours', link: { url: 'x:', text: 'See which' } })),
  guide('Keys', slide('4', { title: 'Leave them' }), slide('5', { superTitle: 'Thank you' })),
];

/** What is on the open slide, and not beside it. */
const shown = () => [
  ...screen.queryAllByText(/\w/).map(({ children }) => children.join('')),
  ...[...controls().keys()].filter(name => name !== 'button Close'),
];
const unread = () => screen.queryAllByLabelText('Unread').length;

test('tips show one slide after the other, whatever parts they have, and close after the last', async () => {
  await startApp('en-US', 'anna', { state: { guides: { PKA: guides } } });
  expect(unread()).toBe(3);
  await press('button Towels');
  expect(shown()).toEqual(['Bring some', 'Towels', 'button Next']);
  await press('button Next');
  expect(shown()).toEqual(['Or not', 'Reception has more', 'Towels', 'Next', 'button Next']);
  await press('button Next');
  expect(shown()).toEqual([
    ...['Mind the colours', 'See which', 'Bins', 'button Next', 'link See which'],
  ]);
  await press('button Close');
  expect(unread()).toBe(1);
  // What is read goes behind the rest.
  expect([...controls().keys()].filter(name => /Towels|Bins|Keys/.test(name))[0]).toBe(
    'button Keys',
  );
  await press('button Keys');
  expect(shown()).toEqual(['Leave them', 'Keys', 'button Next']);
  await press('button Next');
  expect(shown()).toEqual(['Thank you', 'Keys', 'Close', 'button Close (2)']);
  await press('button Close (2)');
  expect(unread()).toBe(0);
  await press('button Bins');
  await pressBack();
  expect(shown()).toContain('button Bins');
});
