import type { AppointmentResult } from './appointment-result';
import { toDay } from './calendar-days';

/** One day, which then is both ends, or a range of days. An end is empty until it is chosen. */
export interface DayChoice {
  mode: 'point' | 'range';
  start: string;
  end: string;
}

/** The first day that an appointment can be made for. Late in the evening that is tomorrow. */
export function calcMinDate(now = new Date()): string {
  const tooLate = now.getHours() + 2 > 23;
  return toDay(new Date(now.getFullYear(), now.getMonth(), now.getDate() + (tooLate ? 1 : 0)));
}

export function chooseDay({ mode, start, end }: DayChoice, day: string): DayChoice {
  if (mode === 'point') return { mode, start: day, end: day };
  if (!start || end) return { mode, start: day, end: '' };
  if (day < start) return { mode, start: day, end: start };
  return { mode, start, end: day };
}

export function getHint({ mode, start, end }: DayChoice): string {
  if (end) return '';
  if (mode === 'point') return '请选择日期';
  return start ? '请选择结束日期' : '请选择开始日期';
}

export function toAppointmentResult({ mode, start, end }: DayChoice): AppointmentResult {
  if (mode === 'point') {
    return {
      display: start,
      date: start,
      timeRange: '',
      appointmentType: 'fixed',
      fixedTime: `${start} 23:00:00`,
    };
  }
  return {
    display: `${start} 至 ${end}`,
    date: start,
    timeRange: `${start}~${end}`,
    appointmentType: 'interval',
    startTime: start,
    endTime: end,
  };
}
