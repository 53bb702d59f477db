/*
 * Drives the real detail page through its buttons, with the API calls and the signature pad
 * mocked. Each mocked change notes that orders changed, which makes the page load the order again,
 * so a test sets what the next load returns before it presses. Several tests hold a request open
 * to see what the page allows meanwhile. Fake timers are on throughout, and `settle` lets pending
 * work finish between steps.
 */
import { cleanup, fireEvent, screen } from '@testing-library/react';
import type { ComponentProps, RefObject } from 'react';
import { noteChange } from '@/core/changes';
import { ApiError } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import type { SignatureModal } from '@/features/order-fulfilment/signature/signature-modal';
import { trackEventData } from '@/services/analytics';
import type { DroneOrderDetail } from '@/services/api/drone-order';
import {
  deletePilotStage,
  endPilotWork,
  fetchPilotOrderDetail,
  signPilotContract,
  startPilotWork,
  submitPilotStage,
  updatePilotStage,
} from '@/services/api/pilot-order';
import { holdNextCall } from '@/test/hold-next-call';
import { openPageWithAlerts } from '@/test/open-routes';
import { settle, tap, type } from '@/test/press';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { PilotOrderDetailPage } from './pilot-order-detail-page';

/**
 * The props of the latest render, through which tests sign without drawing. Jest lifts the mock
 * factories above the declarations and admits outer variables in them only if their names start
 * with `mock`.
 */
let mockContract: ComponentProps<typeof SignatureModal>;
const mockOpenContract = jest.fn();
const mockCloseContract = jest.fn();

jest.mock('@/services/api/pilot-order');
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  trackEventData: jest.fn(),
}));
jest.mock('@/features/order-fulfilment/signature/signature-modal', () => ({
  // A plain function and not a `jest.fn`, so the reset before each test leaves it working.
  SignatureModal(props: typeof mockContract) {
    mockContract = props;
    // Does what the real modal's handle would do, so that opening and closing the contract can be
    // counted.
    (props.ref as RefObject<SmartModalHandle>).current = {
      open: mockOpenContract,
      close: mockCloseContract,
    };
    return null;
  },
}));

const changes = [
  deletePilotStage,
  endPilotWork,
  signPilotContract,
  startPilotWork,
  submitPilotStage,
  updatePilotStage,
];

/**
 * The toast for a press that comes while something for the same key still runs.
 */
const WAIT = '正在处理，请稍候';

const toasts: string[] = [];
const events = () => jest.mocked(trackEventData).mock.calls.map(([, fields]) => fields);
const isShown = (text: string) => screen.queryByText(text) !== null;
const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label).value;

beforeEach(() => {
  // This also drops the implementations, so those of the changes have to be set again right after
  // it.
  jest.resetAllMocks();
  for (const call of changes) {
    jest.mocked(call).mockImplementation(async () => noteChange('orders'));
  }
  jest.useFakeTimers();
  toasts.length = 0;
  registerToastHandler(({ title }) => toasts.push(title));
});

afterEach(() => jest.useRealTimers());

async function openOrder(order: DroneOrderDetail) {
  // The ID comes first in the spread, so an order that brings its own would win.
  jest.mocked(fetchPilotOrderDetail).mockResolvedValue({ orderId: '7', ...order });
  await openPageWithAlerts('/order?orderId=7', PilotOrderDetailPage);
}

const pushed = { stageId: '70', status: 'pilot_submitted', amount: 84_000 };
const rejected = { stageId: '71', status: 'user_rejected', amount: 850, workLog: '20吨' };
/**
 * Same bill as `pushed`, except that its deletion time marks it as given up.
 */
const abandoned = { ...pushed, deletedAt: '2027-01-01 10:00:00' };

// Each row gives a name, the call that must happen once, the order to begin with, and the presses
// that lead to the call. `type` and `sign` are actions of the test; the other steps are button
// names.
test.each<[string, unknown, DroneOrderDetail, string[]]>([
  [
    'start',
    startPilotWork,
    { status: 'accepted', pilotSignature: 'a.png' },
    ['开始作业', '开始作业'],
  ],
  ['end', endPilotWork, { status: 'progress', stage: [pushed] }, ['结束作业', '不推送']],
  ['abandon', deletePilotStage, { status: 'progress', stage: [pushed] }, ['废弃', '确认废弃']],
  ['store', submitPilotStage, { status: 'progress' }, ['提交账单', 'type', '确定']],
  ['resubmit', updatePilotStage, { status: 'work_completed', stage: [rejected] }, ['重提', '确定']],
  ['sign', signPilotContract, { status: 'accepted' }, ['sign']],
])('hasty presses %s once', async (_name, call, order, steps) => {
  await openOrder(order);
  const endCall = holdNextCall(call as jest.Mock);
  // Held after the page has opened, so this is the load that follows the change and not the first
  // one.
  const endLoad = holdNextCall(jest.mocked(fetchPilotOrderDetail));
  const act = {
    type: () => type('金额', '8.5'),
    sign: () => mockContract.onUploaded?.('uploads/1.png'),
  };
  // The whole path is walked twice with each step pressed twice, which covers both double taps and
  // a second start while the first request is open.
  for (const step of [...steps, ...steps]) {
    // The last one lies on top.
    const button = screen.queryAllByRole('button', { name: step }).at(-1);
    // A button that is gone by the second round is skipped without failing.
    const press = act[step as keyof typeof act] ?? (() => button && fireEvent.click(button));
    press();
    press();
    await settle();
  }
  // Tells of the change while the call is still open, so the reload can begin before the call has
  // ended.
  noteChange('orders');
  endCall(undefined);
  await settle();
  endLoad(order);
  await settle();
  expect(call).toHaveBeenCalledTimes(1);
  // Extra presses may bring up the waiting toast, but the outcome is told once.
  expect(toasts.filter((text) => text !== WAIT)).toHaveLength(1);
});

test.each([[[abandoned]], [[pushed]]])('the work ends after its last bill (%j)', async (stage) => {
  await openOrder({ status: 'progress', stage });
  const openLastBill = async () => {
    await tap('结束作业');
    // Whether this question comes up depends on the bills that the order holds; either way the
    // bill dialog follows.
    if (isShown('推送账单')) await tap('推送账单');
  };
  await openLastBill();
  await tap('取消');
  await tap('提交账单');
  // The cancelled bill was one that ends the work. A new one starts from the empty form, so that
  // mark is gone too, and storing this bill must not end the work.
  expect(field('金额')).toBe('');
  type('金额', '100');
  await tap('确定');
  expect(submitPilotStage).toHaveBeenLastCalledWith({ orderId: '7', amount: 10_000 });
  expect(endPilotWork).not.toHaveBeenCalled();

  await openLastBill();
  type('金额', '8.5');
  type('工作日志', ' 20吨 ');
  jest.mocked(submitPilotStage).mockRejectedValueOnce(new ApiError(500, '网络异常'));
  await tap('确定');
  // A bill that fails to be stored stays in the dialog with its text, and the work isn't ended.
  expect(field('金额')).toBe('8.5');
  const endEnding = holdNextCall(jest.mocked(endPilotWork));
  await tap('确定');
  // The order shows again, but is about to end.
  await tap('提交账单');
  expect(screen.queryByLabelText('金额')).toBeNull();
  endEnding();
  await settle();

  // One call for the 100 yuan, one for the 8.5 yuan that failed, and one for its second try. Only
  // the two that were stored are tracked below.
  expect(submitPilotStage).toHaveBeenCalledTimes(3);
  expect(submitPilotStage).toHaveBeenLastCalledWith({ orderId: '7', amount: 850, workLog: '20吨' });
  expect(jest.mocked(endPilotWork).mock.calls).toEqual([[{ orderId: '7' }]]);
  expect(toasts).toEqual(['账单已提交', '网络异常', '账单已提交', WAIT, '结束作业成功']);
  expect(events()).toEqual([{ order_id: '7' }, { order_id: '7' }]);
});

test('a bill that is on its way is typed no second time, not even after leaving the order', async () => {
  await openOrder({ status: 'progress' });
  const endCall = holdNextCall(jest.mocked(submitPilotStage));
  await tap('提交账单');
  type('金额', '8.5');
  await tap('确定');
  // None of the ways to close the dialog may work while the bill is being sent, or its text would
  // be lost on a failure.
  for (const name of ['取消', '关闭', '关闭账单弹窗']) await tap(name);
  fireEvent.keyUp(document, { key: 'Escape' });
  await settle();
  expect(field('金额')).toBe('8.5');
  expect(screen.getByRole('button', { name: '确定' }).getAttribute('aria-busy')).toBe('true');
  // The page is gone but the request isn't: the guard is keyed by the order ID and has to outlive
  // the component.
  cleanup();
  await openOrder({ status: 'progress' });
  await tap('提交账单');
  expect(screen.queryByLabelText('金额')).toBeNull();
  // Once the answer is there the key is free, and the form opens empty.
  endCall();
  await settle();
  await tap('提交账单');
  expect(field('金额')).toBe('');
  expect(toasts).toEqual([WAIT, '账单已提交']);
});

test('a rejected bill is typed again from what it was', async () => {
  await openOrder({ status: 'work_completed', stage: [rejected] });
  await tap('重提');
  expect([field('金额'), field('工作日志')]).toEqual(['8.5', '20吨']);
  type('工作日志', ' ');
  await tap('确定');
  // 8.5 yuan go out as 850 fen. The blank work log is left out instead of being sent as a space.
  expect(jest.mocked(updatePilotStage).mock.calls).toEqual([[{ stageId: '71', amount: 850 }]]);
  expect(toasts).toEqual(['账单已重新提交']);
  // Only a new bill is tracked, not one that is pushed again.
  expect(events()).toEqual([]);
});

test('the work starts only on a signed contract', async () => {
  await openOrder({ status: 'accepted', hirerSignature: 'user.png', pilotSignature: '' });
  await tap('开始作业');
  expect(isShown('请先签署合同后再开始作业')).toBe(true);
  await tap('去签署');
  expect(mockOpenContract).toHaveBeenCalledTimes(1);
  expect(mockContract).toMatchObject({
    role: 'pilot',
    hirerSignature: 'user.png',
    initialSignature: undefined,
  });

  // A failed signature leaves the contract open and loads nothing anew, since the order didn't
  // change.
  jest.mocked(signPilotContract).mockRejectedValueOnce(new TypeError('Failed to fetch'));
  mockContract.onUploaded?.('pilot.png');
  await settle();
  expect(mockCloseContract).not.toHaveBeenCalled();
  expect(fetchPilotOrderDetail).toHaveBeenCalledTimes(1);

  const order = { status: 'accepted', hirerSignature: 'user.png', pilotSignature: 'pilot.png' };
  jest.mocked(fetchPilotOrderDetail).mockResolvedValue(order);
  mockContract.onUploaded?.('pilot.png');
  await settle();
  expect(signPilotContract).toHaveBeenLastCalledWith({ orderId: '7', pilotSignature: 'pilot.png' });
  expect(mockCloseContract).toHaveBeenCalledTimes(1);
  expect(toasts).toEqual(['签署失败', '合同签署成功']);
  // The reloaded order carries the signature, so the page passes no `onSign` any more.
  expect(mockContract).toMatchObject({ readOnly: true, initialSignature: 'pilot.png' });
  await tap('开始作业');
  expect(isShown('确认已到达现场并开始作业？')).toBe(true);
  await tap('取消');
});

// The columns are the button's accessible name, the state shown in the row, and the order. Signing
// is offered only for an accepted order without the pilot's signature.
test.each<[string, string, DroneOrderDetail]>([
  ['签署合同', '去签署', { status: 'accepted' }],
  ['查看合同详情', '已签订', { status: 'accepted', pilotSignature: 'a.png' }],
  ['查看合同详情', '未签署', { status: 'progress' }],
  ['查看合同详情', '未签署', { status: 'timeout' }],
])('"%s" reads "%s" for %j', async (name, state, order) => {
  await openOrder(order);
  expect(screen.getByRole('button', { name }).textContent).toBe(`合同签订${state}`);
});

test('an order that was cancelled meanwhile keeps no button once the work is refused', async () => {
  await openOrder({ status: 'accepted', pilotSignature: 'a.png' });
  jest.mocked(fetchPilotOrderDetail).mockResolvedValue({ status: 'cancelled' });
  // A refusal can also mean that the order shown is old, so this failing call notes a change as
  // well.
  jest.mocked(startPilotWork).mockImplementationOnce(async () => {
    noteChange('orders');
    throw new ApiError(400, '订单当前的状态不能开始作业');
  });
  await tap('开始作业');
  // The first button of this name is the footer's, the second the dialog's.
  fireEvent.click(screen.getAllByRole('button', { name: '开始作业' })[1]);
  await settle();
  expect(toasts).toEqual(['订单当前的状态不能开始作业']);
  expect(isShown('开始作业')).toBe(false);
  expect(fetchPilotOrderDetail).toHaveBeenCalledTimes(2);
});

test('a last bill is known to be stored when only the end of the work fails', async () => {
  await openOrder({ status: 'progress' });
  await tap('结束作业');
  type('金额', '8.5');
  jest.mocked(endPilotWork).mockRejectedValueOnce(new ApiError(400, '订单当前的状态不能结束作业'));
  await tap('确定');
  // The second toast has to say that the bill is stored, and the dialog has to be closed;
  // otherwise the pilot would send the same bill again.
  expect(toasts).toEqual(['账单已提交', '账单已提交，但结束作业失败']);
  expect(screen.queryByLabelText('金额')).toBeNull();
});
