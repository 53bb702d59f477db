import { useCallback, useState } from 'react';
import { askUnlessPaying } from '@/features/mall-orders/change-order';

interface Question {
  about: string;
  order: { orderId: string; status: unknown };
}

/**
 * What is asked before one of the orders on screen is paid or changed. Once that order has gone on, the
 * question doesn't hold any more and closes.
 */
export function useOrderQuestion<Asked extends Question>(orders: Asked['order'][]) {
  const [question, setQuestion] = useState<Asked>();
  const { order } = question ?? {};
  const holds = orders.some((o) => o.orderId === order?.orderId && o.status === order.status);
  if (question && !holds) setQuestion(undefined);

  return {
    question,
    ask: useCallback(
      (next: Asked) => askUnlessPaying(next.order.orderId, () => setQuestion(next)),
      [],
    ),
    /** What was asked before may be answered only now, below another question. */
    close: () => setQuestion((latest) => (latest === question ? undefined : latest)),
  };
}
