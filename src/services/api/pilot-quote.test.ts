/*
 * Compares the exact JSON text that the calls for price templates send, and what they read from a
 * listing. Only the sending step of pilotHttp is replaced, so the real building of bodies and
 * parsing of answers run. The stub records path and body in `sent` and replies with the shared
 * `answer`, which the last test overwrites for whatever runs after it.
 */
import { pilotHttp } from '@/core/http';
import {
  createPilotQuote,
  deletePilotQuote,
  fetchPilotQuoteList,
  type PilotQuoteBody,
  updatePilotQuote,
} from './pilot-quote';

/**
 * Above Number.MAX_SAFE_INTEGER: doubles of this size lie 256 apart, so a number could not hold
 * this id exactly.
 */
const LONG = '1873922456132732833';

let answer = '{"code":0,"data":null}';
const sent = jest.fn();
pilotHttp.send = async ({ url, headers, body }) => {
  sent(url.split('/api/v1/user/pilotQuote/')[1], body);
  expect(headers['Content-Type']).toBe('application/json');
  return { status: 200, isDone: true, type: 'application/json', text: answer };
};

/**
 * Quotes, a percent sign and braces in the name must arrive unchanged, while the undefined crop
 * must vanish from the body.
 */
const quote: PilotQuoteBody = {
  quoteType: 3,
  templateName: '"幕墙" 100% {id}',
  cropName: undefined,
  heightDiffMin: 0,
  heightDiffMax: 0,
  distanceMin: 0,
  distanceMax: 0,
  quoteRule: '[{"min":0,"max":100,"unit":"平米","price":12.5}]',
};
/**
 * Lacks the opening brace but has the closing one, so that an id can be put in front.
 */
const MEMBERS =
  '"quoteType":3,"templateName":"\\"幕墙\\" 100% {id}","heightDiffMin":0,"heightDiffMax":0,' +
  '"distanceMin":0,"distanceMax":0,' +
  '"quoteRule":"[{\\"min\\":0,\\"max\\":100,\\"unit\\":\\"平米\\",\\"price\\":12.5}]"}';

beforeEach(() => sent.mockClear());

test.each<[string, () => Promise<unknown>, string]>([
  ['list', () => fetchPilotQuoteList(), '{}'],
  ['list', () => fetchPilotQuoteList({ quoteType: 2 }), '{"quoteType":2}'],
  ['create', () => createPilotQuote(quote), `{${MEMBERS}`],
  ['update', () => updatePilotQuote({ ...quote, id: LONG }), `{"id":${LONG},${MEMBERS}`],
  ['delete', () => deletePilotQuote({ id: LONG }), `{"id":${LONG}}`],
  ['delete', () => deletePilotQuote({ id: ' 7 ' }), '{"id":7}'],
])('%s sends exactly this', async (path, call, body) => {
  await call();
  expect(sent.mock.calls).toEqual([[path, body]]);
});

// Pasted in unchecked, the last two would add a member or close the object early.
test.each(['', '0', '007', '1e3', '-1', 'undefined', '1,"quoteType":2', '1}'])(
  'nothing goes out for the id %j',
  async (id) => {
    await expect(updatePilotQuote({ ...quote, id })).rejects.toThrow('报价模板不存在');
    await expect(deletePilotQuote({ id })).rejects.toThrow('报价模板不存在');
    expect(sent).not.toHaveBeenCalled();
  },
);

test('a listed template keeps its id, and has a ladder whatever was sent for it', async () => {
  // The long id comes back as text, the short one as a number.
  answer = `{"code":0,"data":{"list":[{"id":${LONG},"quoteRule":null},{"id":7}]}}`;
  expect(await fetchPilotQuoteList()).toEqual({
    list: [
      { id: LONG, quoteRule: [] },
      { id: 7, quoteRule: [] },
    ],
  });
});
