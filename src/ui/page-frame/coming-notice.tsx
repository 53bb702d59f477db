/*
 * Shows a general picture with a line of text under it, both in the middle of the space the parent
 * leaves.
 */
import { StyleSheet, View } from 'react-native';
import { emptyImages } from '@/ui/images/empty';
import { ListEmptyState } from '@/ui/list-empty-state';
import { Picture } from '@/ui/picture';
import { spacing } from '@/ui/theme';

/** Fills the place of what isn't open yet. */
export function ComingNotice({ text = '暂未开放' }: { text?: string }) {
  return (
    <View style={styles.notice}>
      <Picture contentFit="contain" source={emptyImages.general} style={styles.picture} />
      <ListEmptyState emptyText={text} style={styles.text} />
    </View>
  );
}

/**
 * `flex: 0` is meant for the text's own height, so that picture and text are centred as one group.
 */
const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 200, height: 150 },
  text: { flex: 0, paddingVertical: spacing.md },
});
