import { useRef } from 'react';
import { getErrorText, isRefusal } from '@/core/http';
import { toast } from '@/core/toast';
import { useOneTimeCall } from './use-one-time-call';

/**
 * Gives a function that places an order, and only one where an answer gets lost: `find` then looks for
 * what was tried. Where nothing was placed it says why and gives nothing. `isOutdated` means that an
 * earlier try has arrived, and that the form has changed since; the person knows by then.
 */
export function usePlaceOnce<Order, Placed>(
  create: (order: Order) => Promise<Placed>,
  find: (order: Order) => Promise<Placed | undefined>,
) {
  const callOnce = useOneTimeCall();
  const lastTry = useRef<Order>(undefined);

  return async (order: Order) => {
    let placed = undefined as Placed | undefined;
    try {
      await callOnce(
        async () => {
          lastTry.current = order;
          placed = await create(order);
        },
        async () => {
          placed = lastTry.current && (await find(lastTry.current));
          return placed !== undefined;
        },
      );
    } catch (error) {
      if (isRefusal(error)) toast.error('下单失败', getErrorText(error, '请稍后重试'));
      else toast.error('未收到下单结果', LOOK_FIRST, { duration: 6000 });
    }
    if (!placed) return undefined;
    const isOutdated = JSON.stringify(lastTry.current) !== JSON.stringify(order);
    if (isOutdated) {
      toast.info('上次的订单已提交成功', '之后的修改没有提交，请核对订单', { duration: 6000 });
    }
    return { placed, isOutdated };
  };
}

/** What was lost may still be on its way. */
const LOOK_FIRST = '订单可能已提交，请先到「我的订单」确认，避免重复下单';
