/*
 * Tests the bill dialog from outside, through its labels, button names and callbacks. One test
 * types a bill and closes the dialog in each way, a table checks how a bill reads for the user,
 * and another checks that a running answer blocks everything. The last test covers the date text.
 * Each dialog test starts with place, which renders with defaults and returns the mocks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { press, type } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { formatBillDialogDate } from './format-bill-dialog-date';
import { OrderBillDialog } from './order-bill-dialog';

// The hook becomes an empty function, so the dialog is closed here only by what a test presses.
jest.mock('@/hooks/use-close-with-page', () => ({ useCloseWithPage() {} }));

type Props = ComponentProps<typeof OrderBillDialog>;

function place(given: Partial<Props>) {
  const props = {
    visible: true,
    dateText: '2025.3.7',
    amountYuan: '',
    workload: '',
    onAmountChange: jest.fn(),
    onWorkloadChange: jest.fn(),
    onPrimary: jest.fn(),
    onClose: jest.fn(),
    ...given,
  };
  const { rerender } = render(<OrderBillDialog {...props} />, { wrapper: SafeArea });
  // The new props are laid over those first given, so a second change does not keep what the first
  // one set.
  const change = (next: Partial<Props>) => rerender(<OrderBillDialog {...props} {...next} />);
  return { ...props, change };
}

/**
 * Escape, on release of the key, takes the part of the back button.
 */
const pressBack = () => fireEvent.keyUp(document, { key: 'Escape' });
const getField = (label: string) => screen.getByLabelText<HTMLInputElement>(label);

test('a pilot types a bill, and every edit and press goes to the caller', async () => {
  jest.useFakeTimers();
  const dialog = place({ amountYuan: ' 120 ', workload: ' 20吨' });
  // Exactly the delay after which the amount field takes focus. Shorter, the check of the active
  // element would fail.
  act(() => jest.advanceTimersByTime(120));
  jest.useRealTimers();
  expect(document.activeElement).toBe(getField('金额'));
  expect(getField('金额').value).toBe('120');
  expect(getField('工作日志').value).toBe(' 20吨');

  type('金额', '12.5');
  type('工作日志', '30吨 ');
  expect(dialog.onAmountChange).toHaveBeenCalledWith('12.5');
  expect(dialog.onWorkloadChange).toHaveBeenCalledWith('30吨 ');

  await press('确定');
  expect(dialog.onPrimary).toHaveBeenCalledTimes(1);
  for (const name of ['取消', '关闭', '关闭账单弹窗']) await press(name);
  pressBack();
  // Three buttons and Escape make four calls. Each can close again because the mock leaves the
  // dialog visible.
  expect(dialog.onClose).toHaveBeenCalledTimes(4);

  dialog.change({ visible: false });
  expect(screen.queryByText('提交账单')).toBeNull();
});

test.each([
  ['', ' ', '-', '-'],
  ['元', '', '-', '-'],
  ['120', '20吨 ', '120 元', '20吨'],
  [' 120元 ', '20吨', '120 元', '20吨'],
])('a bill of "%s" and "%s" reads %s and %s', (amountYuan, workload, amount, log) => {
  place({ mode: 'confirm', amountYuan, workload });
  // Reads the element right after the label, so it relies on BillPart placing the content directly
  // behind it.
  const read = (label: string) => screen.getByText(label).nextSibling?.textContent;
  expect([read('金额'), read('工作日志')]).toEqual([amount, log]);
});

test.each([
  ['input', '确定', '取消'],
  ['confirm', '账单有误，驳回', '确认账单'],
] as const)('while an answer (%s) is sent nothing can be pressed or closed', async (...given) => {
  const [mode, pressed, other] = given;
  const answer = jest.fn();
  const dialog = place({ mode, onPrimary: answer, onSecondary: answer });
  await press(pressed);
  // The press alone locks nothing, as the mock does not touch the props. The lock begins when the
  // caller sets submitting.
  dialog.change({ submitting: true });
  expect(screen.getAllByRole('progressbar')).toHaveLength(1);
  // The title of the pressed button gives way to the progress bar; the other button shows none,
  // hence exactly one above.
  expect(screen.queryByText(pressed)).toBeNull();
  for (const name of [pressed, other, '关闭', '关闭账单弹窗']) await press(name);
  pressBack();
  // The one call is the press made before submitting. Both answers share this mock, so a press
  // that got through on either button would raise the count.
  expect(answer).toHaveBeenCalledTimes(1);
  expect(dialog.onClose).not.toHaveBeenCalled();
});

test('writes a day without leading zeros', () => {
  // Months count from zero in the constructor, so 2 is March and 11 is December.
  expect(formatBillDialogDate(new Date(2025, 2, 7))).toBe('2025.3.7');
  expect(formatBillDialogDate(new Date(2025, 11, 25))).toBe('2025.12.25');
});
