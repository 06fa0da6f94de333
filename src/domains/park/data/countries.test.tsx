import { renderHook } from '@testing-library/react-native';
import english from '@/i18n/messages/en-US';
import { useGetCountryItems } from './countries';

test('the address form offers all countries that have a translated name', async () => {
  const { result } = await renderHook(useGetCountryItems);
  const named = Object.keys(english).filter(id => id.startsWith('app.general.countries.'));
  expect(result.current.map(({ label }) => label).sort()).toEqual(named.sort());
});
