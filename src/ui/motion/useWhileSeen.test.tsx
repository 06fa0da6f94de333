import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { useWhileSeen } from './useWhileSeen';

const seen: string[] = [];
const begin = () => {
  seen.push('begin');
  return () => void seen.push('end');
};
function Moving() {
  useWhileSeen(begin);
  return null;
}

test('an animation pauses while another screen covers it', async () => {
  const listeners = new Map<string, () => void>();
  const navigation = {
    isFocused: () => true,
    addListener(event: string, listener: () => void) {
      listeners.set(event, listener);
      return () => listeners.delete(event);
    },
  };
  const hear = (event: string) => act(async () => listeners.get(event)?.());
  await render(
    <NavigationContext value={navigation as never}>
      <Moving />
    </NavigationContext>,
  );
  // The animation has already started when `Moving` was mounted. React Navigation then reports the
  // first focus of the tab, which must not start the animation again.
  await hear('focus');
  expect(seen).toEqual(['begin']);
  await hear('blur');
  await hear('focus');
  expect(seen).toEqual(['begin', 'end', 'begin']);
  await screen.unmount();
  expect(seen).toEqual(['begin', 'end', 'begin', 'end']);
  expect(listeners.size).toBe(0);

  await render(<Moving />);
  expect(seen.at(-1)).toBe('begin');
});
