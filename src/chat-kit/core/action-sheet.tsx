/*
 * Draws a sheet of choices with a separate cancel button below them. It keeps no state and doesn't
 * close itself: a press only calls the function of its entry, or onCancel, and the owner decides
 * what follows.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TUITranslateService } from '@/platform/im';
import { PressArea } from '@/ui/press-area';
import { palette, radii, spacing } from '@/ui/theme';

export interface SheetEntry {
  /**
   * Also the key of the entry, so no two entries of a sheet may have the same text.
   */
  text: string;
  /**
   * Replaces the blue of the sheet, as it comes later in the style list.
   */
  color?: string;
  onPress: () => void;
}

interface ActionSheetProps {
  entries: SheetEntry[];
  onCancel: () => void;
}

/** What can be done with something, above a way out. */
export function ActionSheet({ entries, onCancel }: ActionSheetProps) {
  return (
    <View style={styles.sheet}>
      <View style={styles.block}>
        {entries.map(({ text, color, onPress }, place) => (
          <PressArea
            key={text}
            onPress={onPress}
            pressedColor={palette.gray100}
            style={[styles.entry, place > 0 && styles.line]}
          >
            <Text style={[styles.text, color && { color }]}>{text}</Text>
          </PressArea>
        ))}
      </View>
      <PressArea
        onPress={onCancel}
        pressedColor={palette.gray100}
        style={[styles.block, styles.entry]}
      >
        <Text style={[styles.text, styles.cancel]}>{TUITranslateService.t('Common.CANCEL')}</Text>
      </PressArea>
    </View>
  );
}

/** Of an entry that takes something away. */
export const SHEET_RED = '#FF584C';

/**
 * line draws the border above each entry but the first, so three entries get two lines. block cuts
 * its content off at the round corners.
 */
const styles = StyleSheet.create({
  sheet: { gap: spacing.xs, padding: spacing.xs },
  block: { overflow: 'hidden', borderRadius: radii.md, backgroundColor: palette.white },
  entry: { minHeight: 54, alignItems: 'center', justifyContent: 'center' },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: palette.gray300 },
  text: { color: '#007AFF', fontSize: 17, lineHeight: 24 },
  cancel: { fontWeight: '600' },
});
