import type { ApiRouter } from '../http/api-router';
import { findByPhone } from '../http/fields';
import { makeImCredentials } from '../vendors/im-credentials';
import type { World } from '../world/world';

export function registerIm(router: ApiRouter, world: World) {
  router.post('/api/v1/user/im/getUserSig', ({ account }) => makeImCredentials(account));

  // For whoever tries the app: a chat message arrives, from customer service unless `from` names a phone.
  // curl 127.0.0.1:8101/try/im/message -d '{"to":"13800000001","text":"你好"}'
  router.openPost('/try/im/message', ({ body }) => {
    const from = body.from === undefined ? 'service' : String(findByPhone(world, body.from).id);
    const to = String(findByPhone(world, body.to).id);
    world.conversations.send(from, to, String(body.text ?? '您好，有什么可以帮您？'));
  });
}
