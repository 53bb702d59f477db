import { StyleSheet, Text, View } from 'react-native';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme, layout, spacing, typography } from '@/ui/theme';
import { SHORTCUTS } from './shortcuts';

export function ShortcutRows({ openOrderDetail }: { openOrderDetail: () => void }) {
  const openOnce = useOpenOnce();
  return (
    <View style={styles.rows}>
      {SHORTCUTS.map(({ id, title, target }) => (
        <PressArea
          aria-label={title}
          key={id}
          onPress={target ? () => openOnce(target) : openOrderDetail}
          pressedColor={firstLevelTheme.surfaceMuted}
          style={styles.row}
        >
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.arrow}>›</Text>
        </PressArea>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: spacing.xs },
  row: {
    minHeight: layout.minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: layout.cardPadding,
    borderRadius: firstLevelTheme.contentRadius,
    backgroundColor: firstLevelTheme.surface,
  },
  title: { flex: 1, color: firstLevelTheme.text, fontSize: typography.body },
  arrow: { color: firstLevelTheme.textTertiary, fontSize: typography.display },
});
