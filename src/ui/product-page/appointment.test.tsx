/*
 * Runs the modal, its form and `bookVisit` together, with only the service call mocked, and checks
 * what is sent, what the toasts say and whether the form is still there. Each test starts with an
 * empty form already open. The map of requests under way in `bookVisit` outlives a test, so a held
 * call has to be finished before its test ends.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { ApiError } from '@/core/http';
import { NoAnswerError } from '@/core/http/api-error';
import { registerToastHandler } from '@/core/toast';
import { submitMallAppointment } from '@/services/api/appointment';
import { holdNextCall } from '@/test/hold-next-call';
import { press, type } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { AppointmentModal } from './appointment-modal';
import { bookVisit } from './book-visit';

jest.mock('@/services/api/appointment', () => ({ submitMallAppointment: jest.fn() }));

const VISIT = { appointmentType: 2, merchantId: '3', productId: '7' } as const;
const send = jest.mocked(submitMallAppointment);
const toasts: (string | undefined)[][] = [];
const ref = createRef<SmartModalHandle>();

const open = () => act(async () => ref.current?.open());
/**
 * Gives undefined when the form is closed, but '' when it is open and empty; the tests rely on
 * that difference.
 */
const field = (name: string) => screen.queryByLabelText<HTMLInputElement>(name)?.value;

const pressEnter = () =>
  act(async () => void fireEvent.keyDown(screen.getByLabelText('手机号码'), { key: 'Enter' }));

function fillIn(name: string, phone: string) {
  type('联系人姓名', name);
  type('手机号码', phone);
}

async function openForm() {
  render(
    <AppointmentModal
      onSubmit={(entries) => bookVisit(VISIT, entries)}
      ref={ref}
      storeName="皖中飞防装备行"
    />,
    { wrapper: SafeArea },
  );
  await open();
}

beforeEach(async () => {
  // The reset also drops the answers an earlier test has set, so success has to be set again.
  send.mockReset().mockResolvedValue({ appointmentId: '1' });
  // Emptied in place, because the toast handler and the tests share this one array.
  toasts.length = 0;
  registerToastHandler(({ title, message }) => toasts.push([title, message]));
  await openForm();
});

test('what was sent is told to the shop, and closes the form', async () => {
  fillIn(' 王芳 ', '+86 138-0013-8000');
  await press('女', 'radio');
  await pressEnter();
  const contact = { contactName: '王芳', contactGender: 2, contactPhone: '13800138000' };
  // The female choice becomes 2, the name loses its blanks, and the number its prefix and hyphens.
  expect(send.mock.calls).toEqual([[{ ...VISIT, ...contact }]]);
  expect(toasts).toEqual([['预约成功', '门店将尽快与您联系']]);
  expect(field('联系人姓名')).toBeUndefined();
});

test('an appointment on its way outlives its form, allows no other, and closes no later form', async () => {
  const finish = holdNextCall(send);
  fillIn('王芳', '13800138000');
  await press('提交预约');
  await press('关闭预约弹窗');
  await open();
  expect([field('联系人姓名'), field('手机号码')]).toEqual(['', '']);

  fillIn('周强', '13700137000');
  await press('提交预约');
  // The button and the Enter key both lead to `submit`, and neither may start a second request
  // while the first one runs.
  await pressEnter();
  expect(send).toHaveBeenCalledTimes(1);

  await act(async () => finish({ appointmentId: '1' }));
  expect(toasts).toEqual([['预约成功', '门店将尽快与您联系']]);
  // The answer belongs to form 1, but form 2 is the newest by now, so it stays open with its
  // entries.
  expect(field('联系人姓名')).toBe('周强');
  await press('提交预约');
  expect(send).toHaveBeenCalledTimes(2);
  expect(field('联系人姓名')).toBeUndefined();
});

// The first two errors show their own message. The last two leave open whether the shop got the
// request, so the person is told to watch for a message or a call.
test.each([
  [new ApiError(500, '门店休息'), ['预约失败', '门店休息']],
  [new Error('预约门店信息无效'), ['预约失败', '预约门店信息无效']],
  [new NoAnswerError('请求超时'), ['请求超时', '预约可能已经提交，请先留意门店的消息或来电']],
  [new SyntaxError('JSON'), ['预约失败', '预约可能已经提交，请先留意门店的消息或来电']],
])('after %s the form stays as it is', async (error, told) => {
  send.mockRejectedValueOnce(error);
  fillIn('王芳', '13800138000');
  await press('提交预约');
  expect(toasts).toEqual([told]);
  expect([field('联系人姓名'), field('手机号码')]).toEqual(['王芳', '13800138000']);
  // A failed form isn't noted as sent, and its request has left the map, so the same entries go
  // out again.
  await press('提交预约');
  expect(send).toHaveBeenCalledTimes(2);
});

test('whoever leaves the page, comes back and sends the same again waits for the first one', async () => {
  const finish = holdNextCall(send);
  fillIn('王芳', '13800138000');
  await press('提交预约');
  // Unmounting loses the modal's own record of what is running. Only the map in `bookVisit`, keyed
  // by visit and entries, can still join the second press to the first request.
  cleanup();
  await openForm();
  fillIn('王芳', '13800138000');
  await press('提交预约');
  expect(send).toHaveBeenCalledTimes(1);
  await act(async () => finish({ appointmentId: '1' }));
  expect(toasts).toEqual([['预约成功', '门店将尽快与您联系']]);
  expect(field('联系人姓名')).toBeUndefined();
});

test('faults show once a field is left or sent, and go as soon as they are mended', async () => {
  const faults = () => screen.getAllByRole('alert').map(({ textContent }) => textContent?.trim());
  fillIn(' ', '1280');
  // Each field keeps its alert row even without a fault, hence two blank texts and not an empty
  // list.
  expect(faults()).toEqual(['', '']);
  fireEvent.blur(screen.getByLabelText('手机号码'));
  expect(faults()).toEqual(['', '请输入正确的手机号码']);
  type('手机号码', '');
  await press('提交预约');
  expect(faults()).toEqual(['请输入联系人姓名', '请输入手机号码']);
  // Twelve digits are typed, and the last one is dropped.
  fillIn('王芳', '138001380009');
  expect(faults()).toEqual(['', '']);
  expect(field('手机号码')).toBe('13800138000');
  expect(send).not.toHaveBeenCalled();
});
