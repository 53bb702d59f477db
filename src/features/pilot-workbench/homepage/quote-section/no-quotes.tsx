/*
 * Draws the card that takes the place of the price list when a pilot has no templates: an icon on
 * a round disc, a title, and a hint to ask the pilot. It has no props and no state, and
 * QuoteSection returns it instead of its cards.
 */
import Tag from 'lucide-react-native/icons/tag';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { colors, spacing, typography } from '../homepage-theme';
import { quoteFrame } from './quote-frame';

export function NoQuotes() {
  return (
    <View style={styles.card}>
      <View style={styles.disc}>
        <Icon color={colors.textSec} icon={Tag} />
      </View>
      <Text style={styles.title}>飞手暂未设置报价</Text>
      <Text style={styles.hint}>您可以联系飞手了解具体报价信息</Text>
    </View>
  );
}

/**
 * Halved for the corner radius: 52 / 2 = 26 turns the square into a circle.
 */
const DISC_SIZE = 52;

/**
 * paddingVertical is more specific than the frame's padding, so the card has 28 above and below
 * but keeps 14 at the sides.
 */
const styles = StyleSheet.create({
  card: { ...quoteFrame, alignItems: 'center', paddingVertical: 28 },
  disc: {
    width: DISC_SIZE,
    height: DISC_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: spacing.md,
    borderRadius: DISC_SIZE / 2,
    backgroundColor: colors.card,
  },
  title: {
    color: colors.text,
    fontSize: typography.subtitle,
    fontWeight: '600',
    lineHeight: 22,
    textAlign: 'center',
  },
  hint: {
    marginTop: 4,
    color: colors.textSec,
    fontSize: typography.small,
    lineHeight: 20,
    textAlign: 'center',
  },
});
