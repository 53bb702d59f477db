/*
 * Reports what was done with an order as one kind of analytics event.
 */
import { AnalyticsEvent, trackEventData } from '@/services/analytics';

export function trackOrderHallAction(orderId: string, action: string): void {
  trackEventData(AnalyticsEvent.HomeOrderHallInteraction, {
    action,
    order_id: orderId,
    service_type: '',
  });
}
