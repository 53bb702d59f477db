/*
 * Draws the top of the update dialog: logo, app name and two pills that lead from the running
 * version to the latest. The running version comes from APP_VERSION, the latest from the caller.
 * It keeps no state, and whether it can be closed depends on the caller alone.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, Text, View } from 'react-native';
import { APP_NAME, APP_VERSION } from '@/core/app-info';
import { gradient } from '@/platform/gradient';
import { Icon } from '@/ui/icon';
import { IconButton } from '@/ui/icon-button';
import { profileImages } from '@/ui/images/profile';
import { Picture } from '@/ui/picture';
import { darkText } from '@/ui/text-styles';
import { darkTheme, palette, radii, spacing, typography } from '@/ui/theme';

interface UpdateHeaderProps {
  /**
   * Shown behind a fixed "v", so 9.0 reads as v9.0.
   */
  latestVersion: string;
  /** Without it there is no close button. */
  onClose?: () => void;
}

/** The dark top of the update dialog: which app, and from which version to which. */
export function UpdateHeader({ latestVersion, onClose }: UpdateHeaderProps) {
  // The modal leaves out onClose for a forced update, and the cross goes with it.
  return (
    <View style={styles.header}>
      <Picture source={profileImages.whiteLogo} style={styles.logo} />
      <Text style={styles.name}>{APP_NAME}</Text>
      <View style={styles.versions}>
        <Text style={styles.version}>当前 v{APP_VERSION}</Text>
        <Icon color={darkTheme.textSecondary} icon={ArrowRight} size={14} />
        <Text style={[styles.version, styles.latest]}>最新 v{latestVersion}</Text>
      </View>
      {onClose && (
        <IconButton
          color={darkTheme.textSecondary}
          icon={X}
          label="关闭"
          onPress={onClose}
          size={20}
          style={styles.close}
        />
      )}
    </View>
  );
}

/**
 * The pills wrap when two long versions don't fit side by side. latest comes after version in the
 * style array, so its colours win while padding and radius stay. overflow is hidden so that the
 * text's background follows the round corners on iOS too. close is placed absolutely, which keeps
 * the cross from shifting the centred column.
 */
const styles = StyleSheet.create({
  header: {
    ...gradient('linear-gradient(135deg, #1A1A1A, #2A2A2A)'),
    alignItems: 'center',
    padding: spacing.lg,
  },
  logo: { width: 72, height: 72, borderRadius: radii.lg },
  name: { ...darkText.section, marginTop: spacing.sm },
  versions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    marginTop: spacing.sm,
  },
  version: {
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: radii.pill,
    backgroundColor: 'rgba(255,255,255,0.12)',
    color: darkTheme.textSecondary,
    fontSize: typography.footnote,
  },
  latest: { backgroundColor: palette.white, color: palette.ink, fontWeight: '600' },
  close: { position: 'absolute', top: 0, right: 0 },
});
