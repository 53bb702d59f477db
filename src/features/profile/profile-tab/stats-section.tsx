/*
 * Draws the counts of the person's posts as a row of equal cells that can be pressed. The items
 * come from `useProfileStats`, and a press hands the item's key back to the parent, which decides
 * what to open.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { profileColors } from './profile-colors';
import type { ProfileStatItem } from './use-profile-stats';

interface StatsSectionProps {
  items: ProfileStatItem[];
  onPress: (key: ProfileStatItem['key']) => void;
}

export function StatsSection({ items, onPress }: StatsSectionProps) {
  return (
    <View style={styles.row}>
      {items.map(({ key, value }) => {
        // The title is that of the page the cell leads to, so both change together. With the value
        // it forms the spoken label, such as "历史浏览 210".
        const { title } = PROFILE_ROUTES[key];
        return (
          <PressArea
            aria-label={`${title} ${value}`}
            key={key}
            onPress={() => onPress(key)}
            pressedColor={profileColors.pressed}
            style={styles.cell}
          >
            <Text numberOfLines={1} style={styles.value}>
              {value}
            </Text>
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
          </PressArea>
        );
      })}
    </View>
  );
}

/**
 * Digits of equal width keep a number from shifting when it changes, say from 210 to 211.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: spacing.xs,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: firstLevelTheme.border,
  },
  cell: {
    flex: 1,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 10,
    borderRadius: 10,
  },
  value: { ...pageText.section, fontVariant: ['tabular-nums'] },
  title: { ...pageText.footnote, color: firstLevelTheme.textSecondary },
});
