/*
 * Shows one exam feature as a list row with an arrow, finding its title and icon in
 * `CAAC_FEATURES` by the feature's key. A press hands that same key back, so one handler can serve
 * several rows.
 */
import { StyleSheet, Text } from 'react-native';
import { CAAC_FEATURES, type CaacFeature } from '@/features/exam/caac-features';
import { caacIcons } from '@/features/exam/caac-icons';
import { Row } from '@/ui/form/row';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme } from '@/ui/theme';

interface ExamRowProps {
  feature: CaacFeature;
  detail?: string;
  /** Sets it off from the row above. */
  lined?: boolean;
  onPress: (feature: CaacFeature) => void;
}

export function ExamRow({ feature, detail, lined, onPress }: ExamRowProps) {
  const { title, icon } = CAAC_FEATURES[feature];
  return (
    <Row
      arrow
      icon={caacIcons[icon]}
      onPress={() => onPress(feature)}
      style={[styles.row, lined && styles.lined]}
      title={title}
    >
      <Text style={pageText.caption}>{detail}</Text>
    </Row>
  );
}

/**
 * Without `lined` the style array holds `false` or `undefined`, which React Native skips.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 0 },
  lined: { borderTopColor: firstLevelTheme.border, borderTopWidth: StyleSheet.hairlineWidth },
});
