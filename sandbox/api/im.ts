/*
 * Gives the app its chat credentials and adds try calls that let messages arrive or be taken back.
 * Those calls turn "from" and "to" into a sender and a conversation through findSide, then act on
 * the chats of the shared world.
 */
import { type ApiRouter, type Fields, Refusal } from '../http/api-router';
import { findByPhone } from '../http/fields';
import type { TryCalls } from '../http/try-calls';
import { makeImCredentials } from '../vendors/im-credentials';
import { readWords } from '../world/chats/words';
import type { World } from '../world/world';

export function registerIm(router: ApiRouter, world: World, tryCalls: TryCalls) {
  router.post('/api/v1/user/im/getUserSig', ({ account }) => makeImCredentials(account));

  const { chats } = world;
  const idOf = (phone: unknown) => String(findByPhone(world, phone).id);

  /** "to" is a phone or a group's name. */
  function findSide({ from, to }: Fields) {
    // Group names are tried first; whatever matches none is looked up as a phone.
    const found = chats.findGroup(({ name }) => name === to);
    if (!found) return [from === undefined ? 'service' : idOf(from), `C2C${idOf(to)}`] as const;
    // Without "from", the group's first member speaks, whereas in a chat between two it is
    // customer service.
    const sender = from === undefined ? found.memberIds[0] : idOf(from);
    if (!found.memberIds.includes(sender)) throw new Refusal('发送人不在这个群里');
    return [sender, `GROUP${found.group.id}`] as const;
  }

  const tryMessage = (sentence: string, example: { to: string; from?: string; text: string }) =>
    tryCalls.add('im/message', sentence, example, ({ body }) => {
      const [sender, conversationID] = findSide(body);
      // The greeting stands in for a missing text; an empty one is passed on as it is.
      chats.send(sender, conversationID, readWords(String(body.text ?? '您好，有什么可以帮您？')));
    });

  tryMessage(
    'A chat message arrives, from customer service unless "from" names a phone: the badge of 消息 moves',
    { to: '13800000001', text: '你好' },
  );
  tryMessage(
    'A message arrives in a group, from its first member unless "from" names another; "@" and a name or 所有人 mentions somebody',
    { to: '岗集水稻飞防', from: '13800000002', text: '@禾丰农场老许 东边打完了' },
  );
  tryMessage('A video arrives, or with 【图片】, 【文件】, 【大表情】 or 【语音】 something else', {
    to: '13800000001',
    from: '13800000002',
    text: '【视频】',
  });
  tryCalls.add(
    'im/recall',
    'Somebody takes back the last message to a phone or a group',
    { to: '13800000001', from: '13800000002' },
    ({ body }) => {
      const [sender, conversationID] = findSide(body);
      const { messages } = chats.pageOf(sender, conversationID);
      // Skips messages of others and those already revoked, so a repeated call reaches for the
      // sender's message before.
      const last = messages.findLast((one) => one.from === sender && !one.isRevoked);
      if (!last) throw new Refusal('没有可以撤回的消息');
      chats.revoke(sender, conversationID, last.id);
    },
  );
}
