import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { location, type Position } from '@/platform/location';
import { permissions } from '@/platform/permissions';
import { useUserLocation } from './userLocation';

const region = { latitude: 52.1, longitude: 5.6, latitudeDelta: 0.1, longitudeDelta: 0.1 };

test('watches the phone’s position only while the app is in the foreground', async () => {
  let tell = (_: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    tell = listener;
    return { remove() {} } as never;
  });
  jest.spyOn(permissions, 'request').mockResolvedValue('granted');
  jest.spyOn(permissions, 'check').mockResolvedValue('granted');
  let watches = 0;
  const watch = jest.spyOn(location, 'watchPosition').mockImplementation(() => {
    watches += 1;
    return () => {
      watches -= 1;
    };
  });
  await renderHook(() => useUserLocation({ region }));
  await waitFor(() => expect(watches).toBe(1));
  // Minimum distance between two updates, in metres. It has to be small enough for the dot to
  // follow the guest from one accommodation to the next.
  expect(watch.mock.lastCall?.[0]).toBeLessThan(25);
  await act(async () => tell('background'));
  expect(watches).toBe(0);
  await act(async () => tell('active'));
  await waitFor(() => expect(watches).toBe(1));
});

test('returns the position only while the guest is at the park', async () => {
  let hear = (_: Position) => {};
  jest.spyOn(permissions, 'request').mockResolvedValue('granted');
  jest.spyOn(permissions, 'check').mockResolvedValue('granted');
  jest.spyOn(location, 'watchPosition').mockImplementation((_, listener) => {
    hear = listener;
    return () => {};
  });
  const { result } = await renderHook(() => useUserLocation({ region }));
  const at = async (latitude: number) => {
    await act(async () => hear({ latitude, longitude: 5.6, accuracy: 5 } as Position));
    return result.current?.latitude;
  };
  expect([await at(52.15), await at(52.4), await at(52.1)]).toEqual([52.15, undefined, 52.1]);
});
