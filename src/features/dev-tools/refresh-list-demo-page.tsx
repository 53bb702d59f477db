/*
 * A list page over made-up posts with pull to refresh and loading of further pages.
 * usePaginatedList holds the paging state and calls fetchDemoPostsPage, toPaginatedFlatListProps
 * turns that state into list props, and PostCard draws each item.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppNavBar } from '@/ui/page-frame/app-nav-bar';
import {
  PaginatedFlatList,
  RowGap,
  toPaginatedFlatListProps,
  usePaginatedList,
} from '@/ui/paged-list';
import { SectionCard } from '@/ui/section-card';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, lightTheme, palette, spacing } from '@/ui/theme';
import { type DemoPost, fetchDemoPostsPage } from './demo-posts';

export function RefreshListDemoPage() {
  // Added to the lower padding of the list so that the last card clears the system area: an inset
  // of 34 gives 34 + spacing.md.
  const { bottom } = useSafeAreaInsets();
  // fetchPage is a function of the module, so the hook gets the same reference on each render.
  // With 10 to a page, the first one already brings the single post.
  const posts = usePaginatedList({ pageSize: 10, fetchPage: fetchDemoPostsPage });
  return (
    <View style={styles.screen}>
      <AppNavBar
        backgroundColor={lightTheme.danger}
        borderBottom={false}
        title="列表示例"
        titleColor={palette.white}
        tone="dark"
      />
      <PaginatedFlatList
        {...toPaginatedFlatListProps(posts)}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + spacing.md }]}
        ItemSeparatorComponent={RowGap}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <PostCard post={item} />}
      />
    </View>
  );
}

/**
 * The title may wrap freely, but the body is cut after two lines.
 */
function PostCard({ post }: { post: DemoPost }) {
  return (
    <SectionCard style={styles.card}>
      <Text style={pageText.title}>{post.title}</Text>
      <Text numberOfLines={2} style={pageText.secondary}>
        {post.body}
      </Text>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: firstLevelTheme.content },
  content: { padding: layout.pagePadding },
  card: { gap: spacing.xs, borderColor: firstLevelTheme.border, borderWidth: 1 },
});
