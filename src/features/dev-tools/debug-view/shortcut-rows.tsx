/*
 * Draws one pressable row for each entry of SHORTCUTS. An entry with a target opens it through one
 * shared openOnce, while a null target calls openOrderDetail from the parent, because that
 * destination depends on an id this list does not know.
 */
import { StyleSheet, View } from 'react-native';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { Row } from '@/ui/form/row';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { SHORTCUTS } from './shortcuts';

export function ShortcutRows({ openOrderDetail }: { openOrderDetail: () => void }) {
  const openOnce = useOpenOnce();
  return (
    <View style={styles.rows}>
      {SHORTCUTS.map(({ id, title, target }) => (
        <Row
          arrow
          key={id}
          onPress={target ? () => openOnce(target) : openOrderDetail}
          style={styles.row}
          title={title}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: spacing.xs },
  row: {
    borderRadius: firstLevelTheme.contentRadius,
    backgroundColor: firstLevelTheme.surface,
  },
});
