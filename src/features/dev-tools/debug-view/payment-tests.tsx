import { DemoButtons } from '@/features/dev-tools/demo-buttons';
import { DemoCard } from '@/features/dev-tools/demo-card';
import { DemoText } from '@/features/dev-tools/demo-text';
import { PAY_CHANNELS } from './pay-channels';
import { getCapabilityText, payOneFen, setUpWechat } from './quick-payments';

export function PaymentTests() {
  return (
    <DemoCard title="支付测试">
      <DemoText text={getCapabilityText()} />
      <DemoButtons buttons={[{ title: '初始化微信 SDK', onPress: setUpWechat }]} />
      {Object.values(PAY_CHANNELS).map(({ id, name, color }) => (
        <DemoButtons
          buttons={[{ title: `唤起${name}支付（0.01 元）`, onPress: () => payOneFen(id), color }]}
          key={id}
        />
      ))}
    </DemoCard>
  );
}
