import type { ApiRouter } from '../http/api-router';
import { findByPhone } from '../http/fields';
import type { TryCalls } from '../http/try-calls';
import { makeImCredentials } from '../vendors/im-credentials';
import type { World } from '../world/world';

export function registerIm(router: ApiRouter, world: World, tryCalls: TryCalls) {
  router.post('/api/v1/user/im/getUserSig', ({ account }) => makeImCredentials(account));

  tryCalls.add(
    'im/message',
    'A chat message arrives, from customer service unless "from" names a phone: the badge of 消息 moves',
    { to: '13800000001', text: '你好' },
    ({ body }) => {
      const from = body.from === undefined ? 'service' : String(findByPhone(world, body.from).id);
      const to = String(findByPhone(world, body.to).id);
      world.chats.send(from, `C2C${to}`, { text: String(body.text ?? '您好，有什么可以帮您？') });
    },
  );
}
