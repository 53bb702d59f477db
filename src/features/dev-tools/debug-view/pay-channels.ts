/** `value` is the pay centre's name of the channel, `channel` the one that `pay` takes. */
export const PAY_CHANNELS = {
  wx: { value: 'wx', label: 'wx (微信)', channel: 'wechat', name: '微信', color: '#07C160' },
  ali: { value: 'ali', label: 'ali (支付宝)', channel: 'alipay', name: '支付宝', color: '#1677FF' },
} as const;

export type PayChannelId = keyof typeof PAY_CHANNELS;
