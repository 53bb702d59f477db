import { useState } from 'react';
import { DemoButtons } from '@/features/dev-tools/demo-buttons';
import { DemoCard } from '@/features/dev-tools/demo-card';
import { DemoInput } from '@/features/dev-tools/demo-input';
import { DemoText } from '@/features/dev-tools/demo-text';
import { showAlert } from '@/platform/alert';
import { formatAlipayDiagnosticReport } from '@/services/pay';
import { DiagnosisBox } from './diagnosis-box';
import { DIAGNOSIS_LEVELS } from './diagnosis-levels';
import { showOrderString } from './show-order-string';
import type { useAlipayDiagnosis } from './use-alipay-diagnosis';

type AlipayDiagnosisProps = ReturnType<typeof useAlipayDiagnosis>;

export function AlipayDiagnosis({ payload, diagnostic, diagnose }: AlipayDiagnosisProps) {
  const [typed, setTyped] = useState('');
  const pasted = typed.trim();

  function run() {
    if (!pasted && !payload) {
      showAlert('无法诊断', '请先创建支付单，或粘贴 orderString');
      return;
    }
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
        showLabel
        value={typed}
      />
      <DemoButtons
        buttons={[
          { title: '运行诊断', onPress: run, main: true },
          {
            title: '查看 orderString',
            onPress: () => showOrderString(diagnostic?.orderInfo || pasted),
          },
        ]}
      />
      {diagnostic && <DiagnosisBox diagnostic={diagnostic} />}
    </DemoCard>
  );
}
