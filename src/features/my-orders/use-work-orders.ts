/*
 * Holds the chosen status of an order list and loads the pages for it, with the status serving
 * both as the first argument of the fetch and as the list's filter. It also reports an impression
 * once the list is past its initial loading.
 */
import { useEffect, useRef, useState } from 'react';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import type { OrderListItem } from '@/services/api/drone-order';
import { type PageResult, usePaginatedList } from '@/ui/paged-list';

type FetchPage = (
  status: string,
  pageNum: number,
  pageSize: number,
  silent: boolean,
) => Promise<PageResult<OrderListItem>>;

/** A role's orders of one status at a time. */
export function useWorkOrders(fetchPage: FetchPage, initialStatus = 'all') {
  const [status, setStatus] = useState(initialStatus);
  const list = usePaginatedList({
    fetchPage: (...page) => fetchPage(status, ...page),
    filter: status,
    getItemKey: ({ orderId }) => orderId,
    about: 'orders',
  });
  const { initialLoading } = list;

  const reported = useRef<string>(null);
  useEffect(() => {
    // Only the last reported status is remembered: going from 'all' to another status and back
    // reports three times, while loading the same status again reports nothing.
    if (initialLoading || reported.current === status) return;
    reported.current = status;
    trackEventData(AnalyticsEvent.MyOrderListImpression, { status_filter: status });
  }, [initialLoading, status]);

  return { status, setStatus, list };
}
