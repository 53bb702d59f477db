import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import { StyleSheet, Text } from 'react-native';
import type { AddressRecord } from '@/services/api/address';
import { Button } from '@/ui/button';
import { o } from '@/ui/order-tokens';
import { PressArea } from '@/ui/press-area';
import { RowArrow } from '@/ui/row-arrow';
import { fieldStyles, TextField } from '@/ui/text-field';
import { spacing } from '@/ui/theme';
import { getRegionText } from './region-text';
import { RequiredField } from './required-field';

interface AddressFieldsProps {
  form: AddressRecord;
  locating: boolean;
  onChange: (changes: Partial<AddressRecord>) => void;
  onLocate: () => void;
  onPressRegion: () => void;
}

export function AddressFields(props: AddressFieldsProps) {
  const { form, locating, onChange, onLocate, onPressRegion } = props;
  const region = getRegionText(form);
  return (
    <>
      <RequiredField label="手机号码">
        <TextField
          autoComplete="tel"
          inputMode="tel"
          label="手机号码"
          onChangeText={(phone) => onChange({ phone })}
          placeholder="请输入手机号码"
          value={form.phone}
        />
      </RequiredField>
      <RequiredField label="选择地区">
        <PressArea
          aria-label={`选择地区，${region || '请选择'}`}
          onPress={onPressRegion}
          style={[fieldStyles.box, styles.row]}
        >
          <Text style={[fieldStyles.text, styles.region, !region && styles.placeholder]}>
            {region || '请选择'}
          </Text>
          <RowArrow />
        </PressArea>
      </RequiredField>
      <RequiredField label="作业地址">
        <TextField
          label="作业地址"
          maxLength={200}
          multiline
          onChangeText={(address) => onChange({ address })}
          placeholder="请输入详细地址"
          value={form.address}
        />
        <Button
          busy={locating}
          color={o.surfaceMuted}
          icon={LocateFixed}
          onPress={onLocate}
          title="获取当前位置"
          titleColor={o.text}
        />
      </RequiredField>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  region: { flex: 1 },
  placeholder: { color: o.textTertiary },
});
