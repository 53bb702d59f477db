import { useState } from 'react';
import { getActiveRole } from '@/session';
import { PilotOrderDetailPage } from './pilot-order/pilot-order-detail-page';
import { OrderDetailPage } from './user-order/order-detail-page';

/** The order as the role sees it that opened the screen, whatever role becomes active meanwhile. */
export function OrderDetailRoute() {
  const [role] = useState(getActiveRole);
  return role === 'pilot' ? <PilotOrderDetailPage /> : <OrderDetailPage />;
}
