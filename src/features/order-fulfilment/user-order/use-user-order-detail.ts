import { useEffect, useEffectEvent } from 'react';
import { waitForSplashEnd } from '@/core/splash';
import { useOrderRecord } from '@/features/order-fulfilment/use-order-record';
import { fetchUserOrderDetail } from '@/services/api/drone-order';
import { mayEvaluate } from './evaluate-once';

interface UserOrder {
  orderId: string | undefined;
  /** "1" asks for the evaluation whenever a load shows that it is still to come. */
  openEvaluation?: string;
  onOpenEvaluation?: () => void;
}

export function useUserOrderDetail({ orderId, openEvaluation, onOpenEvaluation }: UserOrder) {
  const { data: detail, refresh, ...record } = useOrderRecord(orderId, fetchOrder);

  const open = useEffectEvent(() => onOpenEvaluation?.());
  useEffect(() => {
    if (openEvaluation !== '1' || !detail || !mayEvaluate(detail)) return;
    let current = true;
    waitForSplashEnd().then(() => current && open());
    return () => {
      current = false;
    };
  }, [detail, openEvaluation]);

  return { ...record, detail, refreshDetail: refresh };
}

/** A silent load also goes without the loading overlay. */
function fetchOrder(data: { orderId: string }, silent: boolean) {
  return fetchUserOrderDetail(data, { showLoading: !silent });
}
