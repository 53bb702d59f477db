/*
 * Fills the page with a loader and lays the navigation bar over its top, rendered after the loader
 * so that it is drawn above it.
 */
import { StyleSheet, View } from 'react-native';
import { PageLoading } from '@/ui/loading';
import { ClearNavBar } from '@/ui/page-frame/clear-nav-bar';
import { colors } from './homepage-theme';

/** With a way back for whoever doesn't want to wait. */
export function HomepageLoading() {
  return (
    <View style={styles.page}>
      <PageLoading variant="white" />
      <ClearNavBar style={styles.bar} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.bg },
  bar: { position: 'absolute', top: 0 },
});
