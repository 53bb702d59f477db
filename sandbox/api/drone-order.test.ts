/** @jest-environment-options {"customExportConditions": ["node"]} */
import { request } from '@/core/http';
import { commonApi } from '@/services/api/common-api';
import type { CreateOrderParams } from '@/services/api/drone-order';
import { userApi } from '@/services/api/user-api';
import { findByPhone } from '../http/fields';
import type { Sandbox } from '../server';
import { connectApp, logIn } from '../test/app-clients';
import { startServices } from '../test/start-services';

const SIGNATURE = 'uploads/signature.png';
const PHOTO = 'uploads/field.png';
/**
 * Orders are dated relative to the current year, so they lie in the future whenever the tests run.
 */
const YEAR = new Date().getFullYear();

let sandbox: Sandbox;

beforeEach(async () => {
  sandbox = await startServices();
  connectApp(sandbox);
  // An order that names a key without an object is refused, as uploads/other.png shows below, so
  // both pictures have to exist first.
  for (const key of [SIGNATURE, PHOTO]) {
    sandbox.world.objects.set(key, { type: 'image/png', bytes: Buffer.from('') });
  }
});

afterEach(() => sandbox.close());

/** An order that the backend takes, but for the changes. */
async function fillIn(changes: object = {}): Promise<CreateOrderParams> {
  // Takes the first address of whoever is logged in and the first service of the catalogue. The
  // specs have to fit that service, and the changes are spread last so that they win.
  const [address] = await commonApi.fetchAddressList();
  const { list = [] } = await userApi.fetchServiceItems();
  return {
    addressId: String(address.id),
    serviceItemId: String(list[0].list[0].id),
    channel: 'default',
    userSignature: SIGNATURE,
    appointmentType: 'interval',
    fixedTime: '',
    startTime: `${YEAR + 1}-05-01`,
    endTime: `${YEAR + 1}-05-03`,
    customSpecsSnap: [
      { desc: '作业面积', value: 86, unit: '亩' },
      { desc: '作业天数', value: 3, unit: '天' },
    ],
    ...changes,
  };
}

const place = async (changes?: object) => userApi.createOrder(await fillIn(changes));

/**
 * Plays the pilot's part. Without an orderId the server picks the order itself and tells which
 * one.
 */
const accept = (body: object) => request('/try/order/accept', { method: 'POST', data: body });

test('whatever the catalogue and the orders from before name as a picture is there', async () => {
  const { services, droneOrders } = sandbox.world;
  const keys = [
    ...services.flatMap(({ iconUrl, carouselImages }) => [iconUrl, ...carouselImages]),
    ...droneOrders.flatMap(({ terms, userSignature }) => [
      userSignature,
      ...(terms.workSceneImages ?? []),
    ]),
  ];
  // A picture that is missing makes the request throw and the test fail. The Set asks for each key
  // only once.
  for (const key of new Set(keys)) await request(`/images/${key}`);
});

test('an order keeps what was sent, whatever changes afterwards', async () => {
  // The 0 for meal has to come back as 0, not vanish as if it had not been sent; a wish that
  // really was not sent must stay absent.
  const wishes = {
    accompanying: 1,
    meal: 0,
    remark: '田埂窄 <请慢>',
    workSceneImages: [PHOTO, SIGNATURE],
  };
  // The amount goes out as text and comes back as a number.
  const { orderId } = await place({ ...wishes, amount: '850' });
  expect(orderId).toMatch(/^\d{19}$/);

  const [address] = await commonApi.fetchAddressList();
  // Changes the address and the name on the card after ordering. The local `address` still holds
  // the old values, which the order is expected to show.
  await commonApi.updateAddress({ ...address, phone: '13900000009', address: '粮站' });
  sandbox.world.ready.user.cardName = '许栋';
  const detail = await userApi.fetchUserOrderDetail({ orderId });
  expect(detail).toMatchObject({
    orderId,
    ...wishes,
    status: 'pending',
    verificationCode: expect.stringMatching(/^\d{6}$/),
    categoryName: '农业植保',
    itemName: '水稻飞防',
    customSpecsSnap: (await fillIn()).customSpecsSnap,
    amount: 850,
    phone: address.phone,
    districtName: '长丰县',
    address: address.address,
    startTime: `${YEAR + 1}-05-01 00:00:00`,
    endTime: `${YEAR + 1}-05-03 00:00:00`,
    hirerSignature: SIGNATURE,
    userName: '许国栋',
  });
  expect(detail).not.toHaveProperty('stay');
});

// Every row spoils an order that would otherwise be taken, so the message must come from that
// change. 30 February has the right pattern but is no date, a fixed time needs more than a day,
// and 0 and 8.5 are both refused as amounts.
test.each<[string, object]>([
  ['作业地址', { addressId: '1' }],
  ['服务不存在', { serviceItemId: '1' }],
  ['服务规格', { customSpecsSnap: [] }],
  ['服务规格', { customSpecsSnap: [{ desc: '清洗面积', value: 86, unit: '平米' }] }],
  ['渠道', { channel: 'friend' }],
  ['大客户', { channel: 'bigadmin', kaId: '7' }],
  ['不能早于今天', { startTime: `${YEAR - 1}-05-01` }],
  ['结束时间', { endTime: `${YEAR + 1}-04-30` }],
  ['格式', { startTime: `${YEAR + 1}-02-30` }],
  ['格式', { appointmentType: 'fixed', fixedTime: `${YEAR + 1}-05-01` }],
  ['合同签名', { userSignature: 'uploads/other.png' }],
  ['现场照片', { staySceneImages: [PHOTO, 'file:///field.png'] }],
  ['飞手不存在', { pilotId: '1' }],
  ['出价', { amount: '0' }],
  ['出价', { amount: '8.5' }],
])('an order is refused with %s for %j', async (message, changes) => {
  const { droneOrders } = sandbox.world;
  const before = droneOrders.length;
  await expect(place(changes)).rejects.toThrow(message);
  // A refusal must leave no order behind, so the number is compared as well as the message.
  expect(droneOrders).toHaveLength(before);
});

test('who is not verified by real name can order nothing yet', async () => {
  // Filled in before the login changes, so that the order is complete and only the missing
  // verification can refuse it.
  const order = await fillIn();
  logIn(sandbox, findByPhone(sandbox.world, '13800000003'));
  await expect(userApi.createOrder(order)).rejects.toThrow('实名认证');
});

test('the chosen pilot takes an order, whose contract can then be read', async () => {
  const { pilot } = sandbox.world.ready;
  const { orderId } = await place({ pilotId: String(pilot.id), remark: '<b>田埂窄' });
  // Choosing a pilot isn't enough: until the pilot accepts, there is neither a contract nor a
  // pilot to see.
  expect(await userApi.fetchUserOrderDetail({ orderId })).toMatchObject({ contractUrl: '' });
  expect(await userApi.fetchUserOrderDetail({ orderId })).not.toHaveProperty('pilot');

  await accept({ orderId });
  // Takes the contractUrl out so that it can be opened below, and leaves the other fields in
  // `order`.
  const { contractUrl = '', ...order } = await userApi.fetchUserOrderDetail({ orderId });
  expect(order).toMatchObject({
    status: 'accepted',
    verificationCode: '',
    pilot: { userId: String(pilot.id), loginPhone: pilot.phone },
    pilotName: '陈默',
  });
  const contract = await request(contractUrl);
  expect(contract).toContain('陈默');
  expect(contract).toContain(`/images/${order.pilotSignature}"`);
  // The remark contains a tag, which must not reach the page of the contract as markup.
  expect(contract).not.toContain('<b>');
  await request(`/images/${order.pilotSignature}`);
  // An address that is one character short must not open the contract.
  await expect(request(contractUrl.slice(0, -1))).rejects.toThrow();
});

test('an order moves only along its way', async () => {
  const { orderId } = await place();
  const { payments } = sandbox.world;
  expect(await accept({})).toEqual({ orderId, pilot: '云帆植保队' });
  // Accepting works only while the order waits for a pilot. Cancelling still works after that, but
  // only once.
  await expect(accept({ orderId })).rejects.toThrow('待接单');
  await userApi.cancelUserOrder({ orderId });
  await expect(userApi.cancelUserOrder({ orderId })).rejects.toThrow('不能取消');

  const ended = { status: 'work_completed', pageNum: 1, pageSize: 10 };
  // Takes a finished order that the world already has, since no call here completes one.
  const [{ orderId: done }] = (await userApi.fetchUserOrderList(ended)).list;
  await expect(userApi.cancelUserOrder({ orderId: done })).rejects.toThrow('不能取消');
  // Asks the server again each time, so a change of the bill in `payments` shows up.
  const firstBill = async () => (await userApi.fetchUserOrderDetail({ orderId: done })).stage?.[0];
  expect(await firstBill()).toMatchObject({ stageId: '99', status: 'user_confirmed' });
  // If the bill isn't found, this changes an empty object, and the expectation below fails.
  Object.assign(payments.findBill(1, '99') ?? {}, { state: 'paid' });
  expect(await firstBill()).toMatchObject({ status: 'paid' });
});

test('nobody sees or cancels the order of somebody else', async () => {
  const { orderId } = await place();
  logIn(sandbox, findByPhone(sandbox.world, '13800000006'));
  // The refusal says that the order doesn't exist, so others don't learn that there is one.
  await expect(userApi.fetchUserOrderDetail({ orderId })).rejects.toThrow('订单不存在');
  await expect(userApi.cancelUserOrder({ orderId })).rejects.toThrow('订单不存在');
});
