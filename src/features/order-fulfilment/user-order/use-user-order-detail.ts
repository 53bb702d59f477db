import { useEffect, useEffectEvent, useState } from 'react';
import { waitForSplashEnd } from '@/core/splash';
import { useOrderRecord } from '@/features/order-fulfilment/use-order-record';
import { fetchUserOrderDetail } from '@/services/api/drone-order';
import { mayEvaluate } from './evaluate-once';

interface UserOrder {
  orderId: string | undefined;
  /** "1" asks for the evaluation while it is still to come: at first, and after each pull. */
  openEvaluation?: string;
  onOpenEvaluation?: () => void;
}

export function useUserOrderDetail({ orderId, openEvaluation, onOpenEvaluation }: UserOrder) {
  const { data: detail, refresh, ...record } = useOrderRecord(orderId, fetchOrder);
  const [pulls, setPulls] = useState(0);
  const asksToEvaluate = openEvaluation === '1' && detail !== undefined && mayEvaluate(detail);

  const open = useEffectEvent(() => onOpenEvaluation?.());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each pull asks anew, while loads that come by themselves don't.
  useEffect(() => {
    if (!asksToEvaluate) return;
    let current = true;
    waitForSplashEnd().then(() => current && open());
    return () => {
      current = false;
    };
  }, [asksToEvaluate, pulls]);

  async function refreshDetail() {
    const done = await refresh();
    setPulls((count) => count + 1);
    return done;
  }

  return { ...record, detail, refreshDetail };
}

/** A silent load also goes without the loading overlay. */
function fetchOrder(data: { orderId: string }, silent: boolean) {
  return fetchUserOrderDetail(data, { showLoading: !silent });
}
