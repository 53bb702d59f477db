import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { jumpTo } from '@/platform/paging';
import { isCovered } from '@/ui/is-covered';
import type { AppNavBarProps } from '@/ui/page-frame/app-nav-bar';
import { BarPage } from '@/ui/page-frame/bar-page';
import { BottomBar } from '@/ui/page-frame/bottom-bar';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

interface CaacScreenProps extends Pick<AppNavBarProps, 'onBack' | 'right'> {
  title: string;
  children: ReactNode;
  /** Stays below what scrolls. */
  footer?: ReactNode;
  /** Another one brings the content back to its top, or to the height that `scrollTop` says. */
  scrollKey?: string | number;
  scrollTop?: number;
  /** Scrolls down to where the content ends, as soon as only that leads on. */
  showsEnd?: boolean;
  /** Only the waiting shows; what comes after it stands where the content stood before. */
  loading?: boolean;
  backgroundColor?: string;
}

/** The frame of every page of the trainer. */
export function CaacScreen({
  children,
  footer,
  scrollKey,
  scrollTop = 0,
  showsEnd = false,
  loading = false,
  backgroundColor = firstLevelTheme.content,
  ...bar
}: CaacScreenProps) {
  const insets = useSafeAreaInsets();
  const scroller = useRef<ScrollView>(null);
  const place = useRef(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it only says when.
  useLayoutEffect(() => {
    place.current = scrollTop;
  }, [scrollKey]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it only says when.
  useLayoutEffect(() => {
    jumpTo(scroller.current, loading ? 0 : place.current);
  }, [scrollKey, loading]);

  useEffect(() => {
    if (!showsEnd) return;
    // Android lays out what is new there only after this.
    const frame = requestAnimationFrame(() => scroller.current?.scrollToEnd());
    return () => cancelAnimationFrame(frame);
  }, [showsEnd]);

  function keepPlace({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (!loading && !isCovered(nativeEvent.layoutMeasurement)) {
      place.current = nativeEvent.contentOffset.y;
    }
  }

  const paddingBottom = spacing.lg + (footer ? 0 : insets.bottom);
  return (
    <BarPage {...bar} style={{ backgroundColor }} tone="light">
      <ScrollView
        contentContainerStyle={[styles.content, { paddingBottom }]}
        onScroll={keepPlace}
        ref={scroller}
        scrollEventThrottle={100}
        style={styles.scroller}
      >
        {children}
      </ScrollView>
      {footer && (
        <BottomBar style={[styles.footer, { paddingBottom: Math.max(insets.bottom, spacing.md) }]}>
          {footer}
        </BottomBar>
      )}
    </BarPage>
  );
}

const styles = StyleSheet.create({
  scroller: { flex: 1 },
  content: { gap: spacing.md, paddingHorizontal: layout.pagePadding, paddingTop: spacing.md },
  footer: { paddingTop: layout.pagePadding },
});
