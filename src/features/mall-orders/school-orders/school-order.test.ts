import type { MallOrderDetail } from '@/services/api/mall-order';
import {
  fenToDisplayYuan,
  mapMallOrderDetailToSchoolItem,
  mapMallOrderToSchoolItem,
  parseSchoolOrderPayAmount,
} from './school-order';

const ORDER = { actions: [], product: {}, payAmount: 0 };

test.each([
  ['to be paid', { status: 10 }, 'pending_payment'],
  ['that the server offers to pay', { status: 50, actions: ['pay'] }, 'pending_payment'],
  ['paid', { status: 20, statusText: '待核销' }, 'pending_verification'],
  ['paid and redeemed', { status: 20, statusText: '已核销' }, 'verified'],
  ['completed', { status: 40 }, 'verified'],
  ['cancelled', { status: 50 }, 'cancelled'],
  ['in after-sale', { status: 60 }, 'pending_verification'],
])('a row of an order %s', (_what, fields, status) => {
  const order = { ...ORDER, ...fields } as unknown as MallOrderDetail;
  expect(mapMallOrderToSchoolItem(order).status).toBe(status);
  expect(mapMallOrderDetailToSchoolItem(order)).toMatchObject({ status, voucherRedeemed: false });
});

test.each([
  [10, 1, 'pending_verification', false],
  [20, 2, 'verified', true],
  [40, 3, 'cancelled', true],
  [40, 9, 'verified', false],
])('an order of status %i with a voucher of status %i', (status, voucher, shown, redeemed) => {
  const order = { ...ORDER, status, voucher: { voucherCode: '1', status: voucher } };
  expect(mapMallOrderDetailToSchoolItem(order as unknown as MallOrderDetail)).toMatchObject({
    status: shown,
    couponCode: '1',
    voucherRedeemed: redeemed,
  });
});

test('amounts have decimals only where they say something', () => {
  expect([-5, 0, 100, 150, 680_000].map(fenToDisplayYuan)).toEqual(['0', '0', '1', '1.50', '6800']);
});

test.each([
  [{ payAmount: 680_000, actualPayment: '1' }, 680_000],
  [{ payAmount: 0, actualPayment: '0' }, 0],
  [{ actualPayment: '¥1.5' }, 150],
  [{ actualPayment: '1,280.05.9 元' }, 128_005],
  [{ actualPayment: 19.99 }, 1999],
  [{ actualPayment: -1 }, 0],
  [{ actualPayment: '面议' }, 0],
])('%j is to be paid', (item, fen) => {
  expect(parseSchoolOrderPayAmount(item)).toBe(fen);
});
