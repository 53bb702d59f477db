/*
 * Shows one stepper for each quantity of a service and reports the chosen values together. The
 * rows come from the service's definitions, or from a common set if it has none, and the values
 * are kept by row id. Opening has to go through the handle given out here, because that is where
 * the values are reset. A confirmation passes the values up first and then closes the sheet.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { SheetPanel } from '@/ui/dialog/sheet-panel';
import { Stepper } from '@/ui/form/stepper';
import { PillButton } from '@/ui/pill-button';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, radii, spacing } from '@/ui/theme';
import { getLowestValues, getSpecRows, type SpecDefinitions, type SpecValues } from './spec-rows';

const TITLE = '选择规格';
/** Leaves room for a phone's keyboard below the sheet. */
const ROWS_SHARE = 0.4;

interface SpecSheetProps {
  ref?: Ref<SmartModalHandle>;
  /**
   * Nothing or an empty list stands for the common rows.
   */
  specs: SpecDefinitions;
  onConfirm: (values: SpecValues) => void;
}

/** Asks for the quantities of a service, each time from the lowest ones. */
export function SpecSheet({ ref, specs, onConfirm }: SpecSheetProps) {
  const modal = useRef<SmartModalHandle>(null);
  // A second press still reaches the sheet while it slides away.
  const confirmOnce = useNavigationGuard();
  // Empty until the first opening, when the steppers fall back to 1. Later each change copies the
  // last values and replaces a single id, so quick changes to several rows do not undo one
  // another.
  const [values, setValues] = useState<SpecValues>({});
  // Follows the window, so the limit on the rows adapts when the device turns: at a height of 800
  // they get 320 and scroll beyond that.
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // The ids of a service's own rows are their positions, "0", "1" and so on, so values fit only
  // the definitions they were chosen for.
  const rows = getSpecRows(specs);

  function open() {
    // Resets on opening, so whatever was chosen before a cancelled visit is gone. The common rows
    // start as area 100, plane 1 and days 1.
    setValues(getLowestValues(rows));
    modal.current?.open();
  }

  const close = () => modal.current?.close();
  // Gives out the open from above and not the modal's, which would show the quantities of the last
  // time.
  useImperativeHandle(ref, () => ({ open, close }));

  // Reached only through confirmOnce, so that two quick presses hand over one selection. The
  // parent's sheet starts to close within onConfirm, before this one does.
  function confirm() {
    onConfirm(values);
    close();
  }

  return (
    <SmartModal label={TITLE} mode="bottom" ref={modal}>
      <SheetPanel onClose={close} style={{ paddingBottom: bottom + spacing.md }} title={TITLE}>
        <ScrollView
          bounces={false}
          contentContainerStyle={styles.rows}
          keyboardShouldPersistTaps="handled"
          style={{ maxHeight: height * ROWS_SHARE }}
        >
          {rows.map(({ id, label, unit, ...limits }) => (
            <View key={id} style={styles.row}>
              <Text style={styles.label}>{label}</Text>
              <Stepper
                {...limits}
                label={label}
                onChange={(value) => setValues((last) => ({ ...last, [id]: value }))}
                value={values[id] ?? 1}
              />
              <Text style={styles.unit}>{unit}</Text>
            </View>
          ))}
        </ScrollView>
        <PillButton onPress={() => confirmOnce(confirm)} style={styles.confirm} title="确认选择" />
      </SheetPanel>
    </SmartModal>
  );
}

/**
 * The label takes the width that is left, which pushes stepper and unit to the right edge of the
 * row.
 */
const styles = StyleSheet.create({
  rows: { gap: spacing.xs, paddingHorizontal: layout.pagePadding },
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6,
    paddingHorizontal: spacing.sm,
    borderRadius: radii.md,
    backgroundColor: firstLevelTheme.content,
  },
  label: { ...pageText.label, flex: 1 },
  // As wide as most units, so that the steppers stand below one another.
  unit: { ...pageText.secondary, minWidth: 32, textAlign: 'center' },
  confirm: { marginTop: spacing.md, marginHorizontal: layout.pagePadding },
});
