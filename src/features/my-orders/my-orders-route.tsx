import { useState } from 'react';
import { getActiveRole } from '@/session';
import { OrderListPage } from './order-list-page';
import { PilotOrderListPage } from './pilot-order-list-page';

/** The orders of the role that opened the screen, whatever role becomes active meanwhile. */
export function MyOrdersRoute() {
  const [role] = useState(getActiveRole);
  return role === 'pilot' ? <PilotOrderListPage /> : <OrderListPage />;
}
