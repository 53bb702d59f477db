/*
 * Drives the picker through its ref and the texts on the screen, together with its real modal,
 * sheet and calendar. The clock stands still in March 2027, so the pressed dates and the results
 * are known. Drawing and opening are separate steps, which lets a test open twice or move the
 * clock in between.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { SafeArea } from '@/test/safe-area';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { AppointmentTimePicker } from './appointment-time-picker';

jest.mock('expo-router', () => ({ usePathname: () => '/' }));

const onConfirm = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  // Months count from 0, so 2 is March.
  jest.useFakeTimers({ now: new Date(2027, 2, 3, 9, 0) });
});
afterEach(() => jest.useRealTimers());

function place(props = {}) {
  const ref = createRef<SmartModalHandle>();
  render(<AppointmentTimePicker {...props} ref={ref} />, { wrapper: SafeArea });
  return () => act(() => ref.current?.open());
}

/**
 * The month sign before the number keeps 5 from also finding 15 and 25, and more than one match
 * would make the query throw.
 */
const pressDays = (...dates: number[]) => {
  for (const date of dates) fireEvent.click(screen.getByLabelText(new RegExp(`月${date}日`)));
};
const pressTab = (name: string) => fireEvent.click(screen.getByText(name));
const confirm = () => fireEvent.click(screen.getByRole('button', { name: '确定' }));

test('gives one day, and starts afresh at the next opening', () => {
  const open = place({ onConfirm });
  open();
  // Nothing is chosen yet, so this press must have no effect.
  confirm();
  expect(onConfirm).not.toHaveBeenCalled();
  // For a single day the second press replaces the first, so the 12th is what counts.
  pressDays(10, 12);
  confirm();
  expect(onConfirm.mock.calls).toEqual([
    [
      {
        display: '2027-03-12',
        date: '2027-03-12',
        timeRange: '',
        appointmentType: 'fixed',
        fixedTime: '2027-03-12 23:00:00',
      },
    ],
  ]);
  expect(screen.queryByRole('dialog')).toBeNull();
  open();
  expect(screen.queryByText('请选择日期')).toBeTruthy();
  expect(screen.queryByText('2027-03-12')).toBeNull();
});

// Each row lists the presses and the two ends expected. In the last one 10 and 15 complete a
// range, 20 drops it and starts another, and 21 ends that.
test.each([
  ['the earlier day starts it', [10, 5], '2027-03-05', '2027-03-10'],
  ['the same day twice', [10, 10], '2027-03-10', '2027-03-10'],
  ['a third press starts a new one', [10, 15, 20, 21], '2027-03-20', '2027-03-21'],
])('a range: %s', (_name, dates, startTime, endTime) => {
  place({ onConfirm })();
  pressTab('指定时间段');
  pressDays(...dates);
  confirm();
  expect(onConfirm.mock.calls).toEqual([
    [
      {
        display: `${startTime} 至 ${endTime}`,
        date: startTime,
        timeRange: `${startTime}~${endTime}`,
        appointmentType: 'interval',
        startTime,
        endTime,
      },
    ],
  ]);
});

test('a tab clears the choice, also the current one', () => {
  place({ onConfirm })();
  pressDays(10);
  pressTab('指定时间点');
  expect(screen.queryByText('请选择日期')).toBeTruthy();
  pressTab('指定时间段');
  expect(screen.queryByText('请选择开始日期')).toBeTruthy();
  pressDays(10);
  expect(screen.queryByText('请选择结束日期')).toBeTruthy();
  confirm();
  expect(onConfirm).not.toHaveBeenCalled();
});

// Times are day, hour and minute in March. At 21:59 the hour plus 2 is 23, which is still in time;
// at 22:00 it is 24, and the next day comes first. In the last row the day kept from the 3rd has
// passed by the 9th, so today takes over.
test.each([
  ['at 21:59', [3, 21, 59], [3, 21, 59], 3],
  ['at 22:00', [3, 22, 0], [3, 22, 0], 4],
  ['at 22:00, opened after midnight', [3, 22, 0], [4, 0, 5], 4],
  ['days ago', [3, 9, 0], [9, 9, 0], 9],
] as const)('first drawn %s: the earliest day', (_name, drawn, opened, earliest) => {
  jest.setSystemTime(new Date(2027, 2, ...drawn));
  const open = place();
  jest.setSystemTime(new Date(2027, 2, ...opened));
  open();
  // The day before must not answer: the hint still asks for a date.
  pressDays(earliest - 1);
  expect(screen.queryByText('请选择日期')).toBeTruthy();
  pressDays(earliest);
  expect(screen.queryByText(`2027-03-0${earliest}`)).toBeTruthy();
  expect(screen.queryByLabelText('上个月')).toBeNull();
});
