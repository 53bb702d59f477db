/*
 * Runs the mall order calls against a mocked `request` and checks both directions: the body that
 * is sent, with its defaults, and the record that is read from an odd or empty answer.
 * `answerWith` sets an answer that stays in force until it is called again. `sentBody` sees only
 * the latest request, so it has to be read before the next call is made.
 */
import { request } from '@/core/http';
import {
  applyMallOrderAfterSale,
  applyMallOrderRefund,
  createMallOrder,
  fetchMallOrderDetail,
  fetchMallOrderList,
  fetchMallOrderPreview,
} from './mall-order';

jest.mock('@/core/http', () => ({
  ...jest.requireActual('@/core/http'),
  request: jest.fn(),
}));

const answerWith = (answer: unknown) => jest.mocked(request).mockResolvedValue(answer);
const sentBody = () => jest.mocked(request).mock.lastCall?.[1]?.data;

test('a preview reads odd members as empty ones, and always has a shop and a store', async () => {
  // Delivery types count only as the numbers 1 and 2, so [2, '1', 3, 1] becomes [2, 1]. Amounts
  // and stock stop at 0, while a quantity of 0 is raised to 1.
  answerWith({
    address: { addressId: 12 },
    deliveryTypes: [2, '1', 3, 1],
    freightAmount: -100,
    payAmount: '2500',
    totalAmount: '很多',
    pickupStore: { latitude: '31.8' },
    merchant: { shopName: '' },
    product: { productId: 7, quantity: 0, stock: -3 },
  });
  const purchase = { productId: '7', productType: 'spare_part' } as const;
  // `toEqual` passes over undefined members, which is why the optional `deliveryType` and
  // `priceText` are not listed.
  expect(await fetchMallOrderPreview(purchase)).toEqual({
    address: { addressId: '12', receiverAddress: '' },
    deliveryTypes: [2, 1],
    canPay: false,
    freightAmount: 0,
    payAmount: 2500,
    totalAmount: 0,
    merchant: { merchantId: '', shopLogoUrl: '', shopName: '' },
    pickupStore: {
      merchantId: '',
      shopName: '',
      contactAddress: '',
      latitude: 31.8,
      longitude: null,
    },
    product: {
      productId: '7',
      productImage: '',
      productTitle: '',
      quantity: 1,
      stock: 0,
      unitPrice: 0,
    },
  });
  expect(sentBody()).toEqual({ ...purchase, quantity: 1, deliveryType: 0 });

  // A missing shop name gets the default; the empty one above stays empty, since only null and
  // undefined are replaced.
  answerWith({});
  expect(await fetchMallOrderPreview(purchase)).toMatchObject({
    address: null,
    deliveryTypes: [],
    merchant: { shopName: '平台商家' },
    pickupStore: { latitude: null },
  });
});

test('a success without data is an empty list and an unknown order, but no detail', async () => {
  answerWith({ code: 0, message: 'ok' });
  expect(await fetchMallOrderList({ pageNum: 3 })).toEqual({ currentPage: 3, list: [], total: 0 });
  expect(sentBody()).toEqual({
    pageNum: 3,
    pageSize: 10,
    status: 0,
    scope: 'all',
    voucherStatus: 0,
  });
  const order = { productId: '7', productType: 'school' } as const;
  expect(await createMallOrder(order)).toMatchObject({ orderId: '', payAmount: 0 });
  await expect(fetchMallOrderDetail({ orderId: '1' })).rejects.toThrow('订单不存在');
  answerWith({ orderId: 1 });
  expect(await fetchMallOrderDetail({ orderId: '1' })).toMatchObject({
    actions: [],
    afterSale: null,
    logistics: null,
    voucher: null,
  });
});

// A blank reason is trimmed to nothing and gives way to the default of its type.
test.each([
  [applyMallOrderRefund, '  ', { type: 1, reason: '申请退款' }],
  [applyMallOrderRefund, ' 买错了 ', { type: 1, reason: '买错了' }],
  [applyMallOrderAfterSale, undefined, { type: 2, reason: '申请退货退款' }],
])('%p with the reason "%s" sends %j', async (apply, reason, sent) => {
  await apply({ orderId: '1', reason });
  expect(sentBody()).toEqual({ orderId: '1', ...sent });
});
