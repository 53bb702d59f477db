import type { IncomingMessage, ServerResponse } from 'node:http';
import type { World } from '../world/world';
import { send } from './answer';
import { type ApiCall, ApiRouter, type Fields } from './api-router';

export const TRY_PATH = '/try';

/** What whoever tries the app can make happen. A plain GET lists it all. */
export class TryCalls {
  private readonly router: ApiRouter;
  private readonly calls: { path: string; sentence: string; example: Fields }[] = [];

  constructor(world: World) {
    this.router = new ApiRouter(world, 2);
  }

  /** The example is a body that works as it stands. */
  add(path: string, sentence: string, example: Fields, handle: (call: ApiCall) => unknown) {
    this.calls.push({ path: `${TRY_PATH}/${path}`, sentence, example });
    this.router.openPost(`${TRY_PATH}/${path}`, handle);
  }

  answer(request: IncomingMessage, response: ServerResponse) {
    if (request.method === 'POST') return this.router.answer(request, response);
    const list = this.calls.map(
      ({ path, sentence, example }) =>
        `# ${sentence}\ncurl ${request.headers.host}${path} -d '${JSON.stringify(example)}'\n`,
    );
    send(response, 200, 'text', list.join('\n'));
  }
}
