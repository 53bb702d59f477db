/*
 * Checks how payloads of varying shape and spelling become the parameters of a payment app, with
 * one table for WeChat and one for Alipay.
 */
import { extractAlipayOrderInfo, toAlipaySdkParams, toWechatSdkParams } from './sdk-params';

/**
 * What WeChat gets from an empty payload; a row names only the fields that differ from it.
 */
const NOTHING = {
  appId: '',
  partnerId: '',
  prepayId: '',
  package: 'Sign=WXPay',
  nonceStr: '',
  timeStamp: '',
  sign: '',
};

// In the third row the earlier spelling wins, while null counts as missing and lets `timestamp: 2`
// through as text.
test.each([
  [
    { appid: 'wx1', partner_id: 19, prepay_id: 'p', noncestr: 'n', timestamp: 1767225600 },
    { appId: 'wx1', partnerId: '19', prepayId: 'p', nonceStr: 'n', timeStamp: '1767225600' },
  ],
  [
    '{"partnerid":"19","prepayid":"p","package_value":"x","nonce_str":"n","time_stamp":"1","sign":"s"}',
    { partnerId: '19', prepayId: 'p', package: 'x', nonceStr: 'n', timeStamp: '1', sign: 's' },
  ],
  [
    { prepayId: 'first', prepayid: 'second', timeStamp: null, timestamp: 2 },
    { prepayId: 'first', timeStamp: '2' },
  ],
  ['{broken', {}],
  [null, {}],
])('the payload %j gives WeChat %j', (payload, params) => {
  expect(toWechatSdkParams(payload)).toEqual({ ...NOTHING, ...params });
});

// `{a=1` looks like JSON but can't be parsed, so it stays as it is. A blank or a number is passed
// over for the next key.
test.each([
  [' a=1 ', 'a=1'],
  ['{a=1', '{a=1'],
  [{ orderString: ' ', orderInfo: 5, order_info: ' a=1 ', body: 'b=2' }, 'a=1'],
  [' {"pay_url":"a=1"}', 'a=1'],
  [{ sign: 'x' }, ''],
  ['[]', ''],
  [undefined, ''],
])('the payload %j gives Alipay the order string %j', (payload, orderInfo) => {
  expect(extractAlipayOrderInfo(payload)).toBe(orderInfo);
  if (orderInfo) expect(toAlipaySdkParams(payload)).toEqual({ orderInfo });
  else {
    const message = '无法从 payload 中提取支付宝 orderString';
    expect(() => toAlipaySdkParams(payload)).toThrow(message);
  }
});
