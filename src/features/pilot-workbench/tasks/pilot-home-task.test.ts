/*
 * Checks how orders from the server become the tasks that the home cards show, both for open
 * orders and for those a pilot already has. The cases cover full, sparse and oddly written orders,
 * quantities in both their forms, and the choice of the button variant.
 */
import {
  mapPendingOrderToHomeTask,
  mapPilotOrderToHomeTask,
  type PilotHomeTask,
} from './pilot-home-task';

test('an open order tells what, where, when and of whom', () => {
  // The amount is in hundredths, so 208005 becomes ¥2080.05. Title and quantity are trimmed, while
  // the phone keeps its space.
  const order = {
    orderId: '1873922456132732833',
    itemName: ' 水稻飞防 ',
    customSpecsSnap: ' 260亩、2遍 ',
    amount: 208005,
    createdAt: '2024-05-01 09:30:15',
    provinceName: '湖南省',
    cityName: '长沙市',
    districtName: '岳麓区',
    address: '村口',
    phone: ' 13800000000',
    userId: '7',
  };
  expect(mapPendingOrderToHomeTask(order)).toEqual({
    id: '1873922456132732833',
    orderId: '1873922456132732833',
    title: '水稻飞防',
    status: 'new',
    quantity: '规格：260亩、2遍',
    price: '¥2080.05',
    dateRange: '2024-05-01 09:30',
    region: '湖南省长沙市岳麓区',
    phone: ' 13800000000',
    userId: '7',
  });
});

test('what an open order leaves out or writes oddly spoils no card', () => {
  // A date that cannot be read is shown as it came.
  expect(mapPendingOrderToHomeTask({ orderId: '1', createdAt: '昨天' })).toMatchObject({
    title: '服务项目',
    quantity: '',
    price: '-',
    dateRange: '昨天',
    region: '',
  });
  // An amount of 0 gives "¥0.00", unlike a missing one, which gives "-".
  const blank = {
    orderId: '1',
    itemName: ' ',
    customSpecsSnap: ' ',
    amount: 0,
    cityName: '长沙市',
  };
  expect(mapPendingOrderToHomeTask(blank)).toMatchObject({
    title: '服务项目',
    quantity: '',
    price: '¥0.00',
    dateRange: '',
    region: '长沙市',
  });
});

test('ordered quantities that come as a list are written out', () => {
  // Only value and unit are written out; the description is dropped.
  const customSpecsSnap = [
    { desc: '亩数', value: 50, unit: '亩' },
    { desc: '遍数', value: 2, unit: '遍' },
  ];
  const task = mapPilotOrderToHomeTask({ orderId: '1', customSpecsSnap }, 'pending');
  expect(task.quantity).toBe('规格：50亩丨2遍');
});

// "submit" counts in any letter case and anywhere in the comma-separated list, and it wins over a
// completed status. A pending task gets no variant, whatever its order says.
test.each<[PilotHomeTask['btnVariant'], 'pending' | 'working', object]>([
  ['double', 'working', { actionType: 'endWork,submit' }],
  ['double', 'working', { actionType: 'Submit', status: 'work_completed' }],
  ['waiting', 'working', { status: 'WORK_COMPLETED' }],
  [undefined, 'working', { actionType: 'endWork', status: 'progress' }],
  [undefined, 'pending', { actionType: 'submit' }],
  [undefined, 'pending', { status: 'work_completed' }],
])('offers %s in "%s" for %j', (btnVariant, status, order) => {
  expect(mapPilotOrderToHomeTask({ orderId: '1', ...order }, status).btnVariant).toBe(btnVariant);
});
