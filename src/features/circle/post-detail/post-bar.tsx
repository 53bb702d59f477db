import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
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
import { useAuthorHomepage } from './use-author-homepage';

interface PostBarProps {
  /** None until it is loaded. */
  post?: PublishPost;
  viewerId?: string;
}

/** Who wrote the post, and the ways back and to a report. */
export function PostBar({ post, viewerId }: PostBarProps) {
  const { top } = useSafeAreaInsets();
  const report = useReportAuthor(viewerId, '未获取到作者信息');
  const { userId = '', nickname = '' } = post?.author ?? {};
  return (
    <View style={[styles.bar, { paddingTop: top + spacing.xxs }]}>
      <IconButton color={firstLevelTheme.text} icon={ChevronLeft} label="返回" onPress={goBack} />
      {post && (
        <>
          <AuthorAvatar author={post.author} />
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

function AuthorAvatar({ author }: Pick<PublishPost, 'author'>) {
  const { busy, open } = useAuthorHomepage();
  if (!author?.avatarUrl) return <Avatar size={32} uri="" />;
  return (
    <PressArea
      aria-busy={busy}
      aria-label={`查看${author.nickname}的主页`}
      disabled={busy}
      onPress={() => open(author.userId)}
      style={styles.avatar}
    >
      <Avatar size={AVATAR_SIZE - 2 * AVATAR_EDGE} uri={resolveLocalImageUrl(author.avatarUrl)} />
      {busy && (
        <View style={styles.veil}>
          <ActivityIndicator color="#FFF" size="small" />
        </View>
      )}
    </PressArea>
  );
}

const AVATAR_SIZE = 46;
const AVATAR_EDGE = 2;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingBottom: spacing.xxs,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: firstLevelTheme.border,
    backgroundColor: firstLevelTheme.surface,
  },
  avatar: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    padding: AVATAR_EDGE,
    overflow: 'hidden',
    borderRadius: AVATAR_SIZE / 2,
    backgroundColor: firstLevelTheme.surface,
  },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  name: { ...pageText.title, flex: 1 },
  report: {
    minWidth: layout.minTouchTarget,
    minHeight: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: spacing.xs,
  },
});
