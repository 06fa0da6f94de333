import { act, renderHook } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { PopupContentProps } from '@/app/components/popup/PopupContent';
import * as navigation from '@/app/core/navigation';
import * as rootRoutes from '@/app/core/rootRoutes';
import { share as openShareSheet } from '@/platform/share';
import { useShareKey } from './shareKey';

jest.mock('@/platform/share', () => ({ share: jest.fn(async () => true) }));
jest.mock('./shareCode', () => ({
  useKeyShareCode: () => ({ mutate: async () => ({}) }),
  useGetBookingGuests: () => ({}),
}));

test('the share sheet waits for the popup, which would take it away on an iPhone', async () => {
  jest.useFakeTimers();
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const openPopup = jest.spyOn(navigation, 'openPopupOverlay').mockImplementation(() => {});
  const routes = jest.spyOn(rootRoutes, 'getRootRoutes');
  routes.mockReturnValue(['BottomTabs', 'KeyShare', 'PopupOverlay']);
  const { result } = await renderHook(() => useShareKey({ bookingReference: '41250001' } as never));

  await act(async () => result.current.share({ firstName: 'Ben' } as never));
  const popup = openPopup.mock.lastCall?.[0] as ReactElement<PopupContentProps>;
  await act(async () => popup.props.onCTA?.({}, () => {}));
  await wait(350);
  expect(openShareSheet).not.toHaveBeenCalled();

  routes.mockReturnValue(['BottomTabs', 'KeyShare']);
  await wait(200);
  expect(openShareSheet).toHaveBeenCalledTimes(1);
});
