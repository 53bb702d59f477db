/*
 * Lets a developer check an Alipay order string, either the payload of the last created order or
 * one pasted by hand. The payload, the last diagnostic and the `diagnose` function come in as
 * props; only the typed text is state here. A run reports in an alert, and an existing diagnostic
 * is also shown in a box below the buttons.
 */
import { useState } from 'react';
import { DemoButtons } from '@/features/dev-tools/demo-buttons';
import { DemoCard } from '@/features/dev-tools/demo-card';
import { DemoInput } from '@/features/dev-tools/demo-input';
import { DemoText } from '@/features/dev-tools/demo-text';
import { showAlert } from '@/platform/alert';
import { formatAlipayDiagnosticReport } from '@/services/pay';
import { DiagnosisBox } from './diagnosis-box';
import { DIAGNOSIS_LEVELS } from './diagnosis-levels';
import type { Diagnosis } from './use-alipay-diagnosis';

const SHOWN_LENGTH = 500;

export function AlipayDiagnosis({ payload, diagnostic, diagnose }: Diagnosis) {
  const [typed, setTyped] = useState('');
  // Trimmed once for both buttons, so a line break caught while copying neither counts in the
  // length nor makes blank input look like a string.
  const pasted = typed.trim();

  function run() {
    if (!pasted && !payload) {
      showAlert('无法诊断', '请先创建支付单，或粘贴 orderString');
      return;
    }
    // Pasted text wins over the last payload. It is passed twice: wrapped like a payload, and as
    // the order string itself.
    const found = pasted ? diagnose({ orderString: pasted }, pasted) : diagnose(payload);
    showAlert(DIAGNOSIS_LEVELS[found.summary].alertTitle, formatAlipayDiagnosticReport(found));
  }

  return (
    <DemoCard title="支付宝联调诊断">
      <DemoText text="创建 PayCenter 支付宝单后会自动诊断；也可粘贴 orderString 手动检测。" />
      <DemoInput
        autoCapitalize="none"
        autoCorrect={false}
        label="orderString（可选，粘贴 API 返回值）:"
        multiline
        onChangeText={setTyped}
        placeholder="app_id=...&biz_content=...&sign=..."
        value={typed}
      />
      <DemoButtons
        buttons={[
          { title: '运行诊断', onPress: run, main: true },
          {
            title: '查看 orderString',
            // Here the last diagnosed string comes before the typed one, the reverse of `run`;
            // `||` also skips an empty order string.
            onPress: () => showOrderString(diagnostic?.orderInfo || pasted),
          },
        ]}
      />
      {diagnostic && <DiagnosisBox diagnostic={diagnostic} />}
    </DemoCard>
  );
}

function showOrderString(orderString: string) {
  if (!orderString) {
    showAlert('无内容', '暂无 orderString 可复制');
    return;
  }
  // 500 characters are shown as they are, while 501 are cut to 500 with an ellipsis. The second
  // alert shows the full string either way.
  const isLong = orderString.length > SHOWN_LENGTH;
  showAlert('orderString', orderString.slice(0, SHOWN_LENGTH) + (isLong ? '…' : ''), [
    { text: '关闭', style: 'cancel' },
    { text: '查看完整', onPress: () => showAlert('完整 orderString', orderString) },
  ]);
}
