/*
 * Puts an article's title, time, views and markup above the heading of its comments. The data
 * comes in whole as one record, and `ArticleBody` finds the height of the markup by itself.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { NewsArticle } from '@/services/api/article';
import { Heading } from '@/ui/heading';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { ArticleBody } from './article-body';
import { formatTime } from './format-time';

/** The article, and the heading of what people say about it. */
export function ArticleContent({ article }: { article: NewsArticle }) {
  // `commentCount` shows in the heading only above zero: 12 gives `留言 12`, and 0 gives just `留言`.
  const { title, createdAt, viewCount, content, commentCount } = article;
  return (
    <>
      <View style={styles.article}>
        <Heading style={pageText.display} title={title} />
        <Text style={styles.meta}>{`${formatTime(createdAt)}  ${viewCount}浏览`}</Text>
        <ArticleBody content={content} />
      </View>
      <View style={styles.rule} />
      <Heading style={styles.comments} title={commentCount > 0 ? `留言 ${commentCount}` : '留言'} />
    </>
  );
}

/**
 * The side padding belongs to `article`, so the rule, which stands outside it, runs across the
 * full width.
 */
const styles = StyleSheet.create({
  article: { paddingHorizontal: layout.pagePadding, paddingVertical: spacing.md },
  meta: { ...pageText.footnote, marginTop: spacing.xs, marginBottom: spacing.md },
  rule: { height: 4, backgroundColor: firstLevelTheme.surfaceMuted },
  comments: { padding: layout.pagePadding },
});
