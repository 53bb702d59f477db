/*
 * Draws the required inputs of an address: phone, region and street address. No values are kept
 * here: the inputs show the form they get and report what was typed. The region field and the
 * location button only ask the parent to act, and the result comes back through the form.
 */
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import { tidyPhone } from '@/core/validation';
import { RegionField } from '@/features/profile/region-picker/region-field';
import type { AddressRecord } from '@/services/api/address';
import { Button } from '@/ui/button';
import { RequiredField } from '@/ui/form/required-field';
import { TextField } from '@/ui/form/text-field';
import { o } from '@/ui/order-tokens';

interface AddressFieldsProps {
  form: AddressRecord;
  locating: boolean;
  /**
   * Gets just the changed fields. The parent has to merge them, as taking them for the whole form
   * would lose the rest.
   */
  onChange: (changes: Partial<AddressRecord>) => void;
  onLocate: () => void;
  onPressRegion: () => void;
}

/**
 * Each change of the phone passes through tidyPhone together with the text shown before, so the
 * form holds the tidied number and not the raw input.
 */
export function AddressFields(props: AddressFieldsProps) {
  const { form, locating, onChange, onLocate, onPressRegion } = props;
  return (
    <>
      <RequiredField label="手机号码">
        <TextField
          autoComplete="tel"
          inputMode="tel"
          label="手机号码"
          onChangeText={(text) => onChange({ phone: tidyPhone(text, form.phone) })}
          placeholder="请输入手机号码"
          value={form.phone}
        />
      </RequiredField>
      <RequiredField label="选择地区">
        <RegionField
          label="选择地区"
          names={[form.provinceName, form.cityName, form.districtName]}
          onPress={onPressRegion}
          placeholder="请选择"
        />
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
