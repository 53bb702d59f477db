/*
 * Draws one template as a card: its number, name and actions on top, then the condition, the steps
 * of the ladder and the remark. The texts come ready formatted in the template, so nothing is
 * calculated here. The card holds no state and hands both actions to its parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { o } from '@/ui/order-tokens';
import { PressArea } from '@/ui/press-area';
import { SectionCard } from '@/ui/section-card';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { NumberBadge } from './number-badge';
import type { QuoteTemplateView } from './quote-template';

/**
 * The callbacks take no argument, so the parent has to bind them to the template that this card
 * shows.
 */
interface QuoteTemplateCardProps {
  index: number;
  template: QuoteTemplateView;
  onEdit: () => void;
  onDelete: () => void;
}

export function QuoteTemplateCard({ index, template, onEdit, onDelete }: QuoteTemplateCardProps) {
  // An empty or missing remark leaves out its line together with the border above it, while the
  // condition is printed unchecked because mapToTemplate puts a text in place of an empty one.
  const { name, condition, ladder, remark } = template;
  return (
    <SectionCard style={styles.card}>
      <View style={styles.header}>
        <NumberBadge index={index} />
        <Text style={styles.title}>
          模板名称：<Text style={styles.name}>{name}</Text>
        </Text>
        <PressArea aria-label={`编辑${name}`} onPress={onEdit} style={styles.action}>
          <Text style={styles.edit}>编辑</Text>
        </PressArea>
        <PressArea aria-label={`删除${name}`} onPress={onDelete} style={styles.action}>
          <Text style={styles.delete}>删除</Text>
        </PressArea>
      </View>
      <Text style={pageText.caption}>{condition}</Text>
      {ladder.map(({ range, price }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two steps may be alike.
        <View key={position} style={styles.step}>
          <Text style={styles.range}>{range}</Text>
          <Text style={styles.price}>{price}</Text>
        </View>
      ))}
      {remark ? <Text style={styles.remark}>{remark}</Text> : null}
    </SectionCard>
  );
}

/**
 * The title takes the free width and so pushes both actions to the right edge. In a step, the
 * range and the price may both shrink, so that long texts wrap within the row instead of running
 * out of it.
 */
const styles = StyleSheet.create({
  card: { gap: spacing.xs, paddingTop: spacing.sm },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
  },
  title: { ...pageText.secondary, flex: 1 },
  name: { color: o.text, fontWeight: '700' },
  action: {
    minHeight: layout.minTouchTarget,
    // It reaches beyond its line.
    marginVertical: -spacing.xs,
    justifyContent: 'center',
    paddingHorizontal: spacing.xxs,
  },
  edit: { ...pageText.label, color: o.link },
  delete: { ...pageText.label, color: firstLevelTheme.danger },
  step: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.sm },
  range: { ...pageText.label, flexShrink: 1 },
  price: { ...pageText.label, flexShrink: 1, fontWeight: '600', textAlign: 'right' },
  remark: {
    ...pageText.caption,
    paddingTop: spacing.xs,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: o.borderStrong,
    color: o.accent,
  },
});
