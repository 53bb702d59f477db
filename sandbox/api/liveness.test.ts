/** @jest-environment-options {"customExportConditions": ["node"]} */
import { request } from '@/core/http';
import { livenessAuthCall, livenessRecheck } from '@/services/api/liveness';
import type { Sandbox } from '../server';
import { connectApp, logIn } from '../test/app-clients';
import { startServices } from '../test/start-services';

let sandbox: Sandbox;

// A fresh sandbox, because the test rewrites its user.
beforeEach(async () => {
  sandbox = await startServices();
  connectApp(sandbox);
});

afterEach(() => sandbox.close());

test('a liveness page leads back to the app with a token that verifies the person once', async () => {
  const { user } = sandbox.world.ready;
  // Clears the identity first, so that the values found at the end can come from this check alone.
  Object.assign(user, { realPerson: 0, cardName: '', cardNo: '' });
  const params = {
    callbackUrl: 'derezir://deeplink?page=/profile/real-name-auth',
    cardName: '许<禾>',
    cardNo: '34082619780412331x',
  };
  // A foreign site, a script and a text that isn't a URL at all.
  for (const callbackUrl of ['https://example.com/', 'javascript:alert(1)', 'derezir']) {
    await expect(livenessAuthCall({ ...params, callbackUrl })).rejects.toThrow('回调地址');
  }

  const tokens = async () => {
    const html = String(await request(await livenessAuthCall(params)));
    // The name is sent with angle brackets and must not reach the page as markup.
    expect(html).not.toContain('<禾>');
    // The page carries two links back, first the one for a pass, then the one for a failure.
    return [...html.matchAll(/real-name-auth&#38;authToken=([\w-]+)"/g)].map(([, token]) => token);
  };
  const [, failed] = await tokens();
  // A failed check is answered with a status, not refused, and leaves the user unverified.
  expect(await livenessRecheck({ authToken: failed })).toMatchObject({ status: 2 });
  expect(user.realPerson).toBe(0);

  const [passed] = await tokens();
  logIn(sandbox, sandbox.world.ready.pilot, 'pilot');
  // Another person's try is refused without using up the token: its owner redeems it next.
  await expect(livenessRecheck({ authToken: passed })).rejects.toThrow('认证凭证已失效');
  logIn(sandbox, user);
  // The number was sent with a small x and is kept with a capital one.
  const verified = { cardName: '许<禾>', cardNo: '34082619780412331X' };
  expect(await livenessRecheck({ authToken: passed })).toEqual({
    status: 1,
    cardName: verified.cardName,
    cardId: verified.cardNo,
  });
  expect(user).toMatchObject({ realPerson: 1, ...verified });
  await expect(livenessRecheck({ authToken: passed })).rejects.toThrow('认证凭证已失效');
});
