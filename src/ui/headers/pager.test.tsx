import { fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { Pager } from './Pager';

test('shows the same image after a tablet was rotated', async () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset');
  const pictures = [1, 2, 3];
  const { rerender } = await render(<Pager images={pictures} pageWidth={300} />);
  const [list] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  if (!list) throw new Error('Nothing scrolls');
  await fireEvent.scroll(list, { nativeEvent: { contentOffset: { x: 600, y: 0 } } });
  await rerender(<Pager images={pictures} pageWidth={400} />);
  expect(scroll).toHaveBeenLastCalledWith({ offset: 800, animated: false });
});

test('pressing a dot of the page indicator scrolls to its image', async () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation(() => {});
  await render(<Pager images={[1, 2, 3]} pageWidth={300} />);
  await fireEvent.press(screen.getByRole('tab', { name: '2 / 3' }));
  expect(scroll.mock.calls).toEqual([[{ index: 1 }]]);
});
