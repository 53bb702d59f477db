import { StyleSheet, Text } from 'react-native';
import { o } from '@/ui/order-tokens';
import { typography } from '@/ui/theme';
import { CardTitle } from './card-title';
import { SectionCard } from './section-card';

export function RemarkCard({ remark }: { remark?: string }) {
  if (!remark) return null;
  return (
    <SectionCard style={styles.card}>
      <CardTitle text="作业需求描述" />
      <Text style={styles.text}>{remark}</Text>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  text: { color: o.text, fontSize: typography.body, lineHeight: 24 },
});
