import { useNavigation } from 'expo-router';
import { useEffect, useRef } from 'react';
import { replacePage } from '@/core/navigation/open-page';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { toast } from '@/core/toast';
import { fetchOrderPage } from '@/features/mall-orders/fetch-orders';
import { ORDER_STATUS } from '@/features/mall-orders/order-status';
import { payMallOrder, tellPaymentEnd } from '@/features/mall-orders/pay-mall-order';
import { runOnceFor } from '@/hooks/run-once-for';
import { useIsGone } from '@/hooks/use-is-gone';
import { useOnReturn } from '@/hooks/use-on-return';
import { usePlaceOnce } from '@/hooks/use-place-once';
import { useSingleRun } from '@/hooks/use-single-run';
import { type CreateMallOrderParams, createMallOrder } from '@/services/api/mall-order';

interface PlacedOrder {
  orderId: string;
  /** In fen. */
  payAmount: number;
  bizType?: number;
  paySubject?: string;
}

/**
 * Places an order, has it paid and puts its page in the place of this one. Whoever has left by then stays
 * where they are, and hears where the order waits.
 */
export function usePlaceMallOrder() {
  const navigation = useNavigation();
  const isGone = useIsGone();
  const isHere = () => !isGone() && navigation.isFocused();
  const { busy, isRunning, run } = useSingleRun();
  const placed = useRef<PlacedOrder>(undefined);

  /** The unpaid orders from before: somebody may want the same thing once more. */
  const earlier = useRef<Promise<string[] | undefined>>(undefined);
  useEffect(() => {
    earlier.current = fetchUnpaid().then(
      (orders) => orders.map(({ orderId }) => orderId),
      () => undefined,
    );
  }, []);

  const placeOnce = usePlaceOnce<CreateMallOrderParams, PlacedOrder>(
    async (order) => {
      const created = await createMallOrder(order);
      // It may have been placed all the same.
      if (!created.orderId) throw new Error('The answer names no order');
      return created;
    },
    async ({ productId, quantity }) => {
      const [known, unpaid] = await Promise.all([earlier.current, fetchUnpaid()]);
      return unpaid.find(
        ({ orderId, product }) =>
          product.productId === productId &&
          product.quantity === quantity &&
          known?.includes(orderId) === false,
      );
    },
  );

  function openOrder({ orderId }: PlacedOrder) {
    replacePage({ pathname: MALL_ROUTES.orderDetail.path, params: { orderId } });
  }

  async function place(order: CreateMallOrderParams, title: string) {
    // A page that was left may still be ordering the same.
    const result = await runOnceFor(`goods/${order.productId}`, () => placeOnce(order));
    if (!result) return;
    placed.current = result.placed;
    const { orderId, bizType, payAmount, paySubject } = result.placed;
    const end =
      isHere() && !result.isOutdated
        ? await payMallOrder({
            orderId,
            bizType,
            amount: payAmount,
            subject: paySubject || title,
            isWanted: isHere,
          })
        : undefined;
    const isPaid = end?.kind === 'submitted';
    if (end && (isPaid || isHere())) tellPaymentEnd(end);
    if (isHere()) openOrder(result.placed);
    else if (!isPaid) {
      toast.info('订单已提交，等待付款', '可在「我的订单」中查看和支付', { duration: 6000 });
    }
  }

  // Another page may have covered this one when the order was placed. In the browser the router has to
  // finish the way back first, or it would lose the page below.
  useOnReturn(() =>
    setTimeout(() => placed.current && !isRunning() && isHere() && openOrder(placed.current)),
  );

  return {
    submitting: busy,
    /** Takes what `prepare` gives to be placed. A press while one is on its way is dropped. */
    submit: (prepare: () => Promise<CreateMallOrderParams | undefined>, title: string) =>
      run(async () => {
        // The page can still be pressed while the order's page takes its place.
        if (placed.current) return;
        const order = await prepare();
        if (order) await place(order, title);
      }),
  };
}

async function fetchUnpaid() {
  const { PENDING_PAYMENT: status } = ORDER_STATUS;
  const { list } = await fetchOrderPage({ pageNum: 1, pageSize: 10, status });
  return list;
}
