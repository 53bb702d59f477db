/*
 * Draws one quote template as a card: number, name and kind on top, then conditions, price steps
 * and a remark. The conditions and the steps are first turned from the raw template into text and
 * parsed rules, and each part without content is left out along with its frame. The kind sets only
 * the badge's label and icon; the layout is the same for all kinds.
 */
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, Text, View } from 'react-native';
import { formatCondition } from '@/features/pilot-workbench/quotes/format-condition';
import { NumberBadge } from '@/features/pilot-workbench/quotes/number-badge';
import type { PilotHomepage } from '@/services/api/pilot-homepage';
import { Icon } from '@/ui/icon';
import { firstLevelTheme } from '@/ui/theme';
import { colors, radii, spacing, typography } from '../homepage-theme';
import { parseRule } from './parse-rule';
import { quoteFrame } from './quote-frame';
import { QUOTE_KINDS, type QuoteKind } from './quote-kinds';

interface CardItemProps {
  /** Among the pilot's templates of this kind. */
  index: number;
  type: QuoteKind;
  /**
   * The type is taken from the entries of one list, so a template of another kind has to fit the
   * same shape to be passed.
   */
  item: PilotHomepage['quoteAgri'][number];
}

export function CardItem({ index, type, item }: CardItemProps) {
  const { templateName, cropName, quoteRule, remark } = item;
  const condition = formatCondition(item);
  // Rules that can't be parsed are dropped before drawing. Positions are thus counted among the
  // steps that are left, and the first of these has no line above it even if a dropped rule came
  // before. When none is left, the ladder is omitted. A step with min 0, max 50, unit 亩 and price
  // 10 reads "0-50 亩" and "¥10/亩".
  const steps = quoteRule.map(parseRule).filter((step) => step !== undefined);
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <NumberBadge index={index} size={BADGE_SIZE} />
        <Text style={styles.name}>{templateName}</Text>
        <KindBadge kind={type} />
      </View>
      {condition || cropName ? (
        <View style={styles.conditions}>
          {condition ? <Text style={styles.condition}>{condition}</Text> : null}
          {cropName ? <Text style={styles.condition}>适用：{cropName}</Text> : null}
        </View>
      ) : null}
      {steps.length > 0 && (
        <View style={styles.ladder}>
          {steps.map(({ min = 0, max = 0, unit = '', price = 0 }, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two steps may be alike.
            <View key={position} style={[styles.step, position > 0 && styles.separated]}>
              <Text style={styles.range}>{`${min}-${max} ${unit}`}</Text>
              <Text style={styles.price}>
                ¥{price}
                <Text style={styles.unit}>/{unit}</Text>
              </Text>
            </View>
          ))}
        </View>
      )}
      {remark ? (
        <View style={[styles.remark, styles.separated]}>
          <View style={styles.remarkIcon}>
            <Icon color={REMARK_COLOR} icon={Info} size={14} />
          </View>
          <Text style={styles.remarkText}>{remark}</Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * Looks up label and icon by kind, so a new kind needs an entry in that table.
 */
function KindBadge({ kind }: { kind: QuoteKind }) {
  const { label, icon } = QUOTE_KINDS[kind];
  return (
    <View style={styles.kind}>
      <Icon color={firstLevelTheme.info} icon={icon} size={12} />
      <Text style={styles.kindText}>{label}</Text>
    </View>
  );
}

/**
 * Also the line height of the name and the height of the kind's badge, which keeps all three level
 * on the first line. It has to stay above the styles, which read it as soon as the module loads;
 * the components read it only when they render.
 */
const BADGE_SIZE = 22;
/**
 * Shared by the remark's icon and text.
 */
const REMARK_COLOR = '#FF8C00';

/**
 * The ladder's margin of -4 takes back half of the 8 that each step has as padding. With the
 * card's gap of 10, the first step's text thus begins 10 - 4 + 8 = 14 below the part above it. The
 * remark sits 10 below its separating line, as far as that line is from the card's previous part.
 */
const styles = StyleSheet.create({
  card: { ...quoteFrame, gap: 10 },
  // A long name goes on below its first line, beside which the badges stay.
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  name: {
    flex: 1,
    color: colors.text,
    fontSize: typography.subtitle,
    fontWeight: '600',
    lineHeight: BADGE_SIZE,
  },
  kind: {
    height: BADGE_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderRadius: BADGE_SIZE / 2,
    backgroundColor: '#EAF1FC',
  },
  kindText: { color: firstLevelTheme.info, fontSize: typography.tiny, fontWeight: '500' },
  conditions: {
    gap: 2,
    paddingHorizontal: spacing.md,
    paddingVertical: 8,
    borderRadius: radii.md / 2,
    backgroundColor: colors.card,
  },
  condition: { color: firstLevelTheme.textSecondary, fontSize: typography.small, lineHeight: 20 },
  // Its rows bring room of their own.
  ladder: { marginVertical: -4 },
  step: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: spacing.md,
    paddingVertical: 8,
  },
  separated: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.border },
  range: { flexShrink: 1, color: colors.text, fontSize: typography.body, lineHeight: 20 },
  price: {
    flexShrink: 1,
    color: colors.text,
    fontSize: typography.subtitle,
    fontWeight: '700',
    lineHeight: 20,
    textAlign: 'right',
  },
  unit: { color: colors.textSec, fontSize: typography.tiny, fontWeight: '400' },
  remark: { flexDirection: 'row', gap: 6, paddingTop: 10 },
  // In the middle of the first line.
  remarkIcon: { height: 18, justifyContent: 'center' },
  remarkText: { flex: 1, color: REMARK_COLOR, fontSize: typography.small, lineHeight: 18 },
});
