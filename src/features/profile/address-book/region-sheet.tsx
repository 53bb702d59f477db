/*
 * Shows the region picker in a bottom sheet and writes the confirmed region into an address form.
 * RegionSheet keeps the modal's ref for closing and passes the rest to RegionPanel, which turns
 * the form's fields into the picker's value and the picked region back into changes. A
 * confirmation reports the changes first and closes the sheet after; closing by itself reports
 * none.
 */
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegionPicker } from '@/features/profile/region-picker/region-picker';
import type { RegionSelection } from '@/features/profile/region-picker/region-selection';
import { useAppHeight } from '@/platform/app-frame';
import type { AddressRecord } from '@/services/api/address';
import { SheetPanel } from '@/ui/sheet-panel';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import type { LastLocation } from './use-address-locator';

const TITLE = '选择地区';

interface RegionSheetProps extends LastLocation {
  /**
   * Held by the parent, which can open the sheet through it; the sheet uses it to close itself.
   */
  ref: RefObject<SmartModalHandle | null>;
  form: AddressRecord;
  onChange: (changes: Partial<AddressRecord>) => void;
  onRelocate: () => Promise<void>;
}

export function RegionSheet({ ref, ...props }: RegionSheetProps) {
  return (
    <SmartModal label={TITLE} mode="bottom" ref={ref}>
      <RegionPanel {...props} onClose={() => ref.current?.close()} />
    </SmartModal>
  );
}

interface RegionPanelProps extends Omit<RegionSheetProps, 'ref'> {
  onClose: () => void;
}

/**
 * What is left in pickerProps, the LastLocation fields and onRelocate, reaches the picker
 * unchanged.
 */
function RegionPanel({ form, onChange, onClose, ...pickerProps }: RegionPanelProps) {
  // Three quarters of the app's height in whole units: 850 gives 637.5, rounded to 638.
  const height = Math.round(useAppHeight() * 0.75);

  // The district is kept only from a level 3 choice. A coarser one sends '', which clears the
  // district of the form's former region, and a missing id becomes 0.
  function take({ level, province, city, district, regionId, lng, lat }: RegionSelection) {
    onChange({
      provinceName: province,
      cityName: city,
      districtName: (level === 3 && district) || '',
      regionId: regionId ?? 0,
      lon: lng,
      lat,
    });
    onClose();
  }

  return (
    <SheetPanel onClose={onClose} style={{ height }} title={TITLE}>
      <View style={styles.picker}>
        <RegionPicker {...pickerProps} level={3} onConfirm={take} value={toStartValue(form)} />
      </View>
    </SheetPanel>
  );
}

function toStartValue(form: AddressRecord): RegionSelection {
  return {
    level: 3,
    province: form.provinceName,
    city: form.cityName,
    district: form.districtName,
    regionId: form.regionId,
    lng: form.lon,
    lat: form.lat,
  };
}

const styles = StyleSheet.create({
  picker: { flex: 1 },
});
