import { useCallback, useEffect, useRef, useState } from 'react';
import { ApiError, getErrorText } from '@/core/http';
import { type DroneOrderDetail, fetchUserOrderDetail } from '@/services/api/drone-order';

/** What a load has brought: an order, or a text in its place. */
interface Outcome {
  detail?: DroneOrderDetail;
  error?: string;
}

/**
 * The order of a page, and its reloads. Loads can overlap and end in any order, so each has a number,
 * and none takes the place of a later one.
 */
export function useUserOrderDetail({ orderId }: { orderId: string | undefined }) {
  const [loading, setLoading] = useState(true);
  const [outcome, setOutcome] = useState<Outcome>({});
  const wantedId = useRef(orderId);
  const started = useRef(0);
  const latestNormal = useRef(0);
  const applied = useRef(0);

  /** A silent load shows neither its progress nor its failure. Tells whether the order came. */
  const load = useCallback(
    async ({ silent }: { silent: boolean }): Promise<boolean> => {
      started.current += 1;
      const number = started.current;

      function apply(next: Outcome) {
        if (orderId !== wantedId.current || number < applied.current) return;
        applied.current = number;
        setOutcome(next);
      }

      if (!silent) {
        latestNormal.current = number;
        setLoading(true);
        setOutcome({});
      }
      try {
        if (!orderId) throw new ApiError(0, '缺少订单 ID');
        apply({ detail: await fetchUserOrderDetail({ orderId }, { showLoading: !silent }) });
        return true;
      } catch (error) {
        if (!silent) apply({ error: getErrorText(error, '加载订单失败') });
        return false;
      } finally {
        if (number === latestNormal.current) setLoading(false);
      }
    },
    [orderId],
  );

  useEffect(() => {
    wantedId.current = orderId;
    load({ silent: false });
  }, [orderId, load]);

  const refreshDetail = useCallback(() => load({ silent: true }), [load]);

  return { ...outcome, loading, refreshDetail };
}
