/*
 * Pins down which of the server's fields wins when they disagree about a course order, and how its
 * amounts are written.
 */
import type { MallOrderDetail } from '@/services/api/mall-order';
import { formatCourseAmount, mapSchoolOrderStatus } from './school-order';

// The mixed rows matter most: a fresh voucher outweighs status 10, an offered payment outweighs
// status 50, and the unknown voucher 9 leaves the decision to status 40.
test.each([
  ['to be paid', { status: 10 }, 'pending_payment'],
  ['that the server offers to pay', { status: 50, actions: ['pay'] }, 'pending_payment'],
  ['paid', { status: 20, statusText: '待核销' }, 'pending_verification'],
  ['paid and redeemed', { status: 20, statusText: '已核销' }, 'verified'],
  ['completed', { status: 40 }, 'verified'],
  ['cancelled', { status: 50 }, 'cancelled'],
  ['in after-sale', { status: 60 }, 'pending_verification'],
  ['with a fresh voucher', { status: 10, voucher: { status: 1 } }, 'pending_verification'],
  ['with a redeemed voucher', { status: 20, voucher: { status: 2 } }, 'verified'],
  ['with a cancelled voucher', { status: 40, voucher: { status: 3 } }, 'cancelled'],
  ['with an unknown voucher', { status: 40, voucher: { status: 9 } }, 'verified'],
])('an order %s', (_what, fields, status) => {
  // Rows without actions get an empty list, because the mapping searches it whenever no voucher
  // has decided.
  expect(mapSchoolOrderStatus({ actions: [], ...fields } as unknown as MallOrderDetail)).toBe(
    status,
  );
});

test('amounts have decimals only where they say something', () => {
  // The inputs are fen: 150 keeps its decimals as ¥1.50, while 680,000 becomes plain ¥6800.
  expect([0, 100, 150, 680_000].map(formatCourseAmount)).toEqual(['¥0', '¥1', '¥1.50', '¥6800']);
});
