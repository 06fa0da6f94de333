import AsyncStorage from '@react-native-async-storage/async-storage';
import { openStorage, storage } from '.';

test('the entries of earlier versions move once, and spoil nothing newer', async () => {
  await AsyncStorage.setItem('onboarded', 'true');
  await AsyncStorage.setItem('selectedPark', 'PKA');
  storage.set('selectedPark', 'PKB');
  await openStorage();
  expect([storage.get('onboarded'), storage.get('selectedPark')]).toEqual(['true', 'PKB']);
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
  expect(openStorage()).toBeUndefined();
});
