/*
 * Shows how much of the theory questions was practised, as a number and a bar, with the estimated
 * chance to pass below. The whole card is one press area, and both figures may be missing on their
 * own.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CAAC_FEATURES } from '@/features/exam/caac-features';
import { ProgressBar } from '@/features/exam/kit/progress-bar';
import { cardOutline } from '@/ui/card-outline';
import { RowArrow } from '@/ui/form/row-arrow';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';

interface ProgressCardProps {
  /** Percent of the theory questions that were practised. */
  coverage?: number;
  /** Percent; none while it can't be estimated. */
  probability?: number;
  onPress: () => void;
}

/**
 * The checks are for `undefined`, not for falsy values, because 0 is a real result. A coverage of
 * 0 reads `0%` and a missing one `—`, though the bar is empty in both cases.
 */
export function ProgressCard({ coverage, probability, onPress }: ProgressCardProps) {
  return (
    <PressArea onPress={onPress} style={styles.card}>
      <View style={styles.top}>
        <Text style={styles.title}>{CAAC_FEATURES.progress.title}</Text>
        <Text style={pageText.label}>{coverage === undefined ? '—' : `${coverage}%`}</Text>
        <RowArrow />
      </View>
      <ProgressBar height={3} value={coverage ?? 0} />
      <Text style={pageText.footnote}>
        {probability === undefined
          ? '练习后查看通过率估计与各类目进度'
          : `超视距理论通过率估计 ${probability}% · 查看估算依据`}
      </Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: spacing.xs,
    padding: spacing.sm,
    ...cardOutline,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  title: { ...pageText.label, flex: 1 },
});
