import { act, renderHook } from '@testing-library/react-native';
import { useContext } from 'react';
import { useMapState } from '@/core/mapState';
import { useMessageList, useMessageListUpdater } from '@/domains/device';
import { useReadGuides } from '@/domains/park';
import { useCleaningChecklists, useConfirmedCampingSpots } from '@/domains/stay';
import { useMetaReservation } from '@/records/MetaReservationProvider';
import { ParkContext, useSelectPark } from '@/records/ParkProvider';
import { useChangeAppearanceMode } from '@/ui/theme/appearance';
import { FestivityContext } from '@/ui/theme/festivities';
import { Providers } from './providers';

// Keeps `afterFirstScreen` from running deferred jobs in this test.
jest.mock('@/platform/firstScreen', () => ({
  ...jest.requireActual('@/platform/firstScreen'),
  afterFirstScreen() {},
}));

const useAll = () => ({
  parkCode: useContext(ParkContext),
  selectPark: useSelectPark(),
  messages: useMessageList(),
  cleaning: useCleaningChecklists(),
  ...useMessageListUpdater(),
  ...useConfirmedCampingSpots(),
  ...useMetaReservation(),
  ...useReadGuides(),
  ...useContext(FestivityContext),
  ...useMapState(),
  ...useChangeAppearanceMode(),
});

/** Renders all providers, which read the stored data as at the start of the app. */
async function start() {
  const { result, unmount } = await renderHook(useAll, { wrapper: Providers });
  await act(async () => {});
  return { result, unmount };
}

test('the guest’s settings and all stored lists are still there after a restart', async () => {
  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  const { result, unmount } = await start();
  const { current: app } = result;
  await act(async () => {
    app.selectPark('PKB');
    app.changeAppearanceMode('dark');
    app.setFestivitiesDisabled(true);
    app.setSelectedMapType('interactive');
    for (const booking of ['41250001', '41250002']) {
      app.confirmCampingSpot(booking);
      app.addMetaReservation({ bookingReference: booking, arrivalDate: 1, departureDate: 2 });
      app.setReadGuides(list => [...list, { id: 'sauna', bookingReference: booking }]);
      app.cleaning.checkItem('beds', booking);
      app.addNotification({ text: `Booked with ${booking}` });
    }
  });
  await unmount();

  const { current: next } = (await start()).result;
  expect(next).toMatchObject({
    parkCode: 'PKB',
    appearanceMode: 'dark',
    festivitiesDisabled: true,
    selectedMapType: 'interactive',
    confirmedCampingSpots: ['41250001', '41250002'],
    metaReservations: [{ bookingReference: '41250001' }, { bookingReference: '41250002' }],
    readGuides: [{ bookingReference: '41250001' }, { bookingReference: '41250002' }],
  });
  expect(next.messages.map(({ text }) => text).sort()).toEqual([
    'Booked with 41250001',
    'Booked with 41250002',
  ]);
  expect(next.cleaning.items.map(({ reference, checked }) => [reference, checked])).toEqual([
    ['41250001', ['beds']],
    ['41250002', ['beds']],
  ]);
});
