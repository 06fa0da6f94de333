import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import type { MapMarker } from '../rules/marker';
import { MarkerButtons } from './MarkerButtons';
import { MarkerCallout } from './MarkerCallout';

const pool: MapMarker = {
  id: 'pool',
  latitude: 52,
  longitude: 5,
  markerMode: 'large',
  title: 'Pool',
};

test('VoiceOver can press a visible marker by its name', async () => {
  const press = jest.fn();
  const region = { latitude: 52, longitude: 5, latitudeDelta: 0.02, longitudeDelta: 0.02 };
  const exit = { ...pool, id: 'exit', title: 'Exit', latitude: 53 };
  await render(<MarkerButtons markers={[pool, exit]} region={region} onPress={press} />);
  await fireEvent(screen.getByRole('button'), 'accessibilityTap');
  expect(press).toHaveBeenCalledWith(pool);
});

test('TalkBack can press the button of a card on Android', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const onPress = jest.fn();
  const buttons = [{ text: 'Details', type: 'primary' as const, onPress }];
  await render(<MarkerCallout marker={{ ...pool, buttons }} width={300} />);
  await fireEvent(screen.getByRole('button', { name: 'Details' }), 'accessibilityAction', {
    nativeEvent: { actionName: 'activate' },
  });
  expect(onPress).toHaveBeenCalledTimes(1);
});
