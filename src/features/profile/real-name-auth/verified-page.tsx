/*
 * Shows the stored identity and a way back. The card is left out when `cardName` is empty, so a
 * verified record without a name gets no blank card; the number alone doesn't decide this.
 */
import { goBack } from '@/core/navigation/go-back';
import { PillButton } from '@/ui/pill-button';
import { firstLevelTheme } from '@/ui/theme';
import type { Identity } from './find-mistake';
import { IdentityCard } from './identity-card';
import { StatusPage } from './status-page';

/** What somebody sees who was verified before. */
export function VerifiedPage({ cardName, cardNo }: Identity) {
  return (
    <StatusPage
      desc="您已完成实名认证，可以正常使用全部功能"
      icon="✓"
      iconBg={firstLevelTheme.success}
      title="已实名认证"
    >
      {cardName !== '' && <IdentityCard cardName={cardName} cardNo={cardNo} />}
      <PillButton onPress={goBack} title="返回" />
    </StatusPage>
  );
}
