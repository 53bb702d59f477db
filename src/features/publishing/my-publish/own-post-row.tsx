/*
 * Draws one post as a row: cover, title, detail and day in an area that opens it, and a button
 * that deletes it. The button stands beside that area and not inside it, so a press on it doesn't
 * open the post as well.
 */
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, Text, View } from 'react-native';
import type { PublishPost } from '@/services/api/publish';
import { CoverPicture } from '@/ui/cover-picture';
import { IconButton } from '@/ui/icon-button';
import { resolveImageUrl } from '@/ui/image-url';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';

interface OwnPostRowProps {
  post: PublishPost;
  /** Stands below the title. */
  detail: string;
  /** The server's date and time. */
  date?: string;
  onPress: () => void;
  onDelete: () => void;
}

/**
 * The empty default lets a post without a date be cut like the others. '2027-01-01 08:00:00' is
 * shown as '2027-01-01', its first ten characters.
 */
export function OwnPostRow({ post, detail, date = '', onPress, onDelete }: OwnPostRowProps) {
  // `||` also replaces an empty title, which `??` would keep. The delete button's label is built
  // from the result, so it names the row it belongs to.
  const title = post.title || '无标题';
  return (
    <View style={styles.row}>
      <PressArea onPress={onPress} style={styles.post}>
        <CoverPicture address={resolveImageUrl(post.coverUrl)} style={styles.cover} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={pageText.title}>
            {title}
          </Text>
          <Text style={pageText.caption}>{detail}</Text>
          <Text style={pageText.footnote}>{date.slice(0, 10)}</Text>
        </View>
      </PressArea>
      <IconButton
        color={firstLevelTheme.textSecondary}
        icon={Trash}
        label={`删除${title}`}
        onPress={onDelete}
        size={18}
        style={styles.delete}
      />
    </View>
  );
}

/**
 * Half of it is the corner radius, so the button is a circle of 36 as long as its content doesn't
 * stretch it.
 */
const DELETE_SIZE = 36;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.sm,
    borderRadius: radii.md,
    backgroundColor: firstLevelTheme.surface,
  },
  post: { flex: 1, flexDirection: 'row', gap: spacing.sm },
  cover: {
    width: 52,
    height: 52,
    borderRadius: radii.sm,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  texts: { flex: 1 },
  delete: {
    minWidth: DELETE_SIZE,
    minHeight: DELETE_SIZE,
    borderRadius: DELETE_SIZE / 2,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
});
