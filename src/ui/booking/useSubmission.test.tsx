import { act, renderHook } from '@testing-library/react-native';
import { REACT_QUERY_EXCEPTION_OFFLINE } from '@/data/failures';
import * as alerts from '@/platform/alert';
import { NoResponseError } from '@/services/client';
import { type Answer, type SubmissionOptions, useSubmission } from './useSubmission';

const alert = jest.spyOn(alerts, 'showAlert').mockReturnValue(undefined);
beforeEach(() => jest.clearAllMocks());

const orderOf = (key: string, send: () => Promise<Answer>) => ({
  key,
  send: jest.fn(send),
  onAccepted: jest.fn(),
  refused: 'app.activities.signup.failed' as const,
  failed: 'app.forms.tablebooking.error.generic' as const,
});
const start = async () => (await renderHook(useSubmission)).result;
async function place(order: SubmissionOptions) {
  const form = await start();
  await act(() => form.current.submitOnce(order));
}

test('sends one reservation when the button is pressed several times', async () => {
  const form = await start();
  const order = orderOf('twice', async () => ({ status: true }));
  await act(async () => {
    const first = form.current.submitOnce(order);
    await form.current.submitOnce(order);
    // Submits a third time, shortly after the response. Taps are still ignored then, until the
    // confirmation has replaced the form.
    await new Promise(resolve => setTimeout(resolve, 60));
    await Promise.all([first, form.current.submitOnce(order)]);
  });
  expect(order.send).toHaveBeenCalledTimes(1);
  expect(order.onAccepted).toHaveBeenCalledTimes(1);
  expect(form.current.isBusy).toBe(false);
});

test.each<[string, () => Promise<Answer>, string]>([
  ['rejected', async () => ({ status: false, messages: ['Full.', 'Sorry.'] }), 'Full.\r\nSorry.'],
  ['rejected without a reason', async () => ({ status: null }), 'app.activities.signup.failed'],
  [
    'answered with an error',
    () => Promise.reject(new Error('x')),
    'app.forms.tablebooking.error.generic',
  ],
])('shows an alert with the reason when a reservation is %s', async (_, send, words) => {
  const order = orderOf('no', send);
  await place(order);
  expect(order.onAccepted).not.toHaveBeenCalled();
  expect(alert.mock.calls).toEqual([['', words]]);
});

test('shows no alert when the phone is offline, because the app has already shown a popup', async () => {
  const order = orderOf('offline', () => Promise.reject(REACT_QUERY_EXCEPTION_OFFLINE));
  await place(order);
  expect(order.onAccepted).not.toHaveBeenCalled();
  expect(alert).not.toHaveBeenCalled();
});

test('asks the guest before it sends an unconfirmed reservation again', async () => {
  const lost = orderOf('boat at ten', () => Promise.reject(new NoResponseError()));
  await place(lost);
  expect(alert).toHaveBeenCalledTimes(1);

  // Presses a button of the next alert: 0 cancels, and 1 sends the reservation again.
  const answer = (button: 0 | 1) =>
    alert.mockImplementationOnce((_title, _message, buttons) => buttons?.[button]?.onPress?.());
  const again = orderOf('boat at ten', async () => ({ status: true }));
  answer(0);
  await place(again);
  expect(again.send).not.toHaveBeenCalled();
  answer(1);
  await place(again);
  expect(again.onAccepted).toHaveBeenCalledTimes(1);

  // The app doesn’t ask again, because the boat at ten is confirmed by now, and the boat at eleven
  // is a new reservation.
  await place(again);
  await place(orderOf('boat at eleven', async () => ({ status: true })));
  expect(alert).toHaveBeenCalledTimes(3);
});

test('the alert about a rejected reservation contains the form’s title if the guest has closed the form', async () => {
  const { result, unmount } = await renderHook(() => useSubmission('Book a boat'));
  const { submitOnce } = result.current;
  await unmount();
  await act(() =>
    submitOnce(orderOf('late', async () => ({ status: false, messages: ['Full.'] }))),
  );
  expect(alert).toHaveBeenLastCalledWith('Book a boat', 'Full.');
});
