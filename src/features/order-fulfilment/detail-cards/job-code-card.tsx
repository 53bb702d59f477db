import { StyleSheet, Text } from 'react-native';
import { spellOut } from '@/ui/formats';
import { Heading } from '@/ui/heading';
import { o } from '@/ui/order-tokens';
import { SectionCard } from '@/ui/section-card';

/** The code that the user tells the pilot, who takes the order with it. */
export function JobCodeCard({ code }: { code: string }) {
  return (
    <SectionCard style={styles.card}>
      <Heading title="作业码" />
      <Text aria-label={spellOut(code)} selectable style={styles.code}>
        {code}
      </Text>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  code: {
    flexShrink: 1,
    // The last character has its space too.
    marginRight: -4,
    color: o.text,
    fontSize: 26,
    lineHeight: 32,
    fontVariant: ['tabular-nums'],
    fontWeight: '700',
    letterSpacing: 4,
  },
});
