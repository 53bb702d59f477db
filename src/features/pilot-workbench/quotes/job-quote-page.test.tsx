/*
 * Drives the list, add and edit pages together through their routes, while the quote calls, the
 * tracking and the system's back press are replaced. Tests press and type by visible text, then
 * check the calls sent, the last toast and which page is in front. An answer is queued or held
 * before the action that asks for it. The toasts and back handlers are shared by the tests and
 * start afresh before each one.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { ApiError } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import { AlertHost } from '@/platform/alert';
import { takeBackPress } from '@/platform/back-press';
import { trackEventData } from '@/services/analytics';
import {
  createPilotQuote,
  deletePilotQuote,
  fetchPilotQuoteList,
  type PilotQuote,
  updatePilotQuote,
} from '@/services/api/pilot-quote';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press, pressText, type } from '@/test/press';
import { JobQuoteAddPage } from './job-quote-add-page';
import { JobQuoteEditPage } from './job-quote-edit-page';
import { JobQuotePage } from './job-quote-page';

jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics/analytics-event'),
  trackEventData: jest.fn(),
}));
// The actual module stays in place around the four mocked calls, so helpers such as
// toQuoteLadderRow still run.
jest.mock('@/services/api/pilot-quote', () => ({
  ...jest.requireActual('@/services/api/pilot-quote'),
  fetchPilotQuoteList: jest.fn(),
  createPilotQuote: jest.fn(),
  updatePilotQuote: jest.fn(),
  deletePilotQuote: jest.fn(),
}));
jest.mock('@/platform/back-press', () => ({
  takeBackPress: jest.fn(),
  goBackInBrowser: () => false,
}));

/**
 * Beyond Number.MAX_SAFE_INTEGER: a step that turned it into a number would change its digits, and
 * the check of the saved id would fail.
 */
const LONG = '1873922456132732833';
/**
 * The %, &, # and + have a meaning in an address, so this template shows that its texts survive
 * the way to the edit page.
 */
const ORCHARD: PilotQuote = {
  id: LONG,
  quoteType: 2,
  templateName: '果园 100% & #1',
  heightDiffMin: 0,
  heightDiffMax: 20,
  distanceMin: 0,
  distanceMax: 1.5,
  remark: '+运费?',
  quoteRule: [
    { min: 0, max: 2, unit: '吨', price: 12.5 },
    { min: 2, max: 10, unit: '吨', price: 9 },
  ],
};
/**
 * Has a number as id, no ranges and no steps: its card reads 暂无条件, and its deletion must send the
 * id as the text '7'.
 */
const ROOF: PilotQuote = { id: 7, quoteType: 2, templateName: '屋顶', quoteRule: [] };

const fetchList = jest.mocked(fetchPilotQuoteList);
const listOf = (...list: PilotQuote[]) => ({ list });
const toasts = jest.fn();
/**
 * Leaves the message out when there is none, so that a plain success compares as ['保存成功'].
 */
const lastToast = () => {
  const { title, message } = toasts.mock.lastCall?.[0] ?? {};
  return message ? [title, message] : [title];
};
/**
 * Lets 20 ms of real time pass inside act, so that a navigation and the updates it starts are done
 * before the next check.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));
/**
 * Uses queryAllByText because several cards can show the same text, for which queryByText would
 * throw.
 */
const isShown = (text: string) => screen.queryAllByText(text).length > 0;
/** The list stays below the form. */
const isFormOpen = () => isShown('备注');

/**
 * The handlers that now listen for the system's back, newest last.
 */
let takers: (() => void)[];
/**
 * Calls only the newest handler, and does nothing when none listens.
 */
const pressBack = () => act(async () => takers.at(-1)?.());

async function open(location: string) {
  openRoutes(location, {
    './_layout.tsx': () => (
      <>
        <Stack />
        <AlertHost />
      </>
    ),
    './index.tsx': () => null,
    './profile/job-quote.tsx': JobQuotePage,
    './profile/job-quote-add.tsx': JobQuoteAddPage,
    './profile/job-quote-edit.tsx': JobQuoteEditPage,
  });
  await settle();
}

beforeEach(() => {
  jest.clearAllMocks();
  registerToastHandler(toasts);
  // clearAllMocks forgets calls but keeps queued answers, so the list is reset as well; otherwise
  // an unused answer would leak into the next test.
  fetchList.mockReset().mockResolvedValue(listOf(ORCHARD, ROOF));
  takers = [];
  jest.mocked(takeBackPress).mockImplementation((onPress) => {
    takers.push(onPress);
    // Ending a subscription takes its handler out, so an empty takers shows that no page still
    // listens.
    return () => {
      takers = takers.filter((taker) => taker !== onPress);
    };
  });
});

test('a template is changed once, under its own id, and the list stays until it is renewed', async () => {
  await open('/profile/job-quote');
  expect(isShown('高低落差0-20米，运距0-1.5公里')).toBe(true);
  expect(isShown('0-2 吨')).toBe(true);
  expect(isShown('12.50 元/吨')).toBe(true);
  expect(isShown('暂无条件')).toBe(true);

  await pressText('编辑');
  expect(screen.getByLabelText<HTMLInputElement>('模板名称').value).toBe('果园 100% & #1');
  expect(isShown('公里')).toBe(true);
  type('第2条阶梯单价', '8.80');
  // Blanks alone count as no remark: the call expected below has none.
  type('备注', ' ');

  const saved = holdNextCall<void>(jest.mocked(updatePilotQuote));
  await act(async () => {
    const button = screen.getByText('保存');
    // Both clicks fall into one act, before a redraw can disable the button, so the disabled state
    // alone wouldn't stop the second one.
    fireEvent.click(button);
    fireEvent.click(button);
  });
  expect(isShown('保存中...')).toBe(true);
  // Holds the load that follows the save. The old list, with 屋顶 in it, must stay in view until the
  // shorter answer lands.
  const renewed = holdNextCall(fetchList);
  await act(async () => saved());
  await settle();
  // The id is still the full text, and the ladder travels as JSON text, in which the typed 8.80
  // has become 8.8.
  expect(jest.mocked(updatePilotQuote).mock.calls).toEqual([
    [
      {
        id: LONG,
        quoteType: 2,
        templateName: '果园 100% & #1',
        heightDiffMin: 0,
        heightDiffMax: 20,
        distanceMin: 0,
        distanceMax: 1.5,
        quoteRule:
          '[{"min":0,"max":2,"unit":"吨","price":12.5},{"min":2,"max":10,"unit":"吨","price":8.8}]',
      },
    ],
  ]);
  expect(lastToast()).toEqual(['保存成功']);
  expect(isFormOpen()).toBe(false);
  expect(isShown('屋顶')).toBe(true);
  await act(async () => renewed(listOf(ORCHARD)));
  expect(isShown('屋顶')).toBe(false);
});

test('a new template of the chosen kind keeps what was typed until it is saved', async () => {
  await open('/profile/job-quote');
  await press('高空清洗', 'tab');
  await pressText('新增报价模板');
  await settle();
  expect(screen.getAllByPlaceholderText('请输入单价')).toHaveLength(3);
  type('模板名称', ' A ');
  // The first and third steps stay blank and don't count: the saved ladder has this one step, and
  // the message about its missing price calls it the first.
  for (const [field, text] of Object.entries({ 起始值: '0', 结束值: '100', 单位: '平米' })) {
    type(`第2条阶梯${field}`, text);
  }
  await pressText('保存');
  expect(lastToast()).toEqual(['第1条阶梯：请输入有效的单价']);
  type('第2条阶梯单价', '12.5');

  // The words of an ApiError are shown, while those of another error are replaced by 请稍后重试. The
  // form stays open after both, so the press below can save the same input.
  for (const [error, words] of [
    [new ApiError(500, '模板已满'), '模板已满'],
    [new TypeError('x is undefined'), '请稍后重试'],
  ] as const) {
    jest.mocked(createPilotQuote).mockRejectedValueOnce(error);
    await pressText('保存');
    expect(lastToast()).toEqual(['保存失败', words]);
    expect(isFormOpen()).toBe(true);
  }
  await pressText('保存');
  await settle();
  // ' A ' is trimmed to 'A'. This kind shows no range rows, and its four bounds are sent as 0.
  expect(jest.mocked(createPilotQuote).mock.lastCall).toEqual([
    {
      quoteType: 3,
      templateName: 'A',
      heightDiffMin: 0,
      heightDiffMax: 0,
      distanceMin: 0,
      distanceMax: 0,
      quoteRule: '[{"min":0,"max":100,"unit":"平米","price":12.5}]',
    },
  ]);
  expect(isFormOpen()).toBe(false);
  const quote_type = 'high_altitude_cleaning';
  expect(jest.mocked(trackEventData).mock.calls).toEqual([
    ['my_job_quote_ad', { quote_type }],
    ['my_job_quote_save', { quote_type }],
  ]);
});

test('a template whose answer got lost is not added again', async () => {
  await open('/profile/job-quote-add?quoteType=1');
  type('模板名称', '小麦');
  for (const [field, text] of Object.entries({ 起始值: '0', 结束值: '9', 单位: '亩', 单价: '5' })) {
    type(`第1条阶梯${field}`, text);
  }
  // Code 0 stands for a call that got no answer, after which the template may have been stored all
  // the same.
  const create = jest.mocked(createPilotQuote).mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await pressText('保存');
  expect(lastToast()).toEqual(['保存失败', '网络异常']);

  const quoteRule = [{ min: 0, max: 9, unit: '亩', price: 5 }];
  // The next save finds this template in the list and takes it for its own, so create stays at one
  // call. It has to match although it has an empty cropName and lacks the bounds.
  fetchList.mockResolvedValueOnce(listOf({ id: 8, templateName: '小麦', cropName: '', quoteRule }));
  await pressText('保存');
  expect(lastToast()).toEqual(['保存成功']);
  expect(create).toHaveBeenCalledTimes(1);
});

test('an empty list waits for the first template', async () => {
  fetchList.mockResolvedValueOnce(listOf());
  await open('/profile/job-quote');
  expect(isShown('暂无报价模板')).toBe(true);
  await pressText('新增报价模板');
  await settle();
  // Going back loads the list again. While that load is held, the old 暂无报价模板 must not show, as a
  // first template may have been added.
  const loaded = holdNextCall(fetchList);
  await act(async () => router.back());
  expect(isShown('暂无报价模板')).toBe(false);
  await act(async () => loaded(listOf(ROOF)));
  expect(isShown('屋顶')).toBe(true);
});

test('every press of the system’s back asks, and a form is left only once', async () => {
  await open('/');
  await act(async () => router.push('/profile/job-quote'));
  await settle();
  await pressText('新增报价模板');
  await settle();
  // Two presses in a round must leave no second dialog behind once 继续编辑 is pressed. The second
  // round shows that staying doesn't use up the question.
  for (let round = 0; round < 2; round += 1) {
    await pressBack();
    await pressBack();
    await pressText('继续编辑');
    expect(screen.queryByRole('dialog')).toBeNull();
    expect(isFormOpen()).toBe(true);
  }

  type('模板名称', '果园');
  for (const label of ['高低落差起始值', '高低落差结束值', '运距起始值', '运距结束值'])
    type(label, '0');
  for (const [field, text] of Object.entries({ 起始值: '0', 结束值: '1', 单位: '吨', 单价: '1' })) {
    type(`第1条阶梯${field}`, text);
  }
  // The form is left while its save is still held. When the save ends it must not go back once
  // more, which would close the list too; canGoBack below shows that the list still lies on top of
  // the start page.
  const saved = holdNextCall<void>(jest.mocked(createPilotQuote));
  await pressText('保存');
  await pressBack();
  await pressText('离开');
  await settle();
  expect(isFormOpen()).toBe(false);
  await act(async () => saved());
  await settle();
  expect(lastToast()).toEqual(['保存成功']);
  expect(router.canGoBack()).toBe(true);
  expect(takers).toEqual([]);
});

// No address here has an id that counts, 1e3 included, so saving must create. 0x1 isn't a decimal
// either, so that page falls back to lifting and shows 运距, with its unreadable bound as 0. A
// ladder that is missing, empty or broken gives three blank steps, while one with a single step
// keeps one row.
test.each([
  ['', { rows: 3, type: '运距起始值', value: '0' }],
  ['?id=1e3&quoteType=0x1&quoteRule=[]&distanceMin=x', { rows: 3, type: '运距起始值', value: '0' }],
  ['?quoteType=3&cropName=玻璃&quoteRule={', { rows: 3, type: '适用清洗材质', value: '玻璃' }],
  [
    '?quoteType=1&cropName=水稻&quoteRule=[{"min":1}]',
    { rows: 1, type: '适用作物', value: '水稻' },
  ],
])('an edit page opened with %j saves a new template', async (query, expected) => {
  await open(`/profile/job-quote-edit${query}`);
  expect(screen.getAllByPlaceholderText('请输入单价')).toHaveLength(expected.rows);
  expect(screen.getByLabelText<HTMLInputElement>(expected.type).value).toBe(expected.value);
  type('模板名称', '果园');
  for (const [field, text] of Object.entries({ 起始值: '0', 结束值: '1', 单位: '吨', 单价: '1' })) {
    type(`第1条阶梯${field}`, text);
  }
  await pressText('保存');
  expect(createPilotQuote).toHaveBeenCalledTimes(1);
  expect(updatePilotQuote).not.toHaveBeenCalled();
});

test('a ladder has at most ten steps', async () => {
  await open('/profile/job-quote-add');
  // The form starts with three steps. The presses for rows 4 to 10 add one each, and the one for
  // row 11 is refused with a toast.
  for (let row = 4; row <= 11; row += 1) await pressText('添加更多阶梯价格');
  expect(screen.getAllByPlaceholderText('请输入单价')).toHaveLength(10);
  expect(lastToast()).toEqual(['最多添加10条阶梯']);
});

test('a failed load never reads as empty, and a late answer of another kind is dropped', async () => {
  fetchList.mockRejectedValueOnce(new ApiError(500, '服务繁忙'));
  await open('/profile/job-quote');
  expect(lastToast()).toEqual(['加载失败', '服务繁忙']);
  expect(isShown('暂无报价模板')).toBe(false);

  // The retry for lifting is held while the other tab gets its empty answer, so two loads overlap
  // and the older one ends last. Its template must not appear under the new tab.
  const lifting = holdNextCall(fetchList);
  await pressText('重试');
  fetchList.mockResolvedValueOnce(listOf());
  await press('农业植保', 'tab');
  expect(isShown('暂无报价模板')).toBe(true);
  await act(async () => lifting(listOf(ORCHARD)));
  expect(isShown('暂无报价模板')).toBe(true);
  // A press on the chosen tab loads nothing: the kinds asked for stay 2, 2 and 1.
  await press('农业植保', 'tab');
  expect(fetchList.mock.calls).toEqual([2, 2, 1].map((quoteType) => [{ quoteType }]));
});

test('a template whose deletion got no answer is deleted', async () => {
  jest.mocked(deletePilotQuote).mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await open('/profile/job-quote');
  await pressText('删除', 1);
  // The list read after the lost answer no longer has 屋顶, which is taken as proof that the
  // deletion worked.
  fetchList.mockResolvedValue(listOf(ORCHARD));
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: '删除' })));
  expect(lastToast()[0]).toBe('删除成功');
  expect(isShown('屋顶')).toBe(false);
});

test('one template is deleted at a time, and a failure keeps it', async () => {
  const remove = jest.mocked(deletePilotQuote);
  await open('/profile/job-quote');
  await pressText('删除', 1);
  await pressText('取消');
  expect(remove).not.toHaveBeenCalled();

  const deleteSecond = async () => {
    await pressText('删除', 1);
    await act(async () => void fireEvent.click(screen.getByRole('button', { name: '删除' })));
  };
  remove.mockRejectedValueOnce(new ApiError(500, '报价模板不存在'));
  await deleteSecond();
  expect(lastToast()).toEqual(['删除失败', '报价模板不存在']);
  // One load on opening and one after the refused deletion, so a failure renews the list as well.
  expect(fetchList).toHaveBeenCalledTimes(2);

  const deleted = holdNextCall<void>(remove);
  await deleteSecond();
  // While a deletion is under way, 删除 on another card opens no dialog.
  await pressText('删除', 0);
  expect(screen.queryByRole('dialog')).toBeNull();
  // Loads the template once more before it is gone.
  await press('农业植保', 'tab');
  await press('吊运', 'tab');
  // The load after the deletion fails, yet 屋顶 must go. So the page has to drop the template itself
  // and can't rely on a new list; the success toast comes first, then the failed load.
  fetchList.mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await act(async () => deleted());
  expect(remove.mock.calls).toEqual([[{ id: '7' }], [{ id: '7' }]]);
  expect(isShown('屋顶')).toBe(false);
  expect(toasts.mock.calls.slice(-2).map(([{ title }]) => title)).toEqual(['删除成功', '加载失败']);
  expect(screen.getAllByText('编辑')).toHaveLength(1);
});
