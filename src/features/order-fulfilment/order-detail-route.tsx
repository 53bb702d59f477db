import { useState } from 'react';
import { getActiveRole } from '@/session';
import { ComingScreen } from '@/ui/coming-screen';
import { OrderDetailPage } from './user-order/order-detail-page';

/** The order as the role sees it that opened the screen, whatever role becomes active meanwhile. */
export function OrderDetailRoute() {
  const [role] = useState(getActiveRole);
  return role === 'pilot' ? <ComingScreen title="订单详情" /> : <OrderDetailPage />;
}
