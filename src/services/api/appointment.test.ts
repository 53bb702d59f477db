/*
 * Checks what `submitMallAppointment` sends, refuses and accepts as an answer, with `request`
 * faked while the id and error helpers of the same module stay real.
 */
import { request } from '@/core/http';
import { submitMallAppointment } from './appointment';

jest.mock('@/core/http', () => ({
  ...jest.requireActual('@/core/http'),
  request: jest.fn(),
}));

const VISIT = {
  appointmentType: 2,
  merchantId: '3',
  productId: '7',
  contactName: '陈默',
  contactGender: 1,
  contactPhone: '13800138000',
} as const;

// Clears earlier calls too, which the check that nothing was sent depends on.
beforeEach(() => jest.mocked(request).mockReset());

test('an appointment is sent without blanks, and without a product that it does not name', async () => {
  jest.mocked(request).mockResolvedValue({ appointmentId: 12 });
  const visit = { ...VISIT, merchantId: ' 3 ', contactName: ' 陈默 ' };
  expect(await submitMallAppointment(visit)).toEqual({ appointmentId: '12' });
  // A blank product is left out, which type 1 allows; type 2 would be refused.
  await submitMallAppointment({ ...visit, appointmentType: 1, productId: ' ' });
  const { productId, ...rest } = VISIT;
  expect(jest.mocked(request).mock.calls.map(([, options]) => options?.data)).toEqual([
    VISIT,
    { ...rest, appointmentType: 1 },
  ]);
});

// Rows with two faults also fix the order of the checks: shop `012` is named before product `x`.
test.each([
  ['预约门店信息无效', { merchantId: '012', productId: 'x' }],
  ['预约商品信息无效', { productId: '0' }],
  ['整机商品信息无效', { productId: '', contactName: '' }],
  ['请输入联系人姓名', { contactName: ' ', contactPhone: '' }],
  ['请输入正确的手机号码', { contactPhone: '12800138000' }],
])('%s: nothing is sent', async (message, changes) => {
  await expect(submitMallAppointment({ ...VISIT, ...changes })).rejects.toThrow(message);
  expect(request).not.toHaveBeenCalled();
});

// The request has gone out here; it is the answer without a usable id that makes the call reject.
test.each([{}, { appointmentId: 'x' }, null])('the answer %j confirms nothing', async (answer) => {
  jest.mocked(request).mockResolvedValue(answer);
  await expect(submitMallAppointment(VISIT)).rejects.toThrow('预约提交失败，请稍后重试');
});
