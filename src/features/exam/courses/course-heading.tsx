import { StyleSheet, Text, View } from 'react-native';
import { s } from '@/features/exam/kit/caac-styles';
import { spacing } from '@/ui/theme';

/** What a chapter or a video is called, and more about it. */
export const CourseHeading = ({ title, detail }: { title: string; detail: string }) => (
  <View style={styles.block}>
    <Text role="heading" style={s.heading}>
      {title}
    </Text>
    <Text style={s.muted}>{detail}</Text>
  </View>
);

const styles = StyleSheet.create({ block: { gap: spacing.xxs } });
