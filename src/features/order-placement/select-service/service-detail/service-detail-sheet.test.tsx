/*
 * Exercises the detail sheet together with the quantity sheet inside it, from loading a service to
 * the selection it hands over. The helper renders the sheet once and keeps one list of events, so
 * both the content and the order of what the parent hears can be checked. Each test queues the
 * answer before rendering, because the request starts with the sheet and not with its opening.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { fetchServiceItemDetail } from '@/services/api/drone-order';
import { holdNextCall } from '@/test/hold-next-call';
import { SafeArea } from '@/test/safe-area';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { ServiceDetailSheet } from './service-detail-sheet';

jest.mock('expo-router', () => ({ usePathname: () => '/' }));
jest.mock('@/services/api/drone-order', () => ({ fetchServiceItemDetail: jest.fn() }));

const fetchDetail = jest.mocked(fetchServiceItemDetail);

/**
 * Two quantities of its own, which therefore start at 1 and replace the common ones.
 */
const RICE = {
  itemName: '水稻飞防',
  customSpecs: [
    { desc: '作业面积', unit: '亩' },
    { desc: '作业次数', unit: '次' },
  ],
};

function place() {
  const ref = createRef<SmartModalHandle>();
  // Selections and the closing land in the same array, which makes their order visible.
  const events: unknown[] = [];
  const sheet = (id: string) => (
    <SafeArea>
      <ServiceDetailSheet
        categoryName="农业植保"
        id={id}
        itemName={`服务${id}`}
        onClose={() => events.push('closed')}
        onConfirm={(selection) => events.push(selection)}
        ref={ref}
      />
    </SafeArea>
  );
  const view = render(sheet('1'));
  return {
    events,
    // Renders into the same tree, so the sheet keeps its state and refs and merely gets another
    // id.
    choose: (id: string) => view.rerender(sheet(id)),
    open: () => act(async () => ref.current?.open()),
  };
}

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * The quantities as shown, from the first row to the last.
 */
const values = () => screen.getAllByRole<HTMLInputElement>('textbox').map(({ value }) => value);

test('a service is confirmed once, with its own quantities, which start afresh each time', async () => {
  fetchDetail.mockResolvedValueOnce({ item: RICE });
  const { events, open } = place();
  await open();
  press('选择规格');
  press('增加作业面积');
  // Raising the first quantity leaves the second alone. Closing then discards the change, so the
  // next opening reads 1 and 1 again.
  expect(values()).toEqual(['2', '1']);
  press('关闭');
  press('选择规格');
  expect(values()).toEqual(['1', '1']);

  press('增加作业次数');
  const confirm = screen.getByRole('button', { name: '确认选择' });
  // Both clicks hit the same button before React renders again, so the second has to be stopped by
  // the guard and not by a button that has gone.
  act(() => {
    confirm.click();
    confirm.click();
  });
  const specs = [
    { desc: '作业面积', value: 1, unit: '亩' },
    { desc: '作业次数', value: 2, unit: '次' },
  ];
  // One selection despite two clicks, and it comes before the closing, an order the page relies on
  // to know that it was answered.
  expect(events).toEqual([
    { serviceItemId: '1', categoryName: '农业植保', itemName: '水稻飞防', specs },
    'closed',
  ]);
});

test('a service that defines no quantities gets the common ones, and its given name', async () => {
  fetchDetail.mockResolvedValueOnce({ item: { itemName: '', customSpecs: [] } });
  const { events, open } = place();
  await open();
  press('选择规格');
  // The common area starts at 100 and moves in steps of 100, so one press gives 200, while the
  // days go from 1 to 2.
  press('增加选择作业单位的数量');
  press('增加作业天数');
  press('确认选择');
  expect(events[0]).toMatchObject({
    itemName: '服务1',
    specs: [
      { desc: '选择作业单位的数量', value: 200, unit: '平米' },
      { desc: '飞机数量', value: 1, unit: '架' },
      { desc: '作业天数', value: 2, unit: '天' },
    ],
  });
});

test('the answer of an earlier opening is dropped', async () => {
  // The held calls are taken in order: this one belongs to service 1, the next to service 2.
  const finishEarlier = holdNextCall(fetchDetail);
  const finishLatest = holdNextCall(fetchDetail);
  const { choose, open } = place();
  await open();
  choose('2');
  await open();
  await act(async () => finishEarlier({ item: RICE }));
  // The answer for service 1 has arrived, yet service 2 is still awaited, so the sheet goes on
  // waiting instead of showing the wrong service.
  expect(screen.getByRole('progressbar')).toBeTruthy();
  await act(async () => finishLatest({ item: { itemName: '外墙清洗' } }));
  expect(screen.getByRole('heading', { name: '外墙清洗' })).toBeTruthy();
});

test.each([
  ['a failure', () => fetchDetail.mockRejectedValueOnce(new Error('offline'))],
  ['no service', () => fetchDetail.mockResolvedValueOnce({})],
  ['no answer', () => fetchDetail.mockResolvedValueOnce(null as never)],
])('%s says so, and can be tried again', async (_name, answer) => {
  // A rejected request, an answer without an item and a null answer must all end in the same
  // notice.
  answer();
  const { open } = place();
  await open();
  expect(screen.getByText('加载失败')).toBeTruthy();
  expect(screen.queryByRole('button', { name: '选择规格' })).toBeNull();
  fetchDetail.mockResolvedValueOnce({ item: RICE });
  await act(async () => press('重试'));
  expect(screen.getByRole('button', { name: '选择规格' })).toBeTruthy();
});
