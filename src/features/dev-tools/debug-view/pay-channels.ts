/** `id` is the pay centre's name of the channel, `channel` the one of the payment kits. */
export const PAY_CHANNELS = {
  wx: { id: 'wx', channel: 'wechat', name: '微信', color: '#07C160' },
  ali: { id: 'ali', channel: 'alipay', name: '支付宝', color: '#1677FF' },
} as const;

export type PayChannelId = keyof typeof PAY_CHANNELS;
