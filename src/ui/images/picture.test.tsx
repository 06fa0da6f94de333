import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ImageProps } from 'expo-image';
import notAvailable from '@/assets/images/image-not-available.jpg';
import { Picture } from './Picture';

jest.mock('expo-image', () => {
  const { View } = jest.requireActual('react-native');
  return { Image: (props: ImageProps) => <View {...props} testID="image" /> };
});

test('a picture that fails is not asked for again when its stand-in fails too', async () => {
  await render(<Picture source="https://a.example/lake.jpg" width={10} height={10} />);
  for (let time = 0; time < 2; time++) {
    await fireEvent(screen.getByTestId('image'), 'error');
    expect(screen.getByTestId('image').props.source).toBe(notAvailable);
  }
});
