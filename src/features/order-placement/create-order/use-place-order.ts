import { useRef } from 'react';
import { normalizeOrderStatus } from '@/features/order-fulfilment/order-status';
import {
  type CreateOrderParams,
  createOrder,
  fetchUserOrderDetail,
  fetchUserOrderListPage,
} from '@/services/api/drone-order';
import { useOneTimeCall } from '@/ui/use-one-time-call';

interface PlacedOrder {
  orderId: string;
  /** It is the one of an earlier try, and not what was given now. */
  isEarlier: boolean;
}

/**
 * Gives a function that places an order. Where the answer to a try was lost, the user's newest order
 * tells whether it has arrived, before any other is placed.
 */
export function usePlaceOrder() {
  const placeOnce = useOneTimeCall();
  const lastTry = useRef({ sent: '', signature: '', orderId: '', earlierId: '' });

  return async (params: CreateOrderParams): Promise<PlacedOrder> => {
    const sent = JSON.stringify(params);

    async function place() {
      const { orderId, earlierId } = lastTry.current;
      const signature = params.userSignature;
      lastTry.current = { sent, signature, orderId: '', earlierId: orderId || earlierId };
      lastTry.current.orderId = (await createOrder(params)).orderId;
    }

    async function hasArrived() {
      const { signature, earlierId } = lastTry.current;
      const orderId = await findSigned(signature);
      // The form keeps its signature after an earlier order that turned out to have arrived.
      if (orderId === '' || orderId === earlierId) return false;
      lastTry.current.orderId = orderId;
      return true;
    }

    await placeOnce(place, hasArrived);
    return { orderId: lastTry.current.orderId, isEarlier: lastTry.current.sent !== sent };
  };
}

/** The newest order, if it was signed with this picture. */
async function findSigned(signature: string): Promise<string> {
  const [newest] = (await fetchUserOrderListPage('all', 1, 1)).list;
  if (!newest) return '';
  const { orderId } = newest;
  const { hirerSignature, status } = await fetchUserOrderDetail({ orderId });
  const isWanted = normalizeOrderStatus(status) !== 'cancelled';
  return hirerSignature === signature && isWanted ? orderId : '';
}
