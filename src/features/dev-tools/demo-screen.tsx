/*
 * The common frame of the demo pages: a titled bar, a scrolling column of cards and an optional
 * foot below it. While loading is true the column is not mounted, so state kept inside the cards
 * is lost; the bar and the foot stay.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardScroll } from '@/platform/keyboard-scroll';
import { PageLoading } from '@/ui/loading';
import { BarPage } from '@/ui/page-frame/bar-page';
import { BottomBar } from '@/ui/page-frame/bottom-bar';
import { layout, spacing } from '@/ui/theme';

interface DemoScreenProps {
  title: string;
  /** Takes the place of the cards. */
  loading?: boolean;
  /** Stays below the cards while they scroll. */
  foot?: ReactNode;
  children: ReactNode;
}

/** One column of cards below the bar. */
export function DemoScreen({ title, loading = false, foot, children }: DemoScreenProps) {
  // Without a foot the column reaches the lower edge of the screen and adds this inset to its end;
  // with a foot, spacing.lg alone is enough.
  const { bottom } = useSafeAreaInsets();
  return (
    <BarPage title={title} tone="light">
      {loading ? (
        <PageLoading />
      ) : (
        <KeyboardScroll
          bottomOffset={spacing.lg}
          contentContainerStyle={[
            styles.column,
            { paddingBottom: spacing.lg + (foot ? 0 : bottom) },
          ]}
          showsVerticalScrollIndicator={false}
        >
          {children}
        </KeyboardScroll>
      )}
      {foot && <BottomBar>{foot}</BottomBar>}
    </BarPage>
  );
}

/**
 * The paddingBottom set in the component replaces this padding on the lower side.
 */
const styles = StyleSheet.create({
  column: { gap: spacing.sm, padding: layout.pagePadding },
});
