/*
 * Runs the search page over a fixed set of orders, without a server. Until a search is made it
 * shows the history; afterwards it shows the orders whose job contains the keyword.
 */
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { PaginatedFlatList } from '@/ui/paged-list';
import { SearchHistory } from '@/ui/search/search-history';
import { SearchPage } from '@/ui/search/search-page';
import { useSearchHistory } from '@/ui/search/use-search-history';
import { makeOrder, WorkOrderRow } from '../work-orders';

/**
 * The five jobs take turns, so 60 orders hold 12 of each; 水稻 is in two job names and finds 24.
 */
const ORDERS = Array.from({ length: 60 }, (_, index) => makeOrder(index + 1));

/** Finds jobs by their name, as the mall does; `?tone=light` as the merchants' pages do. */
export default function Search() {
  const { tone = 'dark' } = useLocalSearchParams<{ tone?: 'dark' | 'light' }>();
  // The tone is part of the key, so the two looks keep separate histories.
  const searches = useSearchHistory(`pieces_${tone}_search_history`);
  const [text, setText] = useState('');
  // The search that was made, apart from the text being typed, so typing alone doesn't filter.
  // Going back empties it but leaves the text.
  const [keyword, setKeyword] = useState('');

  // Also called with a word from the history, which is why the text is set here too.
  const search = (newKeyword: string) => {
    if (!newKeyword) return;
    setText(newKeyword);
    setKeyword(newKeyword);
    searches.add(newKeyword);
  };

  return (
    <SearchPage
      onBack={keyword ? () => setKeyword('') : undefined}
      onChangeText={setText}
      onSearch={search}
      placeholder="搜索作业"
      text={text}
      tone={tone}
    >
      {keyword ? (
        <PaginatedFlatList
          data={ORDERS.filter(({ job }) => job.includes(keyword))}
          emptyProps={{ emptyText: '暂无搜索结果' }}
          hasMore={false}
          keyboardShouldPersistTaps="handled"
          keyExtractor={({ id }) => id}
          pullToRefreshEnabled={false}
          renderItem={({ item }) => <WorkOrderRow height={72} order={item} />}
        />
      ) : (
        <SearchHistory editable={tone === 'dark'} onChoose={search} searches={searches} />
      )}
    </SearchPage>
  );
}
