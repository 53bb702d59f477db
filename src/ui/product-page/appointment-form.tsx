/*
 * Collects a name, a gender and a phone number in a dialog and hands them to `onSubmit` once both
 * texts pass their checks. Each text lives in its own `useCheckedText`, fed by a fault function
 * below and shown by a `CheckedTextField`. The button and the phone keyboard's submit key run the
 * same `submit`. Nothing here clears the entries, so the parent has to mount the form under a new
 * key to empty it.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { isValidPhone, tidyPhone } from '@/core/validation';
import { useCloseWithPage } from '@/hooks/use-close-with-page';
import { DialogCard } from '@/ui/dialog/dialog-card';
import { FieldLabel } from '@/ui/form/field-label';
import { RadioOption } from '@/ui/form/radio-option';
import { fieldStyles } from '@/ui/form/text-field';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { withoutKeyboard } from '@/ui/without-keyboard';
import { CheckedTextField } from './checked-text-field';
import { useCheckedText } from './use-checked-text';

export interface AppointmentEntries {
  contactName: string;
  /**
   * Follows the keys of `GENDERS`, but the radio buttons list their values by hand and `bookVisit`
   * sends 2 for whatever is not `male`, so a new key needs changes there too.
   */
  gender: keyof typeof GENDERS;
  /** Eleven digits. */
  phone: string;
}

interface AppointmentFormProps {
  storeName: string;
  /** An appointment is on its way, maybe that of an earlier form. */
  sending: boolean;
  onClose: () => void;
  onSubmit: (entries: AppointmentEntries) => void;
}

const GENDERS = { male: '男', female: '女' } as const;

/** Who wants to visit the shop. */
export function AppointmentForm({ storeName, sending, onClose, onSubmit }: AppointmentFormProps) {
  const name = useCheckedText(findNameFault);
  const phone = useCheckedText(findPhoneFault);
  const [gender, setGender] = useState<AppointmentEntries['gender']>('male');
  useCloseWithPage(onClose);

  const submit = withoutKeyboard(() => {
    // Both checks run before either result is looked at, so an empty form shows both faults at
    // once; joining them with `&&` would stop at the name.
    const areValid = [name.check(), phone.check()];
    if (areValid.includes(false)) return;
    // The name is trimmed only here, so that blanks can be typed between words. The phone was
    // tidied at each change: "+86 138-0013-8000" loses its signs first, and `tidyPhone` then makes
    // 13800138000 of it.
    onSubmit({ contactName: name.text.trim(), gender, phone: phone.text });
  });

  return (
    <DialogCard
      closeLabel="关闭预约弹窗"
      onClose={withoutKeyboard(onClose)}
      primary={{ title: '提交预约', onPress: submit, busy: sending }}
      style={styles.card}
      title="预约信息"
    >
      <FieldLabel title="预约门店" />
      <View style={[fieldStyles.box, styles.store]}>
        <Text numberOfLines={1} style={pageText.body}>
          {storeName}
        </Text>
      </View>
      <CheckedTextField
        autoComplete="name"
        checked={name}
        label="联系人姓名"
        maxLength={30}
        placeholder="请输入联系人姓名"
        title="联系人"
      />
      <FieldLabel required title="性别" />
      <View aria-label="性别" role="radiogroup" style={styles.genders}>
        {(['male', 'female'] as const).map((value) => (
          <RadioOption
            checked={value === gender}
            key={value}
            onPress={() => setGender(value)}
            style={styles.gender}
            title={GENDERS[value]}
          />
        ))}
      </View>
      <CheckedTextField
        autoComplete="tel"
        checked={phone}
        inputMode="numeric"
        label="手机号码"
        onChangeText={(text) => phone.change(tidyPhone(text.replace(/\D/g, ''), phone.text))}
        onSubmitEditing={submit}
        placeholder="请输入手机号码"
        returnKeyType="done"
        title="手机号码"
      />
    </DialogCard>
  );
}

/**
 * An empty string means that there is no fault. Blanks alone count as no name.
 */
const findNameFault = (name: string) => (name.trim() ? '' : '请输入联系人姓名');

/**
 * Tells a missing number from a wrong one: '' asks for a number, while '1280' asks for a correct
 * one.
 */
function findPhoneFault(phone: string): string {
  if (!phone) return '请输入手机号码';
  return isValidPhone(phone) ? '' : '请输入正确的手机号码';
}

const styles = StyleSheet.create({
  card: { width: '88%', maxWidth: '100%' },
  store: {
    justifyContent: 'center',
    marginTop: spacing.xs,
    // About as much as the other fields keep free for a fault.
    marginBottom: spacing.lg,
    borderColor: 'transparent',
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  genders: { flexDirection: 'row', gap: spacing.md },
  gender: { paddingRight: spacing.md },
});
