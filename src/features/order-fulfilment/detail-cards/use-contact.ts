import { personalChatRoute } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { toast } from '@/core/toast';
import { openUrl } from '@/platform/opener';

interface ContactOptions {
  /** What the other party of the order is called. */
  who: string;
  /** Told before the chat or the phone opens. */
  onContact?: (way: 'chat' | 'call') => void;
}

/** Writes to the other party of an order, or calls it. */
export function useContact({ who, onContact }: ContactOptions) {
  const openOnce = useOpenOnce();

  function openChat(userId: string | undefined) {
    const id = userId?.trim();
    if (!id || id === '0') return toast.info(`无法获取${who}信息`);
    onContact?.('chat');
    openOnce(personalChatRoute(id));
  }

  function call(phone: string | undefined) {
    const number = phone?.trim();
    if (!number) return toast.info(`暂无${who}电话`);
    onContact?.('call');
    openUrl(`tel:${number}`).catch(() => toast.error('无法拨打电话'));
  }

  return { openChat, call };
}
