import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardScroll } from '@/platform/keyboard-scroll';
import { AppNavBar } from '@/ui/app-nav-bar';
import { PageLoading } from '@/ui/loading';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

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
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <AppNavBar title={title} />
      {loading ? (
        <PageLoading />
      ) : (
        <KeyboardScroll
          bottomOffset={spacing.lg}
          contentContainerStyle={[
            styles.column,
            { paddingBottom: spacing.lg + (foot ? 0 : bottom) },
          ]}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        >
          {children}
        </KeyboardScroll>
      )}
      {foot && <View style={[styles.foot, { paddingBottom: bottom + spacing.sm }]}>{foot}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: firstLevelTheme.content },
  column: { gap: spacing.sm, padding: layout.pagePadding },
  foot: {
    paddingHorizontal: layout.pagePadding,
    paddingTop: spacing.sm,
    borderColor: firstLevelTheme.border,
    borderTopWidth: 1,
    backgroundColor: firstLevelTheme.surface,
  },
});
