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
  const asked = question?.order;
  const order = orders.find((o) => o.orderId === asked?.orderId && o.status === asked.status);
  if (question && !order) setQuestion(undefined);

  return {
    /** With the order as it is now: its price may have changed. */
    question: question && order && { ...question, order },
    ask: useCallback(
      (next: Asked) => askUnlessPaying(next.order.orderId, () => setQuestion(next)),
      [],
    ),
    /** What was asked before may be answered only now, below another question. */
    close: () => setQuestion((latest) => (latest === question ? undefined : latest)),
  };
}
