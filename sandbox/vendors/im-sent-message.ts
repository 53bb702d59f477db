import type { DataOf, MessageBody } from '@/platform/im/relay-protocol';

/** Group tips are the service's own. */
const SENT_TYPES = 'text face image video file audio location custom merger'.split(' ');
const LONGEST_ID = 100;

/**
 * Whoever sends can write anything, and all others have to read it: an odd value kept here would spoil
 * the conversation for them. What is nested is left out, for it can be nested too deep to be sent on.
 */
export function readSentMessage(data: DataOf<'sendMessage'>) {
  const { ID, type, payload, cloudCustomData } = data as Record<string, unknown>;
  const isMessage =
    typeof ID === 'string' &&
    ID.length > 0 &&
    ID.length <= LONGEST_ID &&
    SENT_TYPES.includes(String(type)) &&
    typeof payload === 'object';
  if (!isMessage) throw new Error('消息格式有误');
  const values = Object.entries(payload ?? {});
  const [, names] = values.find(([field]) => field === 'atUserList') ?? [];
  const mentions = (Array.isArray(names) ? names : []).filter((id) => typeof id === 'string');
  const body = {
    type,
    payload: {
      ...Object.fromEntries(values.filter(([, value]) => typeof value !== 'object')),
      ...(mentions.length > 0 && { atUserList: mentions }),
    },
  } as MessageBody;
  return {
    ...body,
    id: ID,
    mentions,
    cloudCustomData: typeof cloudCustomData === 'string' ? cloudCustomData : '',
  };
}
