import { memo, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NewsArticle } from '@/services/api/article';
import { formatTimeAgo } from '@/ui/formats';
import { ListEmptyState } from '@/ui/list-empty-state';
import { firstLevelTheme, layout } from '@/ui/theme';
import { formatViewCount } from './format-view-count';
import type { NewsCategory } from './news-categories';
import { NewsListFooter } from './news-list-footer';
import { NewsListItem } from './news-list-item';
import { trackNews } from './track-news';
import { useNewsList } from './use-news-list';

export interface NewsSectionHandle {
  /** Of the next page, unless there is none or a load runs. */
  loadMore: () => void;
  /** Completes when the load has ended, with `false` when it failed. */
  refresh: () => Promise<boolean>;
}

export interface NewsListProps {
  category: NewsCategory;
  onArticlePress: (articleId: string) => void;
  /** Whether the end of the page that the list stands in is about to be seen. */
  isEndNear: () => boolean;
  ref?: Ref<NewsSectionHandle>;
}

/** Stands in the page's own scroll view, which asks for further pages. */
export function NewsList({ category, onArticlePress, isEndNear, ref }: NewsListProps) {
  const news = useNewsList(category, isEndNear);
  const { items, hasMore, failed, loadMore, refresh, retry } = news;
  useImperativeHandle(ref, () => ({ loadMore, refresh }));

  if (items.length === 0) {
    return (
      <ListEmptyState
        emptyText="暂无资讯"
        error={failed ? '资讯加载失败' : null}
        loading={news.initialLoading}
        loadingText="正在加载资讯..."
        onRetry={retry}
        retryText="重新加载"
      />
    );
  }
  return (
    <>
      {items.map((article, index) => (
        <NewsRow
          article={article}
          key={article.articleId}
          onPress={onArticlePress}
          separated={index > 0}
        />
      ))}
      <NewsListFooter
        failed={failed && !news.refreshing}
        hasMore={hasMore}
        loading={news.loadingMore}
        onRetry={retry}
      />
    </>
  );
}

interface NewsRowProps {
  article: NewsArticle;
  separated: boolean;
  onPress: (articleId: string) => void;
}

/** All rows stay mounted, so none is drawn anew when the next page comes. */
const NewsRow = memo(function NewsRow({ article, separated, onPress }: NewsRowProps) {
  const { articleId, title, coverImage, createdAt, viewCount } = article;
  return (
    <>
      {separated && <View style={styles.separator} />}
      <NewsListItem
        coverImage={coverImage}
        onPress={() => {
          trackNews('click', article);
          onPress(articleId);
        }}
        timeAgo={formatTimeAgo(createdAt)}
        title={title}
        views={formatViewCount(viewCount)}
      />
    </>
  );
});

const styles = StyleSheet.create({
  separator: {
    height: StyleSheet.hairlineWidth,
    marginHorizontal: layout.pagePadding,
    backgroundColor: firstLevelTheme.border,
  },
});
