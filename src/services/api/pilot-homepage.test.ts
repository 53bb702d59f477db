/*
 * Checks how homepages are read, checked and saved, and how reviews are paged, with request
 * mocked. The tests set the server's answer through answerWith and look at what was sent through
 * lastBody. An answer set once serves every later call until another replaces it, so one answer
 * can outlast the test that set it.
 */
import { request } from '@/core/http';
import {
  fetchPilotEvaluationList,
  fetchPilotHomepage,
  fetchPilotPublicHomepage,
  getQuoteRuleText,
  getServiceTypeText,
  updatePilotHomepage,
  validateHomepageUpdateParams,
} from './pilot-homepage';

jest.mock('@/core/http', () => ({ request: jest.fn() }));

const answerWith = (answer: unknown) => jest.mocked(request).mockResolvedValue(answer);
/**
 * The data of the newest call alone, so it has to be read before another request is made.
 */
const lastBody = () => jest.mocked(request).mock.lastCall?.[1]?.data;

// A list and its JSON text read the same. Anything else gives an empty list, even valid JSON that
// is not a list, such as 'null' or an object with the key 0.
test.each([
  ['["a","b"]', ['a', 'b']],
  [
    ['a', 'b'],
    ['a', 'b'],
  ],
  ['[]', []],
  ['', []],
  [null, []],
  [undefined, []],
  ['农业植保', []],
  ['{"0":"a"}', []],
  ['null', []],
  [{ 0: 'a' }, []],
])('a list that arrives as %j is read as %j', async (value, list) => {
  const sent = { droneUrl: value, licenseUrl: value, serviceType: value };
  const read = { droneUrl: list, licenseUrl: list, serviceType: list };

  // The own homepage holds one quote as an object, the public one a list of quotes, hence the
  // brackets in the second answer.
  answerWith({ ...sent, quoteAgri: { quoteRule: value } });
  expect(await fetchPilotHomepage()).toMatchObject({ ...read, quoteAgri: { quoteRule: list } });

  answerWith({ ...sent, quoteAgri: [{ quoteRule: value }] });
  const shown = await fetchPilotPublicHomepage({ userId: '7' });
  expect(shown).toMatchObject({ ...read, quoteAgri: [{ quoteRule: list }] });
});

test('the own homepage has one short quote for each kind of work, the public one all of them', async () => {
  const quote = { id: 5, enabled: 1, templateName: '水稻', quoteRule: '[{"min":0}]' };
  const rest = { userId: '7', avgRating: 4.8, location: { lon: 117, lat: 31 } };

  // A quote without `enabled` gets false, and one that is absent altogether is filled in the same
  // way; an `enabled` of 1 stays 1.
  answerWith({ ...rest, quoteAgri: quote, quoteTransport: { quoteRule: null } });
  expect(await fetchPilotHomepage()).toMatchObject({
    ...rest,
    quoteAgri: { enabled: 1, quoteRule: [{ min: 0 }] },
    quoteTransport: { enabled: false, quoteRule: [] },
    quoteHighAlt: { enabled: false, quoteRule: [] },
  });

  // A single quote where the public homepage has a list is not wrapped into one: it reads as an
  // empty list.
  answerWith({ ...rest, quoteAgri: [quote, { id: 6 }], quoteTransport: quote });
  expect(await fetchPilotPublicHomepage({ userId: '7' })).toEqual({
    ...rest,
    droneUrl: [],
    licenseUrl: [],
    serviceType: [],
    quoteAgri: [
      { ...quote, quoteRule: [{ min: 0 }] },
      { id: 6, quoteRule: [] },
    ],
    quoteTransport: [],
    quoteHighAlt: [],
  });
});

/**
 * Valid as it stands, with exactly as many photos as are allowed.
 */
const update = { introduce: '飞防六年', droneUrl: ['a', 'b', 'c'], serviceType: ['农业植保'] };

// Rows with several faults expect the message of the first check that fails. The last row is 502
// characters long as typed but 500 once trimmed, so it passes.
test.each([
  [{ introduce: ' \n', droneUrl: [], serviceType: [] }, '请输入飞手简介'],
  [{ introduce: '字'.repeat(501), droneUrl: [] }, '飞手简介不能超过500字'],
  [{ droneUrl: [], serviceType: [] }, '请上传无人机照片'],
  [{ droneUrl: ['a', 'b', 'c', 'd'], serviceType: [] }, '无人机照片最多上传3张'],
  [{ serviceType: [] }, '请选择服务类型'],
  [{ introduce: ` ${'字'.repeat(500)} ` }, undefined],
])('before it is saved, a homepage with %j is checked: %s', (fields, message) => {
  expect(validateHomepageUpdateParams({ ...update, ...fields })).toBe(message);
});

test('a homepage is saved with its lists as texts; certificates only when they are given', async () => {
  await updatePilotHomepage({ ...update, introduce: ' 飞防六年 ' });
  const body = { introduce: '飞防六年', droneUrl: '["a","b","c"]', serviceType: '["农业植保"]' };
  // toEqual treats an undefined member as absent, so this holds although the body is built with an
  // undefined licenseUrl.
  expect(lastBody()).toEqual(body);
  await updatePilotHomepage({ ...update, licenseUrl: [] });
  expect(lastBody()).toEqual({ ...body, licenseUrl: '[]' });
});

// Zero counts as not given and takes the default; a page size of 100 is cut to 50.
test.each([
  [{}, 1, 10],
  [{ pageNum: 0, pageSize: 0 }, 1, 10],
  [{ pageNum: 3, pageSize: 100 }, 3, 50],
])('reviews asked for with %j come from page %d in pages of %d', (query, pageNum, pageSize) => {
  // Needs no await: the function calls request before it first pauses, so the body is there at
  // once.
  fetchPilotEvaluationList({ pilotId: '7', ...query });
  expect(lastBody()).toEqual({ pilotId: '7', pageNum, pageSize });
});

test('service types and quote rules have a text, also when there are none', () => {
  expect(getServiceTypeText(['农业植保', '吊运作业'])).toBe('农业植保、吊运作业');
  expect(getServiceTypeText([])).toBe('未选择服务类型');
  expect(getQuoteRuleText(['每亩 12 元', '满百亩 9 元'])).toBe('每亩 12 元\n满百亩 9 元');
  expect(getQuoteRuleText()).toBe('未设置报价规则');
});
