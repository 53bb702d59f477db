/*
 * Keeps the pilots' quote templates in one array that belongs to the world. Listing filters it by
 * owner, while update and delete first look up the caller's own entry by position. Create and
 * update build the template's fields in the same way.
 */
import { type ApiRouter, type Fields, Refusal } from '../http/api-router';
import { readLimitedText, readText } from '../http/fields';
import type { QuoteStep } from '../world/pilot-profiles';
import { type PilotQuote, quotesOf } from '../world/quotes';
import type { World } from '../world/world';

export function registerPilotQuote(router: ApiRouter, { quotes, nextId }: World) {
  router.post('/api/v1/user/pilotQuote/list', ({ account, body }) => ({
    list: quotesOf(quotes, account, body.quoteType as number | undefined),
  }));

  router.post('/api/v1/user/pilotQuote/create', ({ account, body }) => {
    quotes.push({ id: nextId('quotes'), owner: account, ...readQuote(body) });
  });

  router.post('/api/v1/user/pilotQuote/update', ({ account, body }) => {
    // Each template field is written anew and none is merged, so the app has to send the whole
    // quote even for a small change. The id and owner stay, because readQuote never returns them.
    Object.assign(quotes[findOwn(account, body.id)], readQuote(body));
  });

  router.post('/api/v1/user/pilotQuote/delete', ({ account, body }) => {
    // The array is shortened in place, since the world holds the same one.
    quotes.splice(findOwn(account, body.id), 1);
  });

  function findOwn(account: PilotQuote['owner'], id: unknown): number {
    const index = quotes.findIndex(
      (quote) => quote.owner === account && String(quote.id) === String(id),
    );
    // Throwing here matters to the callers: with -1, the splice in the delete route would remove
    // the last quote in the array, whoever owns it. Ids are compared as text, so 7 and "7" match.
    if (index < 0) throw new Refusal('报价模板不存在');
    return index;
  }
}

/** The app checks what it sends. */
const readQuote = (body: Fields): Omit<PilotQuote, 'id' | 'owner'> => ({
  quoteType: Number(body.quoteType) as PilotQuote['quoteType'],
  templateName: readLimitedText(body.templateName, '模板名称', 50),
  cropName: readText(body.cropName),
  heightDiffMin: Number(body.heightDiffMin),
  heightDiffMax: Number(body.heightDiffMax),
  distanceMin: Number(body.distanceMin),
  distanceMax: Number(body.distanceMax),
  // Its JSON text.
  quoteRule: JSON.parse(readText(body.quoteRule) || '[]') as QuoteStep[],
  remark: readText(body.remark),
});
