import X from 'lucide-react-native/icons/x';
import type { RefObject } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RegionPicker } from '@/features/profile/region-picker/region-picker';
import type { RegionSelection } from '@/features/profile/region-picker/region-selection';
import { useAppHeight } from '@/platform/app-frame';
import type { AddressRecord } from '@/services/api/address';
import { IconButton } from '@/ui/icon-button';
import { o } from '@/ui/order-tokens';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { radii, spacing, typography } from '@/ui/theme';
import { useCloseWithPage } from '@/ui/use-close-with-page';
import type { LastLocation } from './use-address-locator';

interface RegionSheetProps extends LastLocation {
  ref: RefObject<SmartModalHandle | null>;
  form: AddressRecord;
  onChange: (changes: Partial<AddressRecord>) => void;
  onRelocate: () => Promise<void>;
}

export function RegionSheet({ ref, ...props }: RegionSheetProps) {
  return (
    <SmartModal label="选择地区" mode="bottom" ref={ref}>
      <RegionPanel {...props} onClose={() => ref.current?.close()} />
    </SmartModal>
  );
}

interface RegionPanelProps extends Omit<RegionSheetProps, 'ref'> {
  onClose: () => void;
}

function RegionPanel({ form, onChange, onClose, ...pickerProps }: RegionPanelProps) {
  const height = Math.round(useAppHeight() * 0.75);
  useCloseWithPage(onClose);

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
    <View style={[styles.panel, { height }]}>
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          选择地区
        </Text>
        <IconButton color={o.textSecondary} icon={X} label="关闭" onPress={onClose} size={22} />
      </View>
      <View style={styles.picker}>
        <RegionPicker {...pickerProps} level={3} onConfirm={take} value={toStartValue(form)} />
      </View>
    </View>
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
  panel: {
    overflow: 'hidden',
    borderTopLeftRadius: radii.xl,
    borderTopRightRadius: radii.xl,
    backgroundColor: o.cardBg,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: spacing.md,
    paddingRight: spacing.xxs,
    paddingTop: spacing.xxs,
  },
  title: { flex: 1, color: o.text, fontSize: typography.section, fontWeight: '700' },
  picker: { flex: 1 },
});
