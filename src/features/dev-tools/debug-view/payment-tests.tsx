/*
 * A debug card that shows which payment SDKs and app ids are present and starts a test payment
 * through each channel. The capability text is computed during render, and each button runs an
 * async handler that ends in an alert, with failures caught in the handler itself.
 */
import { toast } from '@/core/toast';
import { DemoButtons } from '@/features/dev-tools/demo-buttons';
import { DemoCard } from '@/features/dev-tools/demo-card';
import { DemoText } from '@/features/dev-tools/demo-text';
import { showAlert } from '@/platform/alert';
import {
  ALIPAY_APP_ID,
  failIfRefused,
  getPayCapability,
  initWechatPaySdk,
  type PayChannel,
  pay,
} from '@/services/pay';
import { getFailureText, toJson } from './alert-texts';
import { PAY_CHANNELS } from './pay-channels';

export function PaymentTests() {
  return (
    <DemoCard title="支付测试">
      <DemoText text={getCapabilityText()} />
      <DemoButtons buttons={[{ title: '初始化微信 SDK', onPress: setUpWechat }]} />
      {Object.values(PAY_CHANNELS).map(({ channel, name, color }) => (
        <DemoButtons
          buttons={[
            { title: `唤起${name}支付（0.01 元）`, onPress: () => payOneFen(channel, name), color },
          ]}
          key={channel}
        />
      ))}
    </DemoCard>
  );
}

/**
 * The card holds no state of its own, so these lines are read again only when a parent renders it
 * again.
 */
function getCapabilityText(): string {
  const { wechatSdk, alipaySdk, wechatAppId } = getPayCapability();
  const mark = (available: boolean) => (available ? '✓' : '✗');
  return [
    `SDK：微信 ${mark(wechatSdk)} / 支付宝 ${mark(alipaySdk)}`,
    `微信 AppID：${wechatAppId ? '已配置' : '未配置'}`,
    `支付宝 AppID：${ALIPAY_APP_ID || '未配置（将从 orderString 解析）'}`,
  ].join('\n');
}

async function setUpWechat() {
  try {
    await initWechatPaySdk();
    showAlert('微信 SDK', '初始化成功');
  } catch (error) {
    showAlert('微信 SDK 初始化失败', getFailureText(error));
  }
}

/** Pays 0.01 元 for an order that exists for this test only. */
async function payOneFen(channel: PayChannel, name: string) {
  // The millisecond clock gives each press an order id of its own, such as debug-1700000000000.
  const orderId = `debug-${Date.now()}`;
  toast.info('发起支付', `订单 ${orderId}，渠道 ${name}`);
  try {
    // The amount is a string counted in fen: '1' is the 0.01 元 on the button. Only a result that
    // failIfRefused lets through reaches the success alert; a rejection goes to the catch.
    const result = await failIfRefused(
      pay({ orderId, channel, bizType: 'other', amount: '1', subject: 'Debug 支付测试' }),
    );
    showAlert(`${name}支付已唤起`, toJson(result));
  } catch (error) {
    showAlert(`${name}支付失败`, getFailureText(error));
  }
}
