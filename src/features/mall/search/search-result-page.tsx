/*
 * Holds the typed text, the search on show and the timer of a search about to begin. A press on
 * search goes through `searchSoon`, and after the wait `search` stores, shows and reports the
 * keyword; an old keyword that is chosen skips the wait. Going back first closes the results, and
 * leaves the page only when none are open.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';
import { useRouteParams } from '@/core/navigation/use-route-params';
import {
  isTransactionSource,
  SCENE_SOURCE,
  SECONDHAND_SOURCE,
} from '@/features/mall/product-source';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { SearchHistory } from '@/ui/search/search-history';
import { SearchPage } from '@/ui/search/search-page';
import { useSearchHistory } from '@/ui/search/use-search-history';
import { SearchResults } from './search-results';

/** Finds brands, shops and machines by their names. */
export function SearchResultPage() {
  const { mode } = useRouteParams<'/mall/search-result'>();
  const searches = useSearchHistory('search_history');
  const [text, setText] = useState('');
  /** What the results show, or nothing while the old keywords do. */
  const [shown, setShown] = useState<{ keyword: string }>();
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Must stay the same function between renders. A new one would make the focus effect clean up
  // and run again, and that would cancel a waiting search whenever the text changes.
  const stopWaiting = useCallback(() => clearTimeout(waiting.current), []);
  // Whoever has left meanwhile searches no more.
  useFocusEffect(useCallback(() => stopWaiting, [stopWaiting]));

  // A keyword chosen from the history can overtake a waiting one, so the timer goes first. `shown`
  // gets a new object even for the same keyword, by which the results notice a repeated search.
  function search(keyword: string) {
    stopWaiting();
    searches.add(keyword);
    setShown({ keyword });
    trackEventData(AnalyticsEvent.Search, { keyword, scene: 'mall' });
    trackEventData(AnalyticsEvent.MallSearchTrigger, { keyword });
  }

  // Each press starts the wait anew: presses at 0 and 200 ms search once, at 500 ms, for the
  // keyword of the second. An empty keyword leaves a waiting search alone.
  function searchSoon(keyword: string) {
    if (!keyword) return;
    stopWaiting();
    waiting.current = setTimeout(() => search(keyword), REPEATED_PRESS_MS);
  }

  function closeResults() {
    stopWaiting();
    setShown(undefined);
  }

  return (
    <SearchPage
      onBack={shown ? closeResults : undefined}
      onChangeText={setText}
      onSearch={searchSoon}
      placeholder="搜索商品"
      text={text}
      tone="dark"
    >
      {shown ? (
        <SearchResults
          search={shown}
          source={isTransactionSource(mode) ? SECONDHAND_SOURCE : SCENE_SOURCE}
        />
      ) : (
        <SearchHistory
          editable
          onChoose={(chosen) => {
            setText(chosen);
            search(chosen);
          }}
          searches={searches}
        />
      )}
    </SearchPage>
  );
}

/** Presses that follow each other sooner search once. */
const REPEATED_PRESS_MS = 300;
