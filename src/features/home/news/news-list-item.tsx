/*
 * Draws one news row, with the title above its facts on the left and the cover on the right. Views
 * and time come formatted from the caller; only the cover's address is worked out here. The whole
 * row is one press area.
 */
import Newspaper from 'lucide-react-native/icons/newspaper';
import { StyleSheet, Text, View } from 'react-native';
import { CoverPicture } from '@/ui/cover-picture';
import { Icon } from '@/ui/icon';
import { resolveImageUrl } from '@/ui/image-url';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, radii, spacing } from '@/ui/theme';

interface NewsListItemProps {
  /**
   * Cut off after two lines, so long titles don't stretch the row.
   */
  title: string;
  /** Ready texts. */
  views: string;
  timeAgo: string;
  /** Stored path or address; empty without a picture. */
  coverImage: string;
  onPress: () => void;
}

export function NewsListItem({ title, views, timeAgo, coverImage, onPress }: NewsListItemProps) {
  return (
    <PressArea onPress={onPress} pressedOpacity={0.86} style={styles.row}>
      <View style={styles.words}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <View style={styles.facts}>
          <Text style={pageText.footnote}>{views}浏览</Text>
          <Text style={pageText.footnote}>{timeAgo}</Text>
        </View>
      </View>
      <CoverPicture
        address={resolveImageUrl(coverImage)}
        placeholder={<Icon color={firstLevelTheme.textTertiary} icon={Newspaper} size={22} />}
        style={styles.cover}
      />
    </PressArea>
  );
}

/**
 * `words` takes the width that the fixed cover leaves, and pushes the facts to the bottom under a
 * short title. In `title` the weight comes after the spread, so it wins over that of the body
 * text.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 92,
    flexDirection: 'row',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    paddingHorizontal: layout.pagePadding,
  },
  words: { flex: 1, justifyContent: 'space-between', gap: spacing.xxs },
  title: { ...pageText.body, fontWeight: '600' },
  facts: { flexDirection: 'row', gap: spacing.sm },
  cover: {
    width: 98,
    height: 68,
    borderRadius: radii.sm,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
});
