/*
 * Fetches the pilot's own homepage and mounts the editor only once there is a record for it to
 * start from. A loader stands in while the request runs, and a failure shows its text with a retry
 * that goes back to the fetching hook's reload. The three views hang on separate conditions rather
 * than on one choice, so what is seen together follows from what the hook returns.
 */
import { router } from 'expo-router';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, Text, View } from 'react-native';
import { goBack } from '@/core/navigation/go-back';
import { useRecord } from '@/hooks/use-record';
import { fetchPilotHomepage } from '@/services/api/pilot-homepage';
import { Button } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { PageLoading } from '@/ui/loading';
import { LightStatusBar } from '@/ui/page-frame/light-status-bar';
import { colors, spacing, typography } from '../homepage-theme';
import { HomepageEditor } from './homepage-editor';

/** Where pilots edit what others see of them. */
export function SetViewPage() {
  const { data, loading, error, reload } = useRecord(fetchPilotHomepage, [], {
    failureText: '获取主页信息失败',
  });
  return (
    <View style={styles.page}>
      <LightStatusBar />
      {loading && <PageLoading variant="white" />}
      {error && <LoadFailure error={error} onRetry={reload} />}
      {data && <HomepageEditor homepage={data} />}
    </View>
  );
}

interface LoadFailureProps {
  error: string;
  onRetry: () => void;
}

/**
 * The text is shown as it comes from the hook. Where the router has a page to go back to, the
 * retry is the only button here.
 */
function LoadFailure({ error, onRetry }: LoadFailureProps) {
  return (
    <View style={styles.failure}>
      <Icon color={colors.red} icon={CircleAlert} size={48} />
      <Text style={styles.error}>{error}</Text>
      <Button color={colors.white} onPress={onRetry} title="重试" titleColor={colors.text} />
      {/* The system's own way back leads out of the app from a page that it was started at. */}
      {!router.canGoBack() && <Button color="transparent" onPress={goBack} title="返回" />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.bg },
  failure: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.lg,
    padding: spacing.xl,
  },
  error: { color: colors.white, fontSize: typography.body, lineHeight: 20, textAlign: 'center' },
});
