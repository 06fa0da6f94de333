import { hasServicesEnabledAsync, startGeofencingAsync } from 'expo-location';
import { defineTask } from 'expo-task-manager';
import { permissions } from '../permissions';
import { geofenceService } from '.';

const regions = [{ identifier: 'park', latitude: 52.1, longitude: 5.6, radius: 500 }];
jest.mock('expo-location', () => ({
  hasServicesEnabledAsync: jest.fn(async () => true),
  startGeofencingAsync: jest.fn(async () => {}),
  GeofencingEventType: {},
}));
jest.mock('expo-task-manager', () => ({
  defineTask: jest.fn(),
  isTaskRegisteredAsync: async () => true,
  getTaskOptionsAsync: async () => ({ regions }),
}));

/**
 * Runs `change`, and then counts how often `renew` registers the geofences. The app calls `renew`
 * when the guest returns to it.
 */
async function countAfter(change: () => unknown) {
  await change();
  jest.mocked(startGeofencingAsync).mockClear();
  await geofenceService.renew();
  return jest.mocked(startGeofencingAsync).mock.calls.length;
}

test('registers the geofences again only if the system had stopped watching them', async () => {
  const check = jest.spyOn(permissions, 'check').mockResolvedValue('granted');
  expect(await countAfter(() => {})).toBe(0);

  expect(await countAfter(() => check.mockResolvedValue('denied'))).toBe(0);
  expect(await countAfter(() => check.mockResolvedValue('granted'))).toBe(1);
  expect(await countAfter(() => {})).toBe(0);

  jest.mocked(hasServicesEnabledAsync).mockResolvedValueOnce(false);
  expect(await countAfter(() => {})).toBe(0);
  expect(await countAfter(() => {})).toBe(1);

  // The first `renew` registers nothing, because location services are off. `add` then registers
  // all geofences, so the `renew` in `countAfter` has nothing left to register.
  jest.mocked(hasServicesEnabledAsync).mockResolvedValueOnce(false);
  await geofenceService.renew();
  const added = geofenceService.add({ id: 'new', lat: 54, lng: 11, radius: 500 });
  expect(await countAfter(() => added)).toBe(0);

  jest.mocked(hasServicesEnabledAsync).mockResolvedValueOnce(false);
  await geofenceService.add({ id: 'too early', lat: 56, lng: 10, radius: 500 });
  expect(await countAfter(() => {})).toBe(1);

  // The guest has turned location services off and on again while the app was closed. The app only
  // learns this from an event with an error.
  geofenceService.listen(async () => {});
  const happens = jest.mocked(defineTask).mock.calls[0]?.[1] as (event: object) => Promise<void>;
  const error = { message: 'not available' };
  expect(await countAfter(() => happens({ data: null, error }))).toBe(1);
  expect(await countAfter(() => happens({ data: {}, error }))).toBe(1);
});
