import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import * as appVersion from '@/core/appVersion';
import * as navigation from '@/core/navigation';
import { BOTTOMSHEET_HEIGHT_CACHE } from '@/core/storageKeys';
import { onBackButton } from '@/platform/backButton';
import { reachability } from '@/platform/reachability';
import { storage } from '@/platform/storage';
import { CancelLink } from '../buttons/CancelLink';
import { PopupProvider } from '../popup/PopupProvider';
import { BottomSheetProvider, useBottomSheet } from './BottomSheetProvider';
import type { BottomSheetConfig } from './config';
import { useCloseOwnSheet } from './useCloseOwnSheet';

jest.mock('@/platform/keyboard', () => {
  const height = jest.requireActual('react-native-reanimated').makeMutable(0);
  return { useKeyboardOffset: () => height };
});
jest.mock('@/platform/backButton', () => ({ onBackButton: jest.fn(() => () => {}) }));

const openPopup = jest.spyOn(navigation, 'openPopupOverlay').mockImplementation(() => {});
let host: ReturnType<typeof useBottomSheet>;

function Opener() {
  host = useBottomSheet();
  return null;
}

const Content = () => <Text>content</Text>;
const Cancel = () => <CancelLink />;

let answer: () => void;
function Sending() {
  answer = useCloseOwnSheet();
  return null;
}

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const open = (title: string, config: BottomSheetConfig = {}) =>
  act(async () => host.openBottomSheet({ title, component: Content, ...config }));
const close = () => act(async () => host.closeBottomSheet());
const shown = () => screen.queryByRole('heading')?.props.children ?? null;
const pressBack = () => act(async () => void jest.mocked(onBackButton).mock.lastCall?.[0]());
const measure = (height: number) => {
  const wrapper = screen.getByText('content').parent;
  if (!wrapper) throw new Error('The content has no wrapper');
  return fireEvent(wrapper, 'layout', { nativeEvent: { layout: { height } } });
};

beforeEach(async () => {
  jest.useFakeTimers();
  storage.remove(BOTTOMSHEET_HEIGHT_CACHE);
  openPopup.mockClear();
  await render(
    <GestureHandlerRootView>
      <BottomSheetProvider>
        <Opener />
      </BottomSheetProvider>
    </GestureHandlerRootView>,
  );
});

test('opening another bottom sheet replaces the open one, but is ignored in the first 900 ms', async () => {
  await open('first');
  await wait(500);
  await open('second');
  expect(shown()).toBe('first');
  await wait(500);
  await open('third');
  expect(shown()).toBe('third');
  expect(host.isOpen).toBe(true);
});

test('opens only the last requested sheet when several are requested while another one closes', async () => {
  await open('first');
  await wait(1000);
  await close();
  await open('second');
  await open('third');
  await wait(200);
  expect(shown()).toBe('first');
  await wait(400);
  expect(shown()).toBe('third');
  await wait(1000);
  await close();
  await wait(600);
  expect(shown()).toBeNull();
});

test('after `setCloseable(false)`, only the back button closes the open bottom sheet', async () => {
  await open('signing in');
  await act(async () => host.setCloseable(false));
  expect(screen.queryByTestId('close')).toBeNull();
  await fireEvent.press(
    screen.getByTestId('bottomsheet-backdrop', { includeHiddenElements: true }),
  );
  await wait(600);
  expect(shown()).toBe('signing in');
  await pressBack();
  await wait(600);
  expect(shown()).toBeNull();

  await open('the next one');
  expect(screen.getByTestId('close')).toBeTruthy();
});

test('`setAside(false)` shows a hidden sheet again, and its cancel link closes it', async () => {
  await open('login', { component: Cancel });
  await act(async () => host.setAside(true));
  expect(shown()).toBeNull();
  await act(async () => host.setAside(false));
  expect(shown()).toBe('login');
  await fireEvent.press(screen.getByText('app.general.cancel'));
  await wait(1000);
  expect(shown()).toBeNull();
});

test('a sheet moves up with the keyboard', async () => {
  await open('login');
  await measure(300);
  await wait(1000);
  const keyboard = jest.requireMock('@/platform/keyboard').useKeyboardOffset();
  for (const height of [250, 0]) {
    await act(async () => keyboard.set(height));
    await wait(1000);
    expect(screen.getByLabelText('login').props.jestAnimatedStyle.value.bottom).toBe(height);
  }
});

test('a new sheet can be closed, even if `setCloseable(false)` was called before', async () => {
  await act(async () => host.setCloseable(false));
  await open('login');
  expect(screen.getByTestId('close')).toBeTruthy();
});

test('stores the first measured height of a sheet, even if the earlier stored heights are invalid', async () => {
  storage.set(BOTTOMSHEET_HEIGHT_CACHE, '{');
  await open('checklist', { key: 'checklist' });
  await measure(300);
  await measure(500);
  // The second measurement doesn't replace the stored height. 386 is the sum of 300 for the
  // content, 62 for the header and 24 for the space below.
  expect(storage.get(BOTTOMSHEET_HEIGHT_CACHE)).toBe('{"checklist":386}');
  expect(host.getAmountOfBottomSheetPositionsCached()).toBe(1);
  await act(async () => host.clearBottomSheetPositionCache());
  expect(host.getAmountOfBottomSheetPositionsCached()).toBe(0);
  expect(storage.get(BOTTOMSHEET_HEIGHT_CACHE)).toBeNull();
});

test('a sheet for signing in opens only with a connection and a supported version of the app', async () => {
  const online = jest.spyOn(reachability, 'isOnline').mockResolvedValue(false);
  const supported = jest.spyOn(appVersion, 'currentBuildSupported').mockReturnValue(false);
  const offlinePopup = <Text>offline</Text>;
  const updatePopup = <Text>update</Text>;
  const checks: BottomSheetConfig = {
    verifyNetworkBeforeOpening: true,
    noNetworkPopupContent: offlinePopup,
    verifyAppVersionLoginDeprecated: true,
    appVersionLoginDeprecatedContent: updatePopup,
  };
  const login = () => open('login', checks);

  await login();
  expect(openPopup).toHaveBeenLastCalledWith(offlinePopup);
  online.mockResolvedValue(true);
  await login();
  expect(openPopup).toHaveBeenLastCalledWith(updatePopup);
  expect(shown()).toBeNull();
  supported.mockReturnValue(true);
  await act(async () => {
    host.openBottomSheet({ title: 'login', ...checks });
    host.openBottomSheet({ title: 'pressed twice', ...checks });
  });
  expect(shown()).toBe('login');
});

test('a sheet that waits for a connection check opens after the previous sheet has closed', async () => {
  let answer = (_isOnline: boolean) => {};
  jest.spyOn(reachability, 'isOnline').mockImplementation(
    () =>
      new Promise(resolve => {
        answer = resolve;
      }),
  );
  await open('first');
  await wait(1000);
  const checks = { verifyNetworkBeforeOpening: true, noNetworkPopupContent: <Text>offline</Text> };
  await act(
    async () => void host.openBottomSheet({ title: 'login', component: Content, ...checks }),
  );
  await close();
  await act(async () => answer(true));
  await wait(500);
  // After the first sheet has closed, the app checks the connection again, and then opens the sheet
  // "login".
  await act(async () => answer(true));
  await wait(1000);
  expect(shown()).toBe('login');
  expect(host.isOpen).toBe(true);
});

test('a sheet that closes itself after a late response doesn’t close a newer sheet', async () => {
  for (const isLate of [false, true]) {
    await open('feedback', { component: Sending });
    await wait(1000);
    if (isLate) {
      await close();
      await open('login');
      await wait(2000);
    }
    await act(async () => answer());
    await wait(1000);
    expect(shown()).toBe(isLate ? 'login' : null);
  }
});

test('a popup appears above an open bottom sheet', async () => {
  openPopup.mockRestore();
  await render(
    <GestureHandlerRootView>
      <PopupProvider>
        <BottomSheetProvider>
          <Opener />
        </BottomSheetProvider>
      </PopupProvider>
    </GestureHandlerRootView>,
  );
  await open('add a booking');
  for (const words of ['No such booking', 'No connection']) {
    await act(async () => navigation.openPopupOverlay(<Text>{words}</Text>));
  }
  expect(screen.getByText('No such booking')).toBeTruthy();
});
