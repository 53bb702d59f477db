import { ComingTab } from '@/ui/coming-tab';
import { OrderInvitation } from './order-invitation';

/** The user's home until its screen exists: the way to an order. */
export function ComingHomeTab() {
  return (
    <ComingTab tab="home">
      <OrderInvitation />
    </ComingTab>
  );
}
