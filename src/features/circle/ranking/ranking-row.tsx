/*
 * Renders one line of the ranking list: the rank in a small disc, the portrait, the name above
 * city and order count, and the amount at the right. All values come straight from the item; the
 * press handler is passed on to the portrait, so the rest of the row doesn't react to touch.
 */
import { StyleSheet, Text, View } from 'react-native';
import { c } from '@/features/circle/look/circle-tokens';
import { RankingAvatar, type RankingAvatarProps } from './ranking-avatar';

interface RankingRowProps extends Pick<RankingAvatarProps, 'item' | 'onAvatarPress'> {
  /**
   * The last row goes without the divider below it.
   */
  isLast?: boolean;
}

/** A place below the podium. */
export function RankingRow({ item, isLast = false, onAvatarPress }: RankingRowProps) {
  const { rank, name, city, orderCount, amount } = item;
  // Destructuring a string takes its first whole character, so an emoji isn't cut in half. ' 老周'
  // gives '老'; a blank name trims to nothing and falls back to '飞'.
  const [initial = '飞'] = name.trim();
  // An empty city is filtered out before the join, so the second line then starts with the order
  // count and not with a stray dot.
  return (
    <View style={[styles.row, !isLast && styles.line]}>
      <View style={styles.place}>
        <Text style={styles.rank}>{rank}</Text>
      </View>
      <RankingAvatar
        circleStyle={styles.portrait}
        item={item}
        onAvatarPress={onAvatarPress}
        size={38}
        style={styles.avatar}
      >
        <Text style={styles.initial}>{initial}</Text>
      </RankingAvatar>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.meta}>
          {[city, `完成 ${orderCount} 单`].filter(Boolean).join(' · ')}
        </Text>
      </View>
      <Text numberOfLines={1} style={styles.amount}>
        {amount}
      </Text>
    </View>
  );
}

/**
 * The portrait's wrapper is 44 square around a picture of 38, which leaves 3 on each side as extra
 * room to touch. The texts take the free width, while the amount is capped at 92 so that a long
 * one can't crowd out the name.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 62, paddingVertical: 10 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: c.divider },
  place: {
    width: 22,
    height: 22,
    marginRight: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: c.cardMuted,
  },
  rank: { color: c.textSec, fontSize: 12, fontWeight: '600' },
  avatar: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  portrait: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: c.border,
    backgroundColor: c.cardMuted,
  },
  initial: { color: c.textSec, fontSize: 14, fontWeight: '600' },
  texts: { flex: 1, marginLeft: 6 },
  name: { color: c.text, fontSize: 14, fontWeight: '600', lineHeight: 20 },
  meta: { color: c.textSec, fontSize: 12, lineHeight: 17 },
  amount: {
    maxWidth: 92,
    marginLeft: 12,
    color: c.text,
    fontSize: 15,
    fontWeight: '600',
    fontVariant: ['tabular-nums'],
    textAlign: 'right',
  },
});
