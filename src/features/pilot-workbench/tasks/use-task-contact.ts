/*
 * Opens a chat with the user behind a task or calls them, and reports which way was taken. Both go
 * through the same single run, and a failure on the way ends in a toast.
 */
import { getErrorText } from '@/core/http';
import { loading } from '@/core/loading';
import { toast } from '@/core/toast';
import { useContact } from '@/features/order-fulfilment/detail-cards/use-contact';
import { useSingleRun } from '@/hooks/use-single-run';
import { fetchPilotOrderDetail } from '@/services/api/pilot-order';
import type { PilotHomeTask } from './pilot-home-task';
import { trackOrderHallAction } from './track-order-hall-action';

type Reachable = Pick<PilotHomeTask, 'phone' | 'userId'>;

/** Writes to the user of a task, or calls them. */
export function useTaskContact(task: PilotHomeTask) {
  const { orderId, status } = task;
  const { run } = useSingleRun();
  const { openChat, call } = useContact({
    who: '用户',
    onContact: (way) => trackOrderHallAction(orderId, way),
  });

  // A new task carries its contact already, while for the others the order's detail is fetched
  // first. The contact comes last, so a failed request opens neither chat nor call.
  const withUser = (contact: (user: Reachable) => void) => () =>
    run(async () => {
      try {
        contact(status === 'new' ? task : await findUser(orderId));
      } catch (error) {
        toast.error(getErrorText(error, '无法获取用户信息'));
      }
    });

  return {
    openChat: withUser(({ userId }) => openChat(userId)),
    call: withUser(({ phone }) => call(phone)),
  };
}

/** The list of the pilot's own orders doesn't name the users. */
async function findUser(orderId: string): Promise<Reachable> {
  // The id may come as userId or userID, and the first that is neither null nor undefined counts.
  const { user } = await loading.run(() => fetchPilotOrderDetail({ orderId }));
  return { userId: user?.userId ?? user?.userID, phone: user?.loginPhone };
}
