import { act, renderHook } from '@testing-library/react-native';
import * as alerts from '@/platform/alert';
import { links } from '@/platform/links';
import { usePlaceOrder } from './usePlaceOrder';

const alert = jest.spyOn(alerts, 'showAlert').mockReturnValue(undefined);
const open = jest.spyOn(links, 'open').mockReturnValue(undefined as never);
let mockAddress: string | null;
jest.mock('./checkout', () => ({
  usePostOrder: () => ({ postOrder: async () => ({ paymentUrl: mockAddress, orderNumber: 1 }) }),
}));

test.each([
  ['https://pay.example/1', ['https://pay.example/1'], []],
  [null, [], ['app.general.perhapsDone.title']],
])(
  'an order opens the payment page, or an alert when the service returns no URL (URL: %s)',
  async (address, opened, told) => {
    jest.clearAllMocks();
    mockAddress = address;
    const { result } = await renderHook(() => usePlaceOrder('shop'));
    await act(async () => {
      result.current.placeOrder({ orderRows: [{ productId: Number(!address) }] } as never, 0);
    });
    expect(open.mock.calls.flat()).toEqual(opened);
    expect(alert.mock.calls.map(([title]) => title)).toEqual(told);
  },
);
