import { useNavigation } from 'expo-router';
import { useRef } from 'react';
import { replacePage } from '@/core/navigation/open-page';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { toast } from '@/core/toast';
import { fetchOrderPage } from '@/features/mall-orders/fetch-orders';
import { payMallOrder, tellPaymentEnd } from '@/features/mall-orders/pay-mall-order';
import { runOnceFor } from '@/hooks/run-once-for';
import { useIsGone } from '@/hooks/use-is-gone';
import { useOnReturn } from '@/hooks/use-on-return';
import { usePlaceOnce } from '@/hooks/use-place-once';
import { useSingleRun } from '@/hooks/use-single-run';
import {
  type CreateMallOrderParams,
  createMallOrder,
  MALL_ORDER_STATUS,
} from '@/services/api/mall-order';
import { userModel } from '@/session';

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
  const { rememberOrders, findNewOrder } = useFindNewOrder();
  const placeOnce = usePlaceOnce(createOrder, findNewOrder);
  const placed = useRef<PlacedOrder>(undefined);

  const openOrder = ({ orderId }: PlacedOrder) =>
    replacePage({ pathname: MALL_ROUTES.orderDetail.path, params: { orderId } });

  /** Gives whether the money is on its way. */
  async function pay({ orderId, bizType, payAmount, paySubject }: PlacedOrder, title: string) {
    const subject = paySubject || title;
    const order = { orderId, bizType, amount: payAmount, subject, isWanted: isHere };
    const end = await payMallOrder(order);
    const isPaid = end?.kind === 'submitted';
    if (end && (isPaid || isHere())) tellPaymentEnd(end);
    return isPaid;
  }

  async function place(order: CreateMallOrderParams, title: string, isBuyerHere: () => boolean) {
    // A page that was left may still be ordering the same.
    const result = await runOnceFor(`goods/${order.productId}`, () => placeOnce(order));
    if (!result) return;
    placed.current = result.placed;
    // What isn't quite the order on this page is looked at before it is paid.
    const isToBePaid = isHere() && !result.isOutdated;
    const isPaid = isToBePaid && (await pay(result.placed, title));
    if (isHere()) openOrder(result.placed);
    else if (!isPaid && isBuyerHere()) {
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
        const { userId } = userModel;
        const isBuyerHere = () => userModel.userId === userId;
        const [order] = await Promise.all([prepare(), rememberOrders()]);
        // Whoever left may have changed the role meanwhile, and the other one can be somebody else's.
        if (order && isBuyerHere()) await place(order, title, isBuyerHere);
      }),
  };
}

async function createOrder(order: CreateMallOrderParams): Promise<PlacedOrder> {
  const created = await createMallOrder(order);
  // It may have been placed all the same.
  if (!created.orderId) throw new Error('The answer names no order');
  return created;
}

/**
 * Finds the order which a try without an answer has placed: an unpaid one for the same goods that wasn't
 * there before.
 */
function useFindNewOrder() {
  /** Those before the first try. */
  const earlierIds = useRef<string[]>(undefined);

  async function rememberOrders() {
    if (earlierIds.current) return;
    const orders = await fetchUnpaid().catch(() => undefined);
    earlierIds.current = orders?.map(({ orderId }) => orderId);
  }

  const findNewOrder = async ({
    productId,
    quantity,
  }: CreateMallOrderParams): Promise<PlacedOrder | undefined> => {
    const unpaid = await fetchUnpaid();
    return unpaid.find(
      ({ orderId, product }) =>
        product.productId === productId &&
        product.quantity === quantity &&
        earlierIds.current?.includes(orderId) === false,
    );
  };
  return { rememberOrders, findNewOrder };
}

async function fetchUnpaid() {
  const { PENDING_PAYMENT: status } = MALL_ORDER_STATUS;
  const { list } = await fetchOrderPage({ pageNum: 1, pageSize: 10, status });
  return list;
}
