/*
 * Puts the region picker into a bottom sheet for use within a form. The caller opens the sheet
 * through the ref; the panel's close button and a confirmed choice both close it through that same
 * ref.
 */
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppHeight } from '@/platform/app-frame';
import { SheetPanel } from '@/ui/dialog/sheet-panel';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { RegionPicker, type RegionPickerProps } from './region-picker';

const TITLE = '选择地区';

/**
 * The level is left out because the panel always sets 3, after the spread props.
 */
interface RegionSheetProps extends Omit<RegionPickerProps, 'level'> {
  ref: RefObject<SmartModalHandle | null>;
  maskClosable?: boolean;
}

/** Lets a form's region be chosen down to the district, and closes with the choice. */
export function RegionSheet({ ref, maskClosable, ...pickerProps }: RegionSheetProps) {
  return (
    <SmartModal label={TITLE} maskClosable={maskClosable} mode="bottom" ref={ref}>
      <RegionPanel {...pickerProps} onClose={() => ref.current?.close()} />
    </SmartModal>
  );
}

interface RegionPanelProps extends RegionPickerProps {
  onClose: () => void;
}

function RegionPanel({ onClose, onConfirm, ...pickerProps }: RegionPanelProps) {
  // The picker fills its parent, so the sheet needs a definite height: of 800 it takes 600.
  const height = Math.round(useAppHeight() * 0.75);
  return (
    <SheetPanel onClose={onClose} style={{ height }} title={TITLE}>
      <View style={styles.picker}>
        <RegionPicker
          {...pickerProps}
          level={3}
          onConfirm={(selection) => {
            // The caller gets the selection before the sheet closes; if it throws, the sheet stays
            // open.
            onConfirm(selection);
            onClose();
          }}
        />
      </View>
    </SheetPanel>
  );
}

const styles = StyleSheet.create({
  picker: { flex: 1 },
});
