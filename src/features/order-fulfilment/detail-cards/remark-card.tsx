import { StyleSheet, Text } from 'react-native';
import { Heading } from '@/ui/heading';
import { o } from '@/ui/order-tokens';
import { SectionCard } from '@/ui/section-card';
import { typography } from '@/ui/theme';

export function RemarkCard({ remark }: { remark?: string }) {
  if (!remark) return null;
  return (
    <SectionCard style={styles.card}>
      <Heading title="作业需求描述" />
      <Text style={styles.text}>{remark}</Text>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  text: { color: o.text, fontSize: typography.body, lineHeight: 24 },
});
