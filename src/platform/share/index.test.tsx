import { Share } from 'react-native';
import { share } from '.';

test.each([
  [Share.sharedAction, true],
  [Share.dismissedAction, false],
])('returns whether the guest has shared the link: %s', async (action, isShared) => {
  const open = jest.spyOn(Share, 'share').mockResolvedValue({ action, activityType: undefined });
  const message = 'Your key: https://open.example/x';
  expect(await share({ title: 'Key', subject: 'Key', message })).toBe(isShared);
  expect(open).toHaveBeenCalledWith(expect.objectContaining({ message }), expect.anything());
});
