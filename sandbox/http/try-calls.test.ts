/** @jest-environment node */
import { startServices } from '../test/start-services';

test('the examples of all calls to try work as they are listed', async () => {
  const { urls, close } = await startServices();
  const list = await (await fetch(`${urls.api}/try`)).text();
  const refusals: string[] = [];
  // Takes the address and the JSON body out of each listed curl line.
  for (const [, address, body] of list.matchAll(/^curl (\S+) -d '(.*)'$/gm)) {
    const answer = await fetch(`http://${address}`, { method: 'POST', body });
    const { code, message } = await answer.json();
    // Refusals arrive with HTTP 200, so the envelope's code decides. Collecting them shows every
    // failing example at once.
    if (code !== 0) refusals.push(message);
  }
  await close();
  expect(list).toContain('/try/im/message');
  expect(refusals).toEqual([]);
});
