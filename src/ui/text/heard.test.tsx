import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { NumberControl } from '../booking/NumberControl';
import { Background } from '../screen/Background';
import { Text } from './Text';

const say = jest
  .spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
  .mockImplementation(() => {});
const said = () => say.mock.calls.map(([text]) => text);
beforeEach(() => say.mockClear());

test('iOS announces an error when it appears and when it changes', async () => {
  await render(<Text aria-live="polite">Wrong password</Text>);
  await screen.rerender(<Text aria-live="polite">Wrong password</Text>);
  await screen.rerender(<Text aria-live="polite">No connection</Text>);
  expect(said()).toEqual(['Wrong password', 'No connection']);
});

test('iOS announces a number only when it changes', async () => {
  await render(<NumberControl value={2} onChange={() => {}} />);
  expect(said()).toEqual([]);
  await screen.rerender(<NumberControl value={3} onChange={() => {}} />);
  expect(said()).toEqual(['3']);
});

test('a covered text is announced when it becomes visible', async () => {
  const page = (isCovered: boolean) => (
    <Background isCovered={isCovered}>
      <Background isCovered={false}>
        <Text aria-live="polite">Can’t load</Text>
      </Background>
    </Background>
  );
  await render(page(true));
  expect(said()).toEqual([]);
  await act(async () => screen.rerender(page(false)));
  expect(said()).toEqual(['Can’t load']);
});

// Some headings contain only a space, so that they are as high as a line of text.
test.each(['', ' '])('screen readers ignore an empty heading: "%s"', async words => {
  await render(<Text role="heading">{words}</Text>);
  expect(screen.queryByRole('heading')).toBeNull();
});
