import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppNavBar } from '@/ui/app-nav-bar';
import { PageLoading } from '@/ui/loading';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

interface DemoScreenProps {
  title: string;
  /** Takes the place of the cards. */
  loading?: boolean;
  children: ReactNode;
}

/** One column of cards below the bar. */
export function DemoScreen({ title, loading = false, children }: DemoScreenProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <AppNavBar title={title} />
      {loading ? (
        <PageLoading />
      ) : (
        <ScrollView
          contentContainerStyle={[styles.column, { paddingBottom: bottom + spacing.lg }]}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        >
          {children}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: firstLevelTheme.content },
  column: { gap: spacing.sm, padding: layout.pagePadding },
});
