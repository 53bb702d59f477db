/*
 * Draws the bar above a post: the way back, the author and a report button. The arrow does not
 * depend on the post, so people can leave while it loads or after it failed; the rest appears once
 * a post is handed in.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { goBack } from '@/core/navigation/go-back';
import type { PublishPost } from '@/services/api/publish';
import { Avatar } from '@/ui/avatar';
import { useReportAuthor } from '@/ui/comments/use-report-author';
import { IconButton } from '@/ui/icon-button';
import { resolveLocalImageUrl } from '@/ui/image-url';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { AuthorPortrait } from './author-portrait';

interface PostBarProps {
  /** None until it is loaded. */
  post?: PublishPost;
  /**
   * Undefined when no user is known; it goes on to useReportAuthor as it is.
   */
  viewerId?: string;
}

/** Who wrote the post, and the ways back and to a report. */
export function PostBar({ post, viewerId }: PostBarProps) {
  // The bar itself is padded by the inset, so its background also fills the strip behind the
  // status bar.
  const { top } = useSafeAreaInsets();
  // A hook has to run on each render, also before there is a post, so the author is passed at the
  // press instead.
  const report = useReportAuthor(viewerId, '未获取到作者信息');
  // Without a post or an author both are empty strings. An author with no picture gets a plain
  // avatar 32 wide that cannot be pressed, so the homepage is reached only through a real
  // portrait.
  const { userId = '', nickname = '' } = post?.author ?? {};
  return (
    <View style={[styles.bar, { paddingTop: top + spacing.xxs }]}>
      <IconButton
        color={firstLevelTheme.text}
        icon={ChevronLeft}
        label="返回"
        onPress={goBack}
        style={styles.back}
      />
      {post && (
        <>
          {post.author?.avatarUrl ? (
            <AuthorPortrait
              address={resolveLocalImageUrl(post.author.avatarUrl)}
              nickname={nickname}
              userId={userId}
            />
          ) : (
            <Avatar size={32} uri="" />
          )}
          <Text numberOfLines={1} style={styles.name}>
            {nickname}
          </Text>
          <PressArea onPress={() => report(userId, nickname)} style={styles.report}>
            <Text style={pageText.secondary}>举报</Text>
          </PressArea>
        </>
      )}
    </View>
  );
}

/**
 * The name takes the free room and is cut to one line, which keeps the report button at the far
 * edge however long the name is.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    // The arrow stands where other bars have it.
    paddingHorizontal: spacing.sm,
    paddingBottom: spacing.xxs,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: firstLevelTheme.border,
    backgroundColor: firstLevelTheme.surface,
  },
  back: { width: 40, minWidth: 40 },
  name: { ...pageText.title, flex: 1, fontWeight: '700' },
  report: {
    minWidth: 40,
    minHeight: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
