/*
 * Shows an order's status as a coloured dot with a title, an optional hint and a round badge with
 * an icon. All of it comes from one status config, so a new status needs no change here unless it
 * brings a new badge variant.
 */
import Activity from 'lucide-react-native/icons/activity';
import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, Text, View } from 'react-native';
import type { OrderStatusConfig } from '@/features/order-fulfilment/order-status';
import { growLines } from '@/platform/text-growth';
import { Heading } from '@/ui/heading';
import { Icon } from '@/ui/icon';
import { pageText } from '@/ui/text-styles';

/**
 * Has to hold an icon for each `badgeVariant`, as the lookup below has no fallback.
 */
const BADGE_ICONS = { ribbon: Activity, done: Check, cancelled: X } as const;

export function OrderStatusSummary({ config }: { config: OrderStatusConfig }) {
  // One colour paints the dot, the icon and, thinned out, the badge. It has to be in the form
  // #RRGGBB, because the badge appends two digits for opacity: '#FF7D00' becomes '#FF7D001A',
  // about a tenth opaque.
  const { label, hint, color, badgeVariant } = config;
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <View style={styles.status}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <Heading style={pageText.display} title={label} />
        </View>
        {hint ? (
          <Text numberOfLines={growLines(1)} style={pageText.secondary}>
            {hint}
          </Text>
        ) : null}
      </View>
      <View style={[styles.badge, { backgroundColor: color + FAINT }]}>
        <Icon color={color} icon={BADGE_ICONS[badgeVariant]} strokeWidth={2} />
      </View>
    </View>
  );
}

/** How much shines through, as the last two digits of a colour. */
const FAINT = '1A';

/**
 * Dot and badge are circles because their radius is half their size; change both together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
