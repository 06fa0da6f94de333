import { act, renderHook } from '@testing-library/react-native';
import { useChosenCategory } from './chosenCategory';

const categories = (['DOG', 'KIDS'] as const).map(id => ({ id, text: id, icon: null }));

test('the selected category stays selected after a restart, and pressing it again deselects it', async () => {
  const open = async (of = categories) => (await renderHook(() => useChosenCategory(of))).result;
  const first = await open();
  await act(async () => first.current[1]('KIDS'));
  expect(first.current[0]).toBe('KIDS');

  const next = await open();
  expect(next.current[0]).toBe('KIDS');
  expect((await open([])).current[0]).toBe('BASEMAP');
  await act(async () => next.current[1]('KIDS'));
  expect((await open()).current[0]).toBe('BASEMAP');
});
