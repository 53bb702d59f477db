/*
 * Shows one exam feature as a centred tile of icon, title and detail, looked up by key in
 * `CAAC_FEATURES`. A press gives the key back to the caller, so tiles can share one handler.
 */
import { StyleSheet, Text } from 'react-native';
import { CAAC_FEATURES, type CaacFeature } from '@/features/exam/caac-features';
import { CaacIcon } from '@/features/exam/caac-icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';

interface ExamToolProps {
  feature: CaacFeature;
  detail: string;
  onPress: (feature: CaacFeature) => void;
}

export function ExamTool({ feature, detail, onPress }: ExamToolProps) {
  const { title, icon } = CAAC_FEATURES[feature];
  return (
    <PressArea onPress={() => onPress(feature)} style={styles.tool}>
      <CaacIcon name={icon} />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.detail}>{detail}</Text>
    </PressArea>
  );
}

/**
 * `flex: 1` gives tiles that stand in one row equal widths, however long their texts are.
 */
const styles = StyleSheet.create({
  tool: {
    flex: 1,
    alignItems: 'center',
    paddingHorizontal: spacing.xxs,
    paddingVertical: spacing.md,
  },
  title: { ...pageText.title, marginTop: spacing.xxs },
  detail: { ...pageText.footnote, textAlign: 'center' },
});
