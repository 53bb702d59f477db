/*
 * Draws a paged list of search results, with the rows and their keys supplied by the caller and
 * the texts and spacing fixed here.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  PaginatedFlatList,
  type PaginatedListState,
  RowGap,
  toPaginatedFlatListProps,
} from '@/ui/paged-list';
import { layout, spacing } from '@/ui/theme';

/**
 * One row type ties the list state to the key and render functions, so they cannot be mixed up.
 */
interface FoundListProps<Row>
  extends Pick<ComponentProps<typeof PaginatedFlatList<Row>>, 'keyExtractor' | 'renderItem'> {
  list: PaginatedListState<Row>;
  /** Else it keeps its place for when it does again. */
  isShown: boolean;
}

export function FoundList<Row>({ list, isShown, ...rows }: FoundListProps<Row>) {
  const { bottom } = useSafeAreaInsets();
  // The fixed props come after both spreads and so win over them. Hiding is done by style, as
  // unmounting would lose the scroll position. Taps are let through to rows while the keyboard is
  // open.
  return (
    <PaginatedFlatList
      {...toPaginatedFlatListProps(list)}
      {...rows}
      bounces={false}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + spacing.md }]}
      emptyProps={TEXTS}
      error={list.error && `搜索失败，${list.error}`}
      ItemSeparatorComponent={RowGap}
      keyboardShouldPersistTaps="handled"
      pullToRefreshEnabled={false}
      style={!isShown && styles.hidden}
    />
  );
}

const TEXTS = { loadingText: '搜索中...', emptyText: '暂无搜索结果' };

const styles = StyleSheet.create({
  content: { paddingTop: spacing.sm, paddingHorizontal: layout.pagePadding },
  hidden: { display: 'none' },
});
