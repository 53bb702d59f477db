/*
 * Checks how a filled form becomes the parameters of the create call: the bid in yuan turned into
 * fen, the values that are always sent, and those left out when empty. A string instead of an
 * object is a refusal.
 */
import { buildOrderParams } from './build-order-params';
import type { CreateOrderFormState } from './order-form-state';

/**
 * A form that passes as it is, with a fixed time and the price left to the pilot; the tests
 * override parts of it.
 */
const FORM: CreateOrderFormState = {
  flyerId: '',
  flyerName: '不指定',
  flyerAvatar: '',
  serviceDisplay: '农业植保 · 果园喷洒',
  serviceItemId: '3',
  selectedSpecs: [],
  addressId: '12',
  addressDisplay: '安徽省 合肥市 庐江县 白湖镇',
  timeText: '2027-03-01',
  timeResult: {
    display: '2027-03-01',
    date: '2027-03-01',
    timeRange: '',
    appointmentType: 'fixed',
    fixedTime: '2027-03-01 23:00:00',
  },
  pricingMode: 'flyer',
  userPrice: '',
  userSignature: 'uploads/1.png',
};
const NO_BID = '请输入有效的出价金额';

const build = (part: Partial<CreateOrderFormState> = {}, kaId = '') =>
  buildOrderParams({ ...FORM, ...part }, 'default', kaId);

// Sums are rounded to whole fen: 0.005 yuan is 0.5 fen and becomes 1, while 0.001 is 0.1 fen,
// becomes 0 and is refused. 1.005 times 100 falls just below 100.5 in floating point, hence 100.
// The huge sum must come out in digits, without an exponent. An empty bid is no error and sends no
// amount.
test.each([
  ['8.5', '850'],
  ['1.005', '100'],
  ['0.005', '1'],
  [' 5 ', '500'],
  ['300元', '30000'],
  ['.5 元', '50'],
  ['99999999999999999999999', expect.stringMatching(/^\d{25}$/)],
  ['', undefined],
  ['0', NO_BID],
  ['0.001', NO_BID],
  ['-3', NO_BID],
  ['元', NO_BID],
  ['1,200', NO_BID],
  ['1，200.50', NO_BID],
  ['12 000', NO_BID],
  ['2.5万', NO_BID],
  ['100-200', NO_BID],
  ['100元/亩', NO_BID],
  ['3.2.1', NO_BID],
  ['1e3', NO_BID],
])('a bid of "%s" yuan', (userPrice, expected) => {
  const result = build({ pricingMode: 'user', userPrice });
  expect(typeof result === 'string' ? result : result.amount).toEqual(expected);
  // With the price left to the pilot, the same text is ignored, even one that would be refused as
  // a bid. An amount of undefined passes here, as anything() doesn't match it.
  expect(build({ userPrice })).not.toHaveProperty('amount', expect.anything());
});

test('sends what is always sent, even when it is empty, and nothing else without a value', () => {
  // The trip through JSON drops the undefined keys, as sending does, so toEqual sees exactly what
  // would go out.
  expect(JSON.parse(JSON.stringify(build()))).toEqual({
    addressId: '12',
    serviceItemId: '3',
    channel: 'default',
    userSignature: 'uploads/1.png',
    appointmentType: 'fixed',
    fixedTime: '2027-03-01 23:00:00',
    startTime: '',
    endTime: '',
    customSpecsSnap: [],
  });
});

test('sends everything that was chosen', () => {
  const specs = [{ desc: '亩数', value: 30, unit: '亩' }];
  const filled = build(
    {
      flyerId: '7',
      selectedSpecs: specs,
      timeResult: {
        display: '2027-03-01 至 2027-03-04',
        date: '2027-03-01',
        timeRange: '2027-03-01~2027-03-04',
        appointmentType: 'interval',
        startTime: '2027-03-01',
        endTime: '2027-03-04',
      },
      operationData: {
        groundCrew: true,
        meal: false,
        accommodation: false,
        accommodationImages: ['uploads/bed.png'],
        sceneImages: ['uploads/field.png', 'uploads/road.png'],
        description: '有高压线',
      },
    },
    '88',
  );
  // Answers become 1 or 0, and a no is sent as 0 instead of being left out. An interval leaves
  // fixedTime empty, the reverse of the form above.
  expect(filled).toMatchObject({
    kaId: '88',
    appointmentType: 'interval',
    fixedTime: '',
    startTime: '2027-03-01',
    endTime: '2027-03-04',
    pilotId: '7',
    customSpecsSnap: specs,
    accompanying: 1,
    meal: 0,
    stay: 0,
    remark: '有高压线',
    workSceneImages: ['uploads/field.png', 'uploads/road.png'],
    staySceneImages: ['uploads/bed.png'],
  });
});
