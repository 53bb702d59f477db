/*
 * Shows how a check ended, together with the identity that the answer names. A single comparison
 * picks both the wording and the button: a pass leads back, and the rest offers another try.
 */
import { goBack } from '@/core/navigation/go-back';
import { AuthStatus, type LivenessResult } from '@/services/api/liveness';
import { PillButton } from '@/ui/pill-button';
import { firstLevelTheme } from '@/ui/theme';
import { IdentityCard } from './identity-card';
import { StatusPage } from './status-page';

const PASSED = {
  icon: '✓',
  iconBg: firstLevelTheme.success,
  title: '认证通过',
  desc: '实名认证已完成，可以正常使用全部功能',
};

const FAILED = {
  icon: '✕',
  iconBg: firstLevelTheme.danger,
  title: '认证失败',
  desc: '认证未通过，请检查信息后重新认证',
};

interface ResultPageProps {
  result: LivenessResult;
  onRetry: () => void;
}

/** How the check has just ended. */
export function ResultPage({ result, onRetry }: ResultPageProps) {
  // Any status other than `PASSED` counts as failed, also one that isn't known here.
  const hasPassed = result.status === AuthStatus.PASSED;
  return (
    <StatusPage {...(hasPassed ? PASSED : FAILED)}>
      <IdentityCard cardName={result.cardName} cardNo={result.cardId} />
      {hasPassed ? (
        <PillButton onPress={goBack} title="返回" />
      ) : (
        <PillButton onPress={onRetry} title="重新认证" />
      )}
    </StatusPage>
  );
}
