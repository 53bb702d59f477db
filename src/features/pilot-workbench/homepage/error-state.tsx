/*
 * Stands in for a homepage that can't be shown, in one of two forms chosen by whether there is an
 * error text. With a text it is a dark failure page that may offer another try; without one it is
 * a plain notice under a navigation bar, where going back is all that is left to do. Both leave
 * the navigation to the caller through the same callback.
 */
import CloudOff from 'lucide-react-native/icons/cloud-off';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import User from 'lucide-react-native/icons/user-round';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/ui/button';
import { Heading } from '@/ui/heading';
import { Icon } from '@/ui/icon';
import { AppNavBar } from '@/ui/page-frame/app-nav-bar';
import { LightStatusBar } from '@/ui/page-frame/light-status-bar';
import { colors, radii, spacing, typography } from './homepage-theme';

interface ErrorStateProps {
  /** None where there is no homepage at all. */
  error?: string;
  /**
   * Left out, the failure page shows just the button that leads back.
   */
  onRetry?: () => void;
  onBack: () => void;
}

/** In place of a homepage that doesn't exist, or that couldn't be loaded. */
export function ErrorState({ error, onRetry, onBack }: ErrorStateProps) {
  // An empty text counts as none too, so a retry passed along with it isn't offered. That is how a
  // page can hand over its retry in either case and still get the notice without it.
  if (!error) return <Unavailable onBack={onBack} />;
  return (
    <View style={[styles.page, styles.failure]}>
      <LightStatusBar />
      <Icon color={colors.textSec} icon={CloudOff} size={56} strokeWidth={1.25} />
      <Heading style={styles.title} title="加载失败" />
      <Text style={styles.error}>{error}</Text>
      {onRetry && (
        <Button
          color={colors.white}
          icon={RefreshCw}
          onPress={onRetry}
          style={styles.button}
          title="重新加载"
          titleColor={colors.text}
        />
      )}
      <Button
        color="transparent"
        onPress={onBack}
        style={[styles.button, styles.outlined]}
        title="返回上一页"
        titleColor={colors.white}
      />
    </View>
  );
}

/**
 * Takes no retry, as asking again for something that doesn't exist would bring the same answer.
 */
function Unavailable({ onBack }: Pick<ErrorStateProps, 'onBack'>) {
  return (
    <View style={styles.page}>
      <AppNavBar
        backgroundColor={colors.bg}
        borderBottom={false}
        onBack={onBack}
        title="用户主页"
        titleColor={colors.white}
        tone="dark"
      />
      <View style={styles.nothing}>
        <View style={styles.badge}>
          <Icon color={colors.textSec} icon={User} size={44} strokeWidth={1.5} />
        </View>
        <Text style={styles.nothingText}>这里什么都没有</Text>
      </View>
    </View>
  );
}

/**
 * The failure style is laid over the page style and so keeps its dark ground, whereas the notice
 * covers the space below its bar in white. The badge is a circle because its radius of 48 is half
 * of its side of 96.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.bg },
  failure: { alignItems: 'center', justifyContent: 'center', padding: 2 * spacing.lg },
  title: { marginTop: spacing.xl, color: colors.white },
  error: {
    marginTop: spacing.md / 2,
    marginBottom: 2 * spacing.lg,
    color: colors.textSec,
    fontSize: typography.body,
    lineHeight: 20,
    textAlign: 'center',
  },
  button: { width: '100%', marginTop: spacing.md, borderRadius: radii.md },
  outlined: { borderWidth: 1, borderColor: colors.textSec },
  nothing: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.lg,
    backgroundColor: colors.white,
  },
  badge: {
    width: 96,
    height: 96,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 48,
    backgroundColor: colors.card,
  },
  nothingText: { color: colors.textSec, fontSize: typography.body, lineHeight: 20 },
});
