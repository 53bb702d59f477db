/*
 * Shows the estimated pass chance, or says that the sample is too small, with the size of the
 * sample below in both cases.
 */
import { StyleSheet, Text, View } from 'react-native';
import { s } from '@/features/exam/kit/caac-styles';
import type { CaacDashboard } from '@/services/api/caac';

/** The chance to pass the theory exam, as far as it can be told. */
export function EstimateCard({ estimate }: Pick<CaacDashboard, 'estimate'>) {
  // Only an undefined probability counts as no estimate: a chance of 0 still shows as 0%. The two
  // sample figures are just printed and decide nothing here.
  const { probability, sampleSize, minSample, description } = estimate;
  return (
    <View style={s.card}>
      <Text role="heading" style={s.heading}>
        超视距理论通过率（练习估计）
      </Text>
      {probability === undefined ? (
        <Text style={s.title}>样本不足，暂不估计</Text>
      ) : (
        <Text style={[s.title, styles.chance]}>{`${probability}%`}</Text>
      )}
      <Text style={s.muted}>{`顺序练习已练 ${sampleSize} 题，至少需要 ${minSample} 题。`}</Text>
      <Text style={s.muted}>{description}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ chance: { fontSize: 36, fontVariant: ['tabular-nums'] } });
