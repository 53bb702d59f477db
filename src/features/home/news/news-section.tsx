import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NewsCategory } from './news-categories';
import { NewsCategoryBar } from './news-category-bar';
import { NewsList, type NewsListProps } from './news-list';

export type { NewsSectionHandle } from './news-list';

/** The news, with a bar that chooses among them. */
export function NewsSection(props: Omit<NewsListProps, 'category'>) {
  const [category, setCategory] = useState<NewsCategory>('all');
  return (
    <View style={styles.section}>
      <NewsCategoryBar onSelect={setCategory} selected={category} />
      {/* Another category starts anew, and what comes late for this one is dropped. */}
      <NewsList {...props} category={category} key={category} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { minHeight: 360, paddingBottom: 20 } });
