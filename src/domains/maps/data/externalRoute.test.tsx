import { Linking } from 'react-native';
import { externalNavigateToLocation } from './externalRoute';

test('opens the route in Apple Maps when an iPhone has no Google Maps', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await externalNavigateToLocation({ latitude: 52.1, longitude: 5.6, name: 'Heidehof' });
  expect(open.mock.calls).toEqual([['maps://?q=Heidehof@52.1,5.6']]);
});
