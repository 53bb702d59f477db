/*
 * Checks that an opened order keeps the page of the role it was opened with. Both pages are
 * replaced by single words and the role by a mock, so the test can switch the role between two
 * renders.
 */
import { render, screen } from '@testing-library/react';
import { getActiveRole } from '@/session';
import { OrderDetailRoute } from './order-detail-route';

jest.mock('@/session', () => ({ getActiveRole: jest.fn() }));
jest.mock('./pilot-order/pilot-order-detail-page', () => ({ PilotOrderDetailPage: () => '飞手' }));
jest.mock('./user-order/order-detail-page', () => ({ OrderDetailPage: () => '用户' }));

test.each([
  ['user', 'pilot', '用户'],
  ['pilot', 'user', '飞手'],
] as const)('opened as %s, the page stays when the role becomes %s', (role, next, page) => {
  jest.mocked(getActiveRole).mockReturnValue(role);
  const { rerender } = render(<OrderDetailRoute />);
  // Has to be a rerender of the same component: a new one would read the new role.
  jest.mocked(getActiveRole).mockReturnValue(next);
  rerender(<OrderDetailRoute />);
  expect(screen.getByText(page)).toBeTruthy();
});
