import { type MessageModel, type MessageRecord, toMessageModel } from '@/platform/im';

/** A text that 陈默 (`chen`) has sent, but for what is given, which can also be odd. */
export function fakeMessage(changes: object = {}): MessageModel {
  const record: MessageRecord = {
    ID: 'first',
    type: 'text',
    payload: { text: '到了' },
    from: 'chen',
    nick: '陈默',
    avatar: '',
    time: 0,
    cloudCustomData: '',
    isRevoked: false,
    isDeleted: false,
    sequence: 1,
    version: 1,
  };
  return Object.assign(toMessageModel(record, 'C2Cchen'), changes);
}
