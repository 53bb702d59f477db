import { type ReactNode, useLayoutEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useCoveredView } from '@/platform/covered-view';
import { jumpTo, restStyle, usePageTurns } from '@/platform/paging';

interface PageColumnProps {
  /** Of the pages, in their order. */
  ids: string[];
  /** The page that is watched. */
  current: number;
  onCurrentChange: (index: number) => void;
  /** Somebody tries to go on to another page, whether or not there is one. */
  onTurn: () => void;
  pageHeight: number;
  renderPage: (index: number) => ReactNode;
  /** Below the last page. */
  footer: ReactNode;
}

/** A page is watched once so much of it is on the screen. */
const VISIBLE_SHARE = 0.8;
const LATEST_REPORT_MS = 100;

/**
 * Pages as high as the screen, one above the other. Only the watched one and its neighbours are there.
 * When others come in front of them, the watched one keeps its place on the screen.
 */
export function PageColumn({
  ids,
  current,
  onCurrentChange,
  onTurn,
  pageHeight,
  renderPage,
  footer,
}: PageColumnProps) {
  const scroller = useRef<ScrollView>(null);
  const pageTurns = usePageTurns(scroller, onTurn);
  const offset = useRef(0);
  const watched = useRef({ id: '', index: 0, pageHeight: 0 });
  const lastJump = useRef({ from: 0, time: 0 });
  const id = ids[current];

  useLayoutEffect(() => {
    const last = watched.current;
    watched.current = { id, index: current, pageHeight };
    const isSame = last.id === id && last.pageHeight === pageHeight;
    const y = isSame ? offset.current + (current - last.index) * pageHeight : current * pageHeight;
    if (y === offset.current) return;
    lastJump.current = { from: offset.current, time: Date.now() };
    offset.current = y;
    jumpTo(scroller.current, y);
  }, [id, current, pageHeight]);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    const { from, time } = lastJump.current;
    // Phones may still report the place from before a jump.
    if (Date.now() - time < LATEST_REPORT_MS && Math.abs(y - from) < pageHeight / 2) return;
    offset.current = y;
    const index = Math.round(y / pageHeight);
    const hidden = Math.abs(y / pageHeight - index);
    if (index === watched.current.index || hidden > 1 - VISIBLE_SHARE || !ids[index]) return;
    watched.current = { id: ids[index], index, pageHeight };
    onCurrentChange(index);
  }

  const first = Math.max(0, current - 1);
  return (
    <ScrollView
      {...pageTurns}
      onScroll={follow}
      ref={scroller}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
    >
      <View style={{ height: ids.length * pageHeight }}>
        {ids.map((pageId, index) => (
          <View key={pageId} style={[styles.page, restStyle, { top: index * pageHeight }]} />
        ))}
        {ids.slice(first, current + 2).map((pageId, place) => (
          <Page isWatched={pageId === id} key={pageId} top={(first + place) * pageHeight}>
            {renderPage(first + place)}
          </Page>
        ))}
      </View>
      {footer}
    </ScrollView>
  );
}

interface PageProps {
  isWatched: boolean;
  top: number;
  children: ReactNode;
}

function Page({ isWatched, top, children }: PageProps) {
  const view = useRef<View>(null);
  useCoveredView(view, !isWatched);
  return (
    <View aria-hidden={!isWatched} ref={view} style={[styles.page, { top }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ page: { position: 'absolute', right: 0, left: 0 } });
