import { useProfileNav } from '@/core/navigation/use-screen-nav';
import { toast } from '@/core/toast';
import { type ConversationModel, TYPES } from '@/platform/im';

type Peer = Pick<ConversationModel, 'conversationID' | 'type' | 'userProfile'>;

export const isOneToOne = ({ conversationID, type }: Peer): boolean =>
  type === TYPES.CONV_C2C || conversationID.startsWith(TYPES.CONV_C2C);

/** The peer of a one-to-one conversation; empty where it isn't known. */
export function extractC2CUserId({ conversationID, userProfile }: Peer): string {
  const userID = userProfile?.userID.trim();
  if (userID) return userID;
  return conversationID.startsWith(TYPES.CONV_C2C)
    ? conversationID.slice(TYPES.CONV_C2C.length)
    : '';
}

/** Gives the function that opens the page on which somebody is reported. */
export function useReportPerson() {
  const nav = useProfileNav();
  return (targetUserId: string, nickname: string) => {
    if (!targetUserId) return toast.error('无法举报', '未获取到对方用户信息');
    nav.pushWithParams('contentReport', { targetUserId, nickname });
  };
}
