import { useEffect, useRef, useState } from 'react';
import { changesShown } from '@/core/changes';
import { ApiError } from '@/core/http';
import { DOUBLE_PRESS_MS } from '@/core/navigation/use-navigation-guard';
import { fetchOrder } from '@/features/mall-orders/fetch-orders';
import { toPayable } from '@/features/mall-orders/pay-mall-order';
import { useRecord } from '@/hooks/use-record';
import { usePaymentHolds } from '@/services/pay';

/** How often a page asks whether the notice of a payment has come. */
const LOOK_MS = 3000;

/**
 * The order of a page, which is also asked for while its payment waits for the notice. A toast with the
 * title `refreshFailure` tells why a pull failed.
 */
export function useOrderDetail(orderId = '', refreshFailure?: string) {
  /** Whether the last load has failed. */
  const isOld = useRef(false);
  const { data, loading, error, refresh, reload, catchUp } = useRecord(
    async () => {
      if (!orderId) throw new ApiError(0, '订单不存在');
      isOld.current = true;
      const detail = await fetchOrder(orderId);
      isOld.current = false;
      return detail;
    },
    [orderId],
    { about: 'mall-orders', refreshFailure },
  );

  const [isChanging, setIsChanging] = useState(false);
  /** Covers the order until it shows what has just been done with it. */
  async function awaitChange() {
    setIsChanging(true);
    // Not too short, or the second one of a double press would meet a button that has just come.
    const pressEnd = new Promise((end) => setTimeout(end, DOUBLE_PRESS_MS));
    await Promise.all([changesShown(), pressEnd]);
    // A load that comes by itself keeps quiet when it fails, but whoever waits is to hear of it.
    if (isOld.current) await refresh();
    setIsChanging(false);
  }

  const [hold] = usePaymentHolds([toPayable(orderId)]);
  const awaitsNotice = hold === 'submitted';
  useEffect(() => {
    if (!awaitsNotice) return;
    const timer = setInterval(catchUp, LOOK_MS);
    return () => clearInterval(timer);
  }, [awaitsNotice, catchUp]);

  return {
    detail: data,
    refresh,
    awaitChange,
    /** It was paid, but the server doesn't know yet and still asks for the money. */
    awaitsNotice,
    frame: {
      loading: loading || isChanging,
      error,
      onRetry: orderId ? reload : undefined,
    },
  };
}
