import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '@/platform/alert';
import { KeyboardScroll } from '@/platform/keyboard-scroll';
import type { AddressRecord } from '@/services/api/address';
import { Button } from '@/ui/button';
import { MallNavBar } from '@/ui/mall-nav-bar';
import { o } from '@/ui/order-tokens';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { layout, radii } from '@/ui/theme';
import { AddressFields } from './address-fields';
import { BottomBar } from './bottom-bar';
import { findMistake } from './find-mistake';
import { RegionSheet } from './region-sheet';
import { useAddressLocator } from './use-address-locator';

interface AddressEditProps {
  /** None for a new address. */
  initialData?: AddressRecord;
  submitting: boolean;
  onBack: () => void;
  /** Called with checked input; a new address has the id 0. */
  onSave: (form: AddressRecord) => void;
}

const NEW_ADDRESS: AddressRecord = {
  id: 0,
  phone: '',
  regionId: 0,
  provinceName: '',
  cityName: '',
  districtName: '',
  address: '',
  lat: 0,
  lon: 0,
};

export function AddressEdit({ initialData, submitting, onBack, onSave }: AddressEditProps) {
  const [form, setForm] = useState(initialData ?? NEW_ADDRESS);
  const change = (changes: Partial<AddressRecord>) =>
    setForm((current) => ({ ...current, ...changes }));
  const { locating, locate, ...lastLocation } = useAddressLocator(change);
  const regionSheet = useRef<SmartModalHandle>(null);

  function save() {
    const entered = { ...form, phone: form.phone.trim(), address: form.address.trim() };
    const mistake = findMistake(entered);
    if (mistake) showAlert('提示', mistake);
    else onSave(entered);
  }

  return (
    <>
      <MallNavBar onBack={onBack} title={initialData ? '编辑地址' : '新增地址'} />
      <KeyboardScroll
        bottomOffset={20}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        style={styles.area}
      >
        <View style={styles.card}>
          <AddressFields
            form={form}
            locating={locating}
            onChange={change}
            onLocate={locate}
            onPressRegion={() => regionSheet.current?.open()}
          />
        </View>
      </KeyboardScroll>
      <BottomBar>
        <Button
          busy={submitting}
          color={o.control}
          onPress={save}
          style={styles.save}
          title="保 存"
        />
      </BottomBar>
      <RegionSheet
        {...lastLocation}
        form={form}
        onChange={change}
        onRelocate={locate}
        ref={regionSheet}
      />
    </>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { padding: o.pagePadding },
  card: {
    gap: layout.moduleGap,
    padding: o.pagePadding,
    borderRadius: o.cardRadius,
    backgroundColor: o.cardBg,
  },
  save: { borderRadius: radii.pill },
});
