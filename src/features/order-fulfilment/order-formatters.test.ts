/*
 * Pins down the exact texts for times, appointments, quantities, addresses, work logs and bills.
 * Most cases are tables of an input beside its text, with odd inputs such as impossible days,
 * empty texts and incomplete entries among them. Work logs and bills come from the stage summary,
 * the rest from the formatters.
 */
import {
  extractImageUrls,
  formatAppointment,
  formatCustomSpecs,
  formatDateTime,
  formatFullAddress,
  formatMealStayTags,
  formatShortDate,
} from './order-formatters';
import { formatWorkLog, summarizeStage } from './stage-summary';

// A text that names no real day comes back untouched, as 31 February does, and only a missing one
// becomes a dash.
test.each([
  ['2024-05-01 08:03:09', '2024-05-01  08:03:09', '2024.05.01'],
  ['2024-5-1', '2024-05-01  00:00:00', '2024.05.01'],
  ['2024-02-31 08:00:00', '2024-02-31 08:00:00', '2024-02-31 08:00:00'],
  ['待定', '待定', '待定'],
  ['', '', ''],
  [undefined, '-', '-'],
])('the time %s', (text, long, short) => {
  expect([formatDateTime(text), formatShortDate(text)]).toEqual([long, short]);
});

// Only a time of exactly midnight is cut from an interval, so the end at 08:00:00 keeps its time.
// An end without a start counts for nothing.
test.each([
  [{ appointmentType: 'fixed', fixedTime: '2024-05-01 09:30:00' }, '2024-05-01'],
  [
    {
      appointmentType: 'interval',
      startTime: '2024-05-01 00:00:00',
      endTime: '2024-05-03 08:00:00',
    },
    '2024-05-01 - 2024-05-03 08:00:00',
  ],
  [{ appointmentType: 'fixed', fixedTime: '', startTime: '2024-05-01 00:00:00' }, '2024-05-01'],
  [{ endTime: '2024-05-01 00:00:00' }, '-'],
])('the appointment %o', (order, shown) => {
  expect(formatAppointment(order)).toBe(`预约时间：${shown}`);
});

// The entry without a value drops out, and what follows the first quantity is joined into one
// line.
test.each([
  [
    [
      { desc: '作业面积', value: 50, unit: '亩' },
      { desc: '备注', unit: '' },
      { desc: '天数', value: 2, unit: '天' },
      { desc: '飞机', value: 3, unit: '架' },
    ],
    { primary: '50亩', meta: '2天丨3架' },
  ],
  [' 50亩、2天|含药 ', { primary: '50亩', meta: '2天丨含药' }],
  ['、|', { primary: '', meta: '' }],
  [7, { primary: '', meta: '' }],
])('the quantities %o', (specs, shown) => {
  expect(formatCustomSpecs(specs)).toEqual(shown);
});

test('an address and the conditions are one text each, and only a list holds pictures', () => {
  expect(formatFullAddress({ provinceName: '安徽省', districtName: '', address: '三岗村' })).toBe(
    '安徽省三岗村',
  );
  expect(formatMealStayTags(1, 0)).toBe('有餐食   无住宿');
  expect(extractImageUrls('["a.png"]')).toEqual([]);
  expect(extractImageUrls([{ uri: 'https://a.test/a.png' }, {}, 'https://a.test/b.png'])).toEqual([
    'https://a.test/a.png',
    'https://a.test/b.png',
  ]);
});

// Only the first entry of a list is shown, and there a workload of 30 goes before a value of 8.
test.each([
  ['  ', '-'],
  [[], '-'],
  [[''], ''],
  [[{ value: 0, unit: '亩' }], '0亩'],
  [[{ value: 8, workload: 30, desc: '打药' }, '第二天'], '30'],
  [[{ desc: '打药' }], '打药'],
])('the work log %o', (workLog, shown) => {
  expect(formatWorkLog(workLog)).toBe(shown);
});

test('a bill offers its next step until the pilot gives it up', () => {
  const stage = { stageId: '1', status: 'pilot_submitted', amount: 8800, workLog: '30亩' };
  const row = { workload: '30亩', amount: '88元', isAction: true, actionLabel: '确认账单' };
  // A blank `deletedAt` doesn't count as given up. The amount of 8800 reads 88元, so it is in
  // hundredths of a yuan.
  expect(summarizeStage({ ...stage, deletedAt: ' ' })).toMatchObject(row);
  expect(summarizeStage({ ...stage, deletedAt: '2024-05-01 08:00:00' })).toMatchObject({
    actionLabel: '已废弃',
    isAction: false,
    isAbandoned: true,
  });
  expect(summarizeStage({ ...stage, status: 'on_hold' })).toMatchObject({
    actionLabel: 'on_hold',
    isAction: false,
  });
});
