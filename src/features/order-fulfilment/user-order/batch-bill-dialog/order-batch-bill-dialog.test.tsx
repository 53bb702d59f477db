/*
 * Tests the batch dialog as a user meets it, by roles, labels and texts. Each test calls open,
 * which renders the dialog with mock callbacks, then presses things and redraws through change to
 * play the part of the page. Ticks are read from aria-checked, so the tests do not depend on how a
 * mark is drawn.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import type { OrderStage } from '@/services/api/drone-order';
import { press } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { OrderBatchBillDialog } from './order-batch-bill-dialog';

// Does nothing here, as the test has no page for the dialog to close with.
jest.mock('@/hooks/use-close-with-page', () => ({ useCloseWithPage() {} }));

type Props = ComponentProps<typeof OrderBatchBillDialog>;

/**
 * Shared by all bills, so those without an id differ only by their place: 2027.03.01-1 and
 * 2027.03.01-2.
 */
const DAY = '2027-03-01 09:00:00';
/** Two of them without an id, and of the same day; the last without an amount. */
const makeStages = (): OrderStage[] => [
  { stageId: '1', amount: 150000, workLog: '20吨', createdAt: DAY },
  { stageId: '', amount: 2550, createdAt: DAY },
  { stageId: '', createdAt: DAY },
];

function open(given: Partial<Props> = {}) {
  const props = { onClose: jest.fn(), onConfirm: jest.fn(), onReject: jest.fn() };
  const draw = (next: Partial<Props>) => (
    // A new list at each drawing, as a page may give it.
    <OrderBatchBillDialog stages={makeStages()} visible {...props} {...next} />
  );
  const { rerender } = render(draw(given), { wrapper: SafeArea });
  // Redraws with the same mocks but without the props given before, so change() alone ends an
  // earlier submitting or visible: false.
  return { ...props, change: (next: Partial<Props> = {}) => rerender(draw(next)) };
}

/**
 * The first entry is the select-all row, the others are the bills in order.
 */
const getTicks = () =>
  screen.getAllByRole('checkbox').map((row) => row.getAttribute('aria-checked') === 'true');
const isDisabled = (name: string) =>
  screen.getByRole('button', { name }).getAttribute('aria-disabled') === 'true';
const pressRow = (sequence: number) => press(new RegExp(`^阶段账单 ${sequence}`), 'checkbox');

test('opens with every bill ticked, and hands over the ticked ones in their order', async () => {
  const dialog = open();
  expect(getTicks()).toEqual([true, true, true, true]);
  expect(screen.getByText('共 3 笔，已选 3 笔')).toBeTruthy();
  // 150000 and 2550 make 152550, shown as 1525.50; the bill without an amount adds nothing.
  expect(screen.getByText('¥1525.50')).toBeTruthy();
  expect(screen.getByLabelText('阶段账单 1，2027.03.01，1500元')).toBeTruthy();

  await press('取消全选账单', 'checkbox');
  expect(screen.getByText('¥0.00')).toBeTruthy();
  expect([isDisabled('确认所选'), isDisabled('驳回所选')]).toEqual([true, true]);

  // Ticked in reverse, to show that the stages are still handed over in list order.
  await pressRow(3);
  await pressRow(1);
  await press('确认所选');
  const [first, second, third] = makeStages();
  expect(dialog.onConfirm).toHaveBeenCalledWith([first, third]);
  await press('全选账单', 'checkbox');
  await press('驳回所选');
  expect(dialog.onReject).toHaveBeenCalledWith([first, second, third]);
});

test('what was unticked stays so whatever bills come, until the next opening', async () => {
  const dialog = open();
  await pressRow(2);
  dialog.change();
  expect(getTicks()).toEqual([false, true, false, true]);
  // The third bill is gone, yet the second stays unticked.
  dialog.change({ stages: makeStages().slice(0, 2) });
  expect(getTicks()).toEqual([false, true, false]);

  // Hiding unmounts the card, and the unticked ids go with it.
  dialog.change({ visible: false });
  expect(screen.queryByText('批量确认账单')).toBeNull();
  dialog.change();
  expect(getTicks()).toEqual([true, true, true, true]);
});

test('nothing can be pressed while a review runs, and a failed one leaves the ticks', async () => {
  const dialog = open();
  await pressRow(2);
  await press('驳回所选');
  dialog.change({ submitting: true });
  // The busy button shows no title, while the other one keeps its own.
  expect(screen.getByRole('button', { name: '驳回所选' }).textContent).toBe('');
  expect(screen.getByRole('button', { name: '确认所选' }).textContent).toBe('确认所选');

  await pressRow(1);
  await press('全选账单', 'checkbox');
  for (const name of ['关闭', '关闭批量确认账单弹窗', '确认所选', '驳回所选']) await press(name);
  const pressBack = () => fireEvent.keyUp(document, { key: 'Escape' });
  pressBack();
  expect(dialog.onClose).not.toHaveBeenCalled();
  expect(dialog.onConfirm).not.toHaveBeenCalled();
  // The one call is the press made before submitting began.
  expect(dialog.onReject).toHaveBeenCalledTimes(1);

  // A failed review looks like this to the dialog: submitting ends while it is still visible.
  dialog.change();
  expect(getTicks()).toEqual([false, true, false, true]);
  expect(screen.getByText('驳回所选')).toBeTruthy();
  for (const name of ['关闭', '关闭批量确认账单弹窗']) await press(name);
  pressBack();
  // Two close buttons and Escape; the mock does not hide the dialog, so all three can be tried.
  expect(dialog.onClose).toHaveBeenCalledTimes(3);
});

test('without bills there is nothing to press but the ways out', () => {
  open({ stages: [] });
  expect(screen.getByText('暂无待确认账单')).toBeTruthy();
  expect(screen.getByRole('checkbox').getAttribute('aria-disabled')).toBe('true');
  expect([isDisabled('确认所选'), isDisabled('关闭')]).toEqual([true, false]);
});
