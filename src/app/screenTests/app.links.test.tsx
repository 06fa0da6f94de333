import { fireEvent } from '@testing-library/react-native';
import { globalNavigationRef } from '@/core/navigation';
import { MAP_SELECTED_MAP_TYPE_KEY, META_RESERVATIONS_KEY, PARK_KEY } from '@/core/storageKeys';
import { controls, isDisabled, open, read } from './driver';
import { june, setUpPhone, short, sideEffects, startApp, waitUntilIdle } from './phone';

/**
 * Records which screen, popup or bottom sheet a press would open, without opening it. This makes
 * the tests much faster.
 */
const mockNote = (what: string, name = '', params?: object) =>
  void sideEffects.push(`${what} ${name} ${short(params)}`.trim());

interface Sheet {
  title?: string;
  component(): { props?: object };
}
const mockOpen = ({ title, component }: Sheet) => {
  let props: object | undefined;
  try {
    // Some bottom sheets throw an error when they are rendered outside their screen.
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
    // Some links have no effect yet, because the app first sends a request. Directions to an
    // accommodation are an example.
    if (sideEffects.length === 0) await waitUntilIdle();
    lines.push(`${name}: ${sideEffects.join(' | ') || 'nothing'}`);
  }
  return lines;
}

/**
 * Sandbox data in which Carla has accommodations at two parks at the same time. Links must not lead
 * to the wrong one.
 */
const state = { bookings: { 41250012: { arrivalDate: june(13), departureDate: june(18) } } };
const tab = (screen: string) => ['BottomTabs', { screen }] as const;
const booking = (bookingReference: string) => ['Reservation', { bookingReference }] as const;

test.each<{
  when: string;
  guest?: string;
  shared?: string;
  park: string;
  screens: (readonly [route: string, params: object])[];
}>([
  { when: 'the guest has no booking', guest: 'dirk', park: 'PKB', screens: [tab('ParkTab')] },
  {
    when: 'the guest has accommodations at two parks',
    guest: 'carla',
    park: 'PKA',
    screens: [tab('StartTab'), tab('ParkTab'), booking('41250011'), booking('41250013')],
  },
  {
    when: 'a friend has shared a key and the guest looks at another park',
    shared: '41250012',
    park: 'PKC',
    screens: [tab('StartTab'), tab('ParkTab'), booking('41250012')],
  },
])(
  'each link opens the park and the booking that the screen around the link shows when $when',
  async ({ guest, shared, park, screens }) => {
    const keys = [{ bookingReference: shared, arrivalDate: june(13), departureDate: june(18) }];
    await startApp({
      guest,
      state,
      stored: {
        [MAP_SELECTED_MAP_TYPE_KEY]: 'interactive',
        [PARK_KEY]: park,
        ...(shared && { [META_RESERVATIONS_KEY]: JSON.stringify(keys) }),
      },
    });
    const lines: string[] = [];
    for (const [route, params] of screens) {
      await open(route, params);
      lines.push('', `${route} ${short(params)}: ${read().slice(0, 5).join(' | ')}`);
      lines.push(...(await followAll()));
    }
    expect(`${lines.join('\n')}\n`).toMatchSnapshot();
  },
);
