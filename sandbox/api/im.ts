import { type ApiRouter, Refusal } from '../http/api-router';
import { findByPhone } from '../http/fields';
import type { TryCalls } from '../http/try-calls';
import { makeImCredentials } from '../vendors/im-credentials';
import type { World } from '../world/world';

export function registerIm(router: ApiRouter, world: World, tryCalls: TryCalls) {
  router.post('/api/v1/user/im/getUserSig', ({ account }) => makeImCredentials(account));

  const idOf = (phone: unknown) => String(findByPhone(world, phone).id);
  const tryMessage = (sentence: string, example: { to: string; from?: string; text: string }) =>
    tryCalls.add('im/message', sentence, example, ({ body: { from, to, text } }) => {
      const words = { text: String(text ?? '您好，有什么可以帮您？') };
      const found = world.chats.findGroup(({ name }) => name === to);
      if (!found) {
        world.chats.send(from === undefined ? 'service' : idOf(from), `C2C${idOf(to)}`, words);
        return;
      }
      const sender = from === undefined ? found.memberIds[0] : idOf(from);
      if (!found.memberIds.includes(sender)) throw new Refusal('发送人不在这个群里');
      world.chats.send(sender, `GROUP${found.group.id}`, words);
    });

  tryMessage(
    'A chat message arrives, from customer service unless "from" names a phone: the badge of 消息 moves',
    { to: '13800000001', text: '你好' },
  );
  tryMessage(
    'The same in a group, from its owner unless "from" names a member; "@" and a name or 所有人 mentions somebody',
    { to: '岗集小麦飞防', from: '13800000002', text: '@禾丰农场老许 东边打完了' },
  );
}
