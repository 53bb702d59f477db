/*
 * Draws the application form: the notice, the cards, a bar with the agreement and the submit
 * button, and the two sheets that open over them. The form's values belong to the parent; each
 * edit goes up as a partial change and comes back through the props. Only the sheets' handles and
 * the locating are kept here.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RegionSheet } from '@/features/profile/region-picker/region-sheet';
import { useFormLocator } from '@/features/profile/region-picker/use-form-locator';
import { KeyboardScroll } from '@/platform/keyboard-scroll';
import { o } from '@/ui/order-tokens';
import { BottomBar } from '@/ui/page-frame/bottom-bar';
import { PillButton } from '@/ui/pill-button';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { darkText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { AgreementModal } from './agreement/agreement-modal';
import { AgreementRow } from './agreement-row';
import type { CertFormState, ChangeCertForm } from './cert-form-state';
import { ContactCard } from './contact-card';
import { DroneCard, LicenseCard } from './photo-cards';
import { QuoteCard } from './quote-card';
import { ServiceCard } from './service-card';

const NOTICE =
  '禾翼云途平台需要您在发现自然灾害或需要救援时的场景之下，伸出您的援手。所有一切飞机损失、救援费用均由禾翼云途为您买单，请放心的去为社会做出一名飞手该有的贡献。';

interface CertFormProps {
  form: CertFormState;
  onChange: ChangeCertForm;
  /**
   * Undefined while no count is known, which is not the same as 0.
   */
  quoteCount?: number;
  /**
   * Marks the submit button as busy.
   */
  submitting: boolean;
  onSubmit: () => void;
}

export function CertForm({ form, onChange, quoteCount, submitting, onSubmit }: CertFormProps) {
  // Both sheets stay in the tree and are opened through their handles, so no state says which one
  // is open.
  const regionSheet = useRef<SmartModalHandle>(null);
  const agreement = useRef<SmartModalHandle>(null);
  const { lastLocation, locating, locate } = useFormLocator({
    failureTitle: '定位失败',
    failureText: '请稍后重试或手动选择地区',
  });

  // The sheet opens at once and doesn't wait for the location, which arrives in it later through
  // the props.
  function chooseRegion() {
    regionSheet.current?.open();
    // A place found earlier is kept on reopening; the sheet's own relocate action asks again
    // regardless.
    if (!lastLocation.currentLocation) locate();
  }

  // Opening the text also ticks the box. It sets true rather than toggling, so that reading a
  // second time doesn't take the agreement back.
  function readAgreement() {
    agreement.current?.open();
    onChange({ agreed: true });
  }

  // The sheets are siblings of the scroll area, not children of it. The location line shows the
  // running search first, then the place found, and 未定位 when there is neither.
  return (
    <>
      <KeyboardScroll bottomOffset={spacing.lg} bounces={false} style={styles.area}>
        <Text style={styles.notice}>{NOTICE}</Text>
        <View style={styles.cards}>
          <ContactCard form={form} onChange={onChange} onPressRegion={chooseRegion} />
          <LicenseCard form={form} onChange={onChange} />
          <DroneCard form={form} onChange={onChange} />
          <ServiceCard
            onChange={(serviceTags) => onChange({ serviceTags })}
            tags={form.serviceTags}
          />
          <QuoteCard count={quoteCount} />
        </View>
      </KeyboardScroll>
      <BottomBar style={styles.footer}>
        <AgreementRow
          agreed={form.agreed}
          onRead={readAgreement}
          onToggle={() => onChange({ agreed: !form.agreed })}
        />
        <PillButton busy={submitting} onPress={onSubmit} title="提交申请" />
      </BottomBar>
      <RegionSheet
        {...lastLocation}
        locationStatus={locating ? '定位中...' : lastLocation.currentLocation || '未定位'}
        maskClosable={false}
        onConfirm={(region) => onChange({ region })}
        onRelocate={locate}
        ref={regionSheet}
        regionOnly
        value={form.region}
      />
      <AgreementModal ref={agreement} />
    </>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  notice: {
    ...darkText.caption,
    paddingTop: spacing.xxs,
    paddingBottom: spacing.md,
    paddingHorizontal: o.pagePadding,
    backgroundColor: firstLevelTheme.chrome,
  },
  cards: { gap: o.cardGap, padding: o.pagePadding },
  footer: { gap: 0, paddingTop: 0 },
});
