import { fireEvent } from '@testing-library/react-native';
import { globalNavigationRef } from '@/core/navigation';
import { MAP_SELECTED_MAP_TYPE_KEY, META_RESERVATIONS_KEY, PARK_KEY } from '@/core/storageKeys';
import { controls, isDisabled, open, read } from './page';
import { june, setUpPhone, short, sideEffects, startApp, waitUntilIdle } from './phone';

/** Each press is written down, and the page stays: that takes a fraction of the time. */
const mockNote = (what: string, name = '', params?: object) =>
  void sideEffects.push(`${what} ${name} ${short(params)}`.trim());

interface Sheet {
  title?: string;
  component(): { props?: object };
}
const mockOpen = ({ title, component }: Sheet) => {
  let props: object | undefined;
  try {
    // Whose stay it is about. Some sheets are about none, and can't be asked outside the page.
    props = component().props;
  } catch {}
  mockNote('opens', title, props);
};

jest.mock('@react-navigation/native', () => {
  const navigation = jest.requireActual('@react-navigation/native');
  const navigate = (name: string, params?: object) => mockNote('leads to', name, params);
  const useNavigation = () => ({ ...navigation.useNavigation(), navigate });
  return { ...navigation, useNavigation };
});
jest.mock('@/ui/sheet/BottomSheetProvider', () => ({
  ...jest.requireActual('@/ui/sheet/BottomSheetProvider'),
  useSheetOpener: () => mockOpen,
}));

setUpPhone();
beforeAll(() => {
  const lead = (...[name, params]: unknown[]) =>
    mockNote('leads to', name as string, params as object);
  jest.spyOn(globalNavigationRef, 'navigate').mockImplementation(lead as never);
});

const TABS = /^(tab|button (Home|Park|Digital key|Bookings|Profile)$)/;

async function followAll() {
  const lines: string[] = [];
  for (const [name, control] of controls()) {
    if (isDisabled(control) || TABS.test(name)) continue;
    sideEffects.length = 0;
    await fireEvent.press(control);
    // The way to a house is asked for first.
    if (sideEffects.length === 0) await waitUntilIdle();
    lines.push(`${name}: ${sideEffects.join(' | ') || 'nothing'}`);
  }
  return lines;
}

/** A house at the second park, at the same time as that at the first one. */
const state = { bookings: { 41250012: { arrivalDate: june(13), departureDate: june(18) } } };
const tab = (screen: string) => ['BottomTabs', { screen }] as const;
const stay = (bookingReference: string) => ['Reservation', { bookingReference }] as const;

test.each<{
  who: string;
  guest?: string;
  shared?: string;
  park: string;
  pages: (readonly [route: string, params: object])[];
}>([
  { who: 'has no booking', guest: 'dirk', park: 'PKB', pages: [tab('ParkTab')] },
  {
    who: 'has houses at two parks, and looks at the second',
    guest: 'carla',
    park: 'PKA',
    pages: [tab('StartTab'), tab('ParkTab'), stay('41250011'), stay('41250013')],
  },
  {
    who: 'holds a friend’s key, and looks at another park',
    shared: '41250012',
    park: 'PKC',
    pages: [tab('StartTab'), tab('ParkTab'), stay('41250012')],
  },
])('whoever $who gets to the right park and stay', async ({ guest, shared, park, pages }) => {
  const keys = [{ bookingReference: shared, arrivalDate: june(13), departureDate: june(18) }];
  await startApp('en-US', guest, {
    state,
    stored: {
      [MAP_SELECTED_MAP_TYPE_KEY]: 'interactive',
      [PARK_KEY]: park,
      ...(shared && { [META_RESERVATIONS_KEY]: JSON.stringify(keys) }),
    },
  });
  const lines: string[] = [];
  for (const [route, params] of pages) {
    await open(route, params);
    lines.push('', `${route} ${short(params)}: ${read().slice(0, 5).join(' | ')}`);
    lines.push(...(await followAll()));
  }
  expect(`${lines.join('\n')}\n`).toMatchSnapshot();
});
