import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AppNavBarProps } from '@/ui/page-frame/app-nav-bar';
import { BarPage } from '@/ui/page-frame/bar-page';
import { BottomBar } from '@/ui/page-frame/bottom-bar';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

interface CaacScreenProps extends Pick<AppNavBarProps, 'onBack' | 'right'> {
  title: string;
  children: ReactNode;
  /** Stays below what scrolls. */
  footer?: ReactNode;
  /** Another one brings the content back to its top. */
  scrollKey?: string | number;
  /** Scrolls down to where the content ends, as soon as only that leads on. */
  showsEnd?: boolean;
  backgroundColor?: string;
}

/** The frame of every page of the trainer. */
export function CaacScreen({
  children,
  footer,
  scrollKey,
  showsEnd,
  backgroundColor = firstLevelTheme.content,
  ...bar
}: CaacScreenProps) {
  const insets = useSafeAreaInsets();
  const scroller = useRef<ScrollView>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it only says when.
  useLayoutEffect(() => {
    scroller.current?.scrollTo({ y: 0, animated: false });
  }, [scrollKey]);
  useEffect(() => {
    if (showsEnd) scroller.current?.scrollToEnd();
  }, [showsEnd]);

  const paddingBottom = spacing.lg + (footer ? 0 : insets.bottom);
  return (
    <BarPage {...bar} style={{ backgroundColor }} tone="light">
      <ScrollView
        contentContainerStyle={[styles.content, { paddingBottom }]}
        ref={scroller}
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
