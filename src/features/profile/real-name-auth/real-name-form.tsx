/*
 * Shows the notices and the two identity fields, and keeps nothing of what is typed: each change
 * goes up through `onChange` and comes back as `identity`. The name field hands the focus on to
 * the card number field, and the button at the bottom calls `onSubmit`. Apart from tidying the
 * card number nothing is checked here, so `onSubmit` can be called with empty fields.
 */
import { useRef } from 'react';
import { StyleSheet, Text, type TextInput } from 'react-native';
import { tidyCardNo } from '@/core/validation';
import { KeyboardScroll } from '@/platform/keyboard-scroll';
import { RequiredField } from '@/ui/form/required-field';
import { TextField } from '@/ui/form/text-field';
import { Heading } from '@/ui/heading';
import { o } from '@/ui/order-tokens';
import { BarPage } from '@/ui/page-frame/bar-page';
import { BottomBar } from '@/ui/page-frame/bottom-bar';
import { PillButton } from '@/ui/pill-button';
import { SectionCard } from '@/ui/section-card';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';
import type { Identity } from './find-mistake';

/**
 * Each text is also the key of its row, so no two may be the same.
 */
const NOTICES = [
  '• 实名认证用于保障交易安全和身份真实性',
  '• 认证信息仅用于身份核验，我们将严格保密',
  '• 需进行人脸识别活体检测，请确保光线充足',
];

interface RealNameFormProps {
  /**
   * The card number in it is also what `tidyCardNo` gets as the value before the change, so it has
   * to be kept current.
   */
  identity: Identity;
  starting: boolean;
  /**
   * Gets only the field that changed, `{ cardName }` or `{ cardNo }`. The receiver has to merge it
   * into the rest, or the other field would be lost.
   */
  onChange: (changes: Partial<Identity>) => void;
  onSubmit: () => void;
}

export function RealNameForm({ identity, starting, onChange, onSubmit }: RealNameFormProps) {
  // The name field's "next" key moves the focus here. With `submitBehavior="submit"` that key
  // doesn't blur the name field first, so the keyboard needn't close in between.
  const cardNoField = useRef<TextInput>(null);
  return (
    <BarPage title="实名认证">
      <KeyboardScroll
        bottomOffset={20}
        contentContainerStyle={styles.content}
        style={styles.area}
        tools
      >
        <SectionCard style={styles.notices}>
          <Heading title="实名认证说明" />
          {NOTICES.map((notice) => (
            <Text key={notice} style={pageText.secondary}>
              {notice}
            </Text>
          ))}
        </SectionCard>
        <SectionCard style={styles.fields}>
          <Heading title="身份信息" />
          <RequiredField label="真实姓名">
            <TextField
              autoComplete="name"
              label="真实姓名"
              onChangeText={(cardName) => onChange({ cardName })}
              onSubmitEditing={() => cardNoField.current?.focus()}
              placeholder="请输入真实姓名"
              returnKeyType="next"
              submitBehavior="submit"
              value={identity.cardName}
            />
          </RequiredField>
          <RequiredField label="身份证号">
            <TextField
              autoCapitalize="characters"
              autoComplete="off"
              autoCorrect={false}
              keyboardType="ascii-capable"
              label="身份证号"
              onChangeText={(text) => onChange({ cardNo: tidyCardNo(text, identity.cardNo) })}
              placeholder="请输入18位身份证号"
              ref={cardNoField}
              returnKeyType="done"
              value={identity.cardNo}
            />
          </RequiredField>
        </SectionCard>
      </KeyboardScroll>
      <BottomBar>
        <PillButton busy={starting} onPress={onSubmit} title="开始人脸识别" />
      </BottomBar>
    </BarPage>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { gap: o.cardGap, padding: o.pagePadding },
  notices: { gap: spacing.xs },
  fields: { gap: spacing.md },
});
