/*
 * Shows the remark of an order under a heading, at full length. A missing or empty remark leaves
 * out the whole card.
 */
import { StyleSheet, Text } from 'react-native';
import { Heading } from '@/ui/heading';
import { SectionCard } from '@/ui/section-card';
import { pageText } from '@/ui/text-styles';

export function RemarkCard({ remark }: { remark?: string }) {
  if (!remark) return null;
  return (
    <SectionCard style={styles.card}>
      <Heading title="作业需求描述" />
      <Text style={pageText.body}>{remark}</Text>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
});
