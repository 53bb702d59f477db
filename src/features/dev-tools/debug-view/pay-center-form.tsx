/*
 * Collects the fields of a pay centre order and starts its creation. The fields live in one state
 * object; every input reports its own part through `change`, and the button hands the current
 * object, together with the page's diagnosis, to `createTestOrder`. That function does the
 * checking, so the form accepts unusable input without complaint.
 */
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DemoButtons } from '@/features/dev-tools/demo-buttons';
import { DemoCard } from '@/features/dev-tools/demo-card';
import { DemoChoice } from '@/features/dev-tools/demo-choice';
import { DemoField } from '@/features/dev-tools/demo-field';
import { DemoInput } from '@/features/dev-tools/demo-input';
import { DemoText } from '@/features/dev-tools/demo-text';
import { userModel } from '@/session';
import { IconButton } from '@/ui/icon-button';
import { firstLevelTheme, radii } from '@/ui/theme';
import { createTestOrder } from './create-test-order';
import { BIZ_TYPES, PAY_TYPES, type PayCenterFields, START_FIELDS } from './pay-center-fields';
import { PAY_CHANNELS } from './pay-channels';
import type { Diagnosis } from './use-alipay-diagnosis';

export function PayCenterForm({ diagnosis }: { diagnosis: Diagnosis }) {
  // The starting values are already complete, so an order can be created without typing anything.
  const [fields, setFields] = useState(START_FIELDS);
  // Merges into the latest state and not into the fields of this render, so two changes in quick
  // succession don't undo each other.
  const change = (changed: Partial<PayCenterFields>) =>
    setFields((shown) => ({ ...shown, ...changed }));
  // Name and colour follow the chosen channel, so with `ali` the button reads 创建并唤起支付宝支付 in that
  // channel's colour.
  const { name, color } = PAY_CHANNELS[fields.channel];
  // The user id is shown for information and isn't one of the fields; `createTestOrder` reads it
  // from `userModel` again when the button is pressed.
  return (
    <DemoCard title="PayCenter 支付单对接">
      <DemoChoice
        label="业务类型 (bizType):"
        onChange={(bizType) => change({ bizType })}
        options={BIZ_TYPES}
        value={fields.bizType}
      />
      <DemoInput
        action={
          // The sign is drawn, because not every browser has a font for it.
          <IconButton
            color={firstLevelTheme.text}
            icon={RefreshCw}
            label="🔄"
            onPress={() => change({ bizId: `debug-biz-${Date.now()}` })}
            size={20}
            style={styles.newId}
          />
        }
        label="业务单 ID (bizId):"
        onChangeText={(bizId) => change({ bizId })}
        placeholder="请输入业务单 ID"
        value={fields.bizId}
      />
      <DemoField label="用户 ID (userId):">
        <DemoText emptyText="未登录，请先登录后再支付" text={userModel.userId} />
      </DemoField>
      <DemoChoice
        label="支付渠道 (channel):"
        onChange={(channel) => change({ channel })}
        options={Object.values(PAY_CHANNELS)}
        value={fields.channel}
      />
      <DemoChoice
        label="支付类型 (payType):"
        onChange={(payType) => change({ payType })}
        options={PAY_TYPES}
        value={fields.payType}
      />
      <DemoInput
        inputMode="decimal"
        label="支付金额 (amount，分):"
        onChangeText={(amount) => change({ amount })}
        placeholder="例如 1"
        value={fields.amount}
      />
      <DemoInput
        label="订单标题 (subject):"
        onChangeText={(subject) => change({ subject })}
        placeholder="例如 Debug 支付测试"
        value={fields.subject}
      />
      <DemoInput
        label="客户端 IP (clientIp):"
        onChangeText={(clientIp) => change({ clientIp })}
        placeholder="H5支付必填，APP支付选填"
        value={fields.clientIp}
      />
      <DemoButtons
        buttons={[
          {
            title: `创建并唤起${name}支付`,
            // The fields are those of the render being pressed, so edits made while the order is
            // being created don't alter it or the payment that follows.
            onPress: () => createTestOrder(fields, diagnosis),
            color,
          },
        ]}
      />
    </DemoCard>
  );
}

const styles = StyleSheet.create({
  newId: { borderRadius: radii.sm, backgroundColor: firstLevelTheme.surfaceMuted },
});
