/*
 * Edits a new or an existing address as a draft that lives here until it is saved. Typing, the
 * region sheet and the device's location change the draft through one function, which merges the
 * fields it is given. Saving hands the whole draft to the parent without checking it here, and the
 * input stays while this is mounted, so it survives a failed save.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackPress } from '@/core/navigation/use-back-press';
import { RegionSheet } from '@/features/profile/region-picker/region-sheet';
import { KeyboardBar, KeyboardScroll } from '@/platform/keyboard-scroll';
import type { AddressRecord } from '@/services/api/address';
import { o } from '@/ui/order-tokens';
import { BarPage } from '@/ui/page-frame/bar-page';
import { BottomBar } from '@/ui/page-frame/bottom-bar';
import { PillButton } from '@/ui/pill-button';
import { SectionCard } from '@/ui/section-card';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { layout, spacing } from '@/ui/theme';
import { AddressFields } from './address-fields';
import { toRegion, toRegionFields } from './address-region';
import { useAddressLocator } from './use-address-locator';

interface AddressEditProps {
  /** None for a new address. */
  initialData?: AddressRecord;
  submitting: boolean;
  onBack: () => void;
  /** A new address has the id 0. */
  onSave: (form: AddressRecord) => void;
}

/**
 * The shared start of new addresses. It is never written to, as each change makes a new object.
 */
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
  useBackPress(onBack);
  // The initial data counts at the first render only. Another address passed in later doesn't
  // replace the draft, so it needs a newly mounted editor.
  const [form, setForm] = useState(initialData ?? NEW_ADDRESS);
  // Merges into the latest draft, not into that of this render, since a location can arrive after
  // more typing. With "仓库" typed as the address, a place that brings region and coordinates leaves
  // that text alone.
  const change = (changes: Partial<AddressRecord>) =>
    setForm((current) => ({ ...current, ...changes }));
  // The locator fills the draft through the same function. What it found last also goes to the
  // region sheet as props.
  const { lastLocation, locating, locate } = useAddressLocator(change);
  const regionSheet = useRef<SmartModalHandle>(null);
  const { bottom } = useSafeAreaInsets();

  return (
    <BarPage onBack={onBack} title={initialData ? '编辑地址' : '新增地址'}>
      <KeyboardScroll
        bottomOffset={BAR_HEIGHT + spacing.md}
        contentContainerStyle={styles.content}
        style={styles.area}
      >
        <SectionCard style={styles.card}>
          <AddressFields
            form={form}
            locating={locating}
            onChange={change}
            onLocate={locate}
            onPressRegion={() => regionSheet.current?.open()}
          />
        </SectionCard>
      </KeyboardScroll>
      <KeyboardBar offset={{ opened: bottom }}>
        <BottomBar>
          <PillButton busy={submitting} onPress={() => onSave(form)} title="保 存" />
        </BottomBar>
      </KeyboardBar>
      <RegionSheet
        {...lastLocation}
        onConfirm={(region) => change(toRegionFields(region))}
        onRelocate={locate}
        ref={regionSheet}
        value={toRegion(form)}
      />
    </BarPage>
  );
}

/** That of the bar at the bottom while it stands on a phone's keyboard. */
const BAR_HEIGHT = layout.minTouchTarget + 2 * spacing.sm;

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { padding: o.pagePadding },
  card: { gap: layout.moduleGap },
});
