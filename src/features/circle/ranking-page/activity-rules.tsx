/*
 * Lays out the texts of RANKING_ACTIVITY_RULES in three nested levels: groups with a numbered
 * heading, blocks with an optional subtitle, and lines with a bullet. It keeps no state and takes
 * no props, so a change of wording or order belongs in the data.
 */
import { StyleSheet, Text, View } from 'react-native';
import { gradient } from '@/platform/gradient';
import { Heading } from '@/ui/heading';
import { circleImages } from '@/ui/images/circle';
import { Picture } from '@/ui/picture';
import { GOLD_EDGE, GOLD_TEXT } from './gold';
import { RANKING_ACTIVITY_RULES } from './ranking-activity-rules';

export function ActivityRules() {
  // Subtitles and lines serve as keys, so within a group no two subtitles may be equal, and within
  // a block no two lines. One empty subtitle in a group is fine: it still is a key, but draws no
  // golden pill.
  return RANKING_ACTIVITY_RULES.map(({ id, number, title, details }) => (
    <View key={id} style={styles.group}>
      <Heading style={styles.title} title={`${number}、${title}`} />
      {details.map(({ subtitle, content }) => (
        <View key={subtitle} style={styles.block}>
          {subtitle !== '' && (
            <View style={styles.edge}>
              <Text style={styles.subtitle}>{subtitle}</Text>
            </View>
          )}
          {content.map((line) => (
            <View key={line} style={styles.line}>
              <Picture source={circleImages.bullet} style={styles.bullet} />
              <Text style={styles.text}>{line}</Text>
            </View>
          ))}
        </View>
      ))}
    </View>
  ));
}

/**
 * The golden edge of a subtitle is the gradient showing through 1 point of padding, hence the
 * outer radius of 15 around an inner one of 14.
 */
const styles = StyleSheet.create({
  group: { paddingHorizontal: 16, paddingTop: 12 },
  title: { color: '#FFE7BA', fontSize: 16, fontWeight: '700', lineHeight: 24 },
  block: { gap: 8, paddingTop: 8 },
  edge: {
    alignSelf: 'center',
    marginTop: 6,
    padding: 1,
    borderRadius: 15,
    ...gradient(GOLD_EDGE),
  },
  subtitle: {
    paddingHorizontal: 16,
    paddingVertical: 4,
    overflow: 'hidden',
    borderRadius: 14,
    color: GOLD_TEXT,
    fontSize: 13,
    lineHeight: 20,
    backgroundColor: '#3C2113',
  },
  line: { flexDirection: 'row', gap: 6 },
  bullet: { width: 14, height: 14, marginTop: 4 },
  text: { flex: 1, color: GOLD_TEXT, fontSize: 14, lineHeight: 22 },
});
