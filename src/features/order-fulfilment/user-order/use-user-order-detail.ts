import { useEffect, useEffectEvent } from 'react';
import { ApiError } from '@/core/http';
import { waitForSplashEnd } from '@/core/splash';
import { fetchUserOrderDetail } from '@/services/api/drone-order';
import { useRecord } from '@/ui/use-record';
import { mayEvaluate } from './evaluate-once';

interface UserOrder {
  orderId: string | undefined;
  /** "1" asks for the evaluation whenever a load shows that it is still to come. */
  openEvaluation?: string;
  onOpenEvaluation?: () => void;
}

/** The order of a page. A silent reload also goes without the loading overlay. */
export function useUserOrderDetail({ orderId, openEvaluation, onOpenEvaluation }: UserOrder) {
  const {
    data: detail,
    refresh,
    ...record
  } = useRecord(
    async (silent) => {
      if (!orderId) throw new ApiError(0, '缺少订单 ID');
      return fetchUserOrderDetail({ orderId }, { showLoading: !silent });
    },
    [orderId],
    '加载订单失败',
  );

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
