import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { chipStyles } from '@/ui/chip';
import type { PressAreaProps } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing, typography } from '@/ui/theme';

export interface TabStyles {
  bar?: ViewStyle;
  tab?: ViewStyle;
  chosenTab?: ViewStyle;
  /** Without it the label is only spoken. */
  label?: TextStyle;
  chosenLabel?: TextStyle;
  /** Marks the chosen tab, at its lower edge. */
  line?: ViewStyle;
}

export interface TabsLook extends Pick<PressAreaProps, 'hitSlop' | 'pressedOpacity'> {
  styles: TabStyles;
}

const BORDERED = {
  borderBottomWidth: StyleSheet.hairlineWidth,
  borderBottomColor: firstLevelTheme.border,
};

/** A short line under the chosen label. */
export const underlined: TabsLook = {
  styles: StyleSheet.create({
    bar: BORDERED,
    tab: { minHeight: 48 },
    label: { ...pageText.label, color: firstLevelTheme.textTertiary },
    chosenLabel: { color: firstLevelTheme.text, fontWeight: '700' },
    line: { width: 20, height: 2, borderRadius: 2, backgroundColor: firstLevelTheme.accent },
  }),
};

/** Low tabs with a line as wide as the chosen one. */
export const wideLine: TabsLook = {
  pressedOpacity: 0.65,
  styles: StyleSheet.create({
    bar: BORDERED,
    // The line is there under every tab, or a label would move when its tab is chosen.
    tab: {
      minHeight: 38,
      paddingHorizontal: spacing.sm,
      borderBottomWidth: 2,
      borderBottomColor: 'transparent',
    },
    chosenTab: { borderBottomColor: firstLevelTheme.text },
    label: {
      color: firstLevelTheme.textTertiary,
      fontSize: typography.secondary,
      fontWeight: '500',
    },
    chosenLabel: { color: firstLevelTheme.text, fontWeight: '700' },
  }),
};

/** Round tabs that stand apart; the chosen one is dark. */
export const chips: TabsLook = {
  hitSlop: spacing.xxs,
  styles: StyleSheet.create({
    bar: { gap: spacing.xs },
    tab: {
      ...chipStyles.chip,
      borderColor: 'transparent',
      backgroundColor: firstLevelTheme.border,
    },
    chosenTab: chipStyles.chosen,
    label: pageText.secondary,
    chosenLabel: chipStyles.chosenTitle,
  }),
};

/** One switch in a frame; the chosen part is dark. */
export const segments: TabsLook = {
  hitSlop: { top: 4, bottom: 4 },
  styles: StyleSheet.create({
    bar: {
      gap: spacing.xxs,
      padding: spacing.xxs,
      borderRadius: 10,
      backgroundColor: firstLevelTheme.surfaceMuted,
    },
    tab: { minHeight: 38, borderRadius: radii.sm },
    chosenTab: { backgroundColor: firstLevelTheme.chrome },
    label: { ...pageText.secondary, fontWeight: '500' },
    chosenLabel: { color: firstLevelTheme.chromeText, fontWeight: '600' },
  }),
};
