import { act } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { globalNavigationRef } from '@/core/navigation';
import { deviceInfo } from '@/platform/deviceInfo';
import { controls, open, press, read } from './driver';
import { setUpPhone, startApp, waitUntilIdle } from './phone';

setUpPhone();

async function turnTo(width: number, height: number) {
  const size = { width, height, scale: 2, fontScale: 1 };
  await act(async () => Dimensions.set({ window: size, screen: size }));
  await waitUntilIdle();
}

const look = () => [...read(), ...controls().keys()];
const without = (some: string[], others: string[]) => some.filter(each => !others.includes(each));

const annas = { bookingReference: '41250001', parkCode: 'PKA' };
const tabs = ['StartTab', 'ParkTab', 'KeyTab', 'BookingsTab', 'ProfileTab'];

test.each<[string, object]>([
  ...tabs.map((screen): [string, object] => ['BottomTabs', { screen }]),
  ['Reservation', annas],
  ['Accommodation', annas],
  ['Activities', annas],
  ['InTheRegion', annas],
  ['FoodAndDrinksDetail', { ...annas, id: 'F3' }],
  ['TableBooking', { ...annas, restaurantId: 'hoeve' }],
])('%s %j shows the same content on a tablet in landscape as on a phone', async (name, params) => {
  const isTablet = jest.spyOn(deviceInfo, 'isTablet').mockReturnValue(false);
  await turnTo(390, 844);
  await startApp({ guest: 'anna' });
  await open(name, params);
  const phone = look();
  isTablet.mockReturnValue(true);
  await turnTo(1194, 834);
  // On a tablet in landscape, the tab bar is at the side. Its icons have no visible labels.
  const labels = name === 'BottomTabs' ? ['Home', 'Park', 'Profile'] : [];
  expect(without(phone, look())).toEqual(labels);
  expect(without(look(), phone)).toEqual([]);
  if (name !== 'BottomTabs') return;
  await press('button Profile');
  expect(globalNavigationRef.getCurrentRoute()?.name).toBe('ProfileTab');
  await press('button Park');
  expect(globalNavigationRef.getCurrentRoute()?.name).toBe('ParkTab');
});
