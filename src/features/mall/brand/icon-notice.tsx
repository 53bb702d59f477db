/*
 * Centres an icon above a text, which ListEmptyState gets as an error if there is a retry and as a
 * plain empty text if not.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, type IconProps } from '@/ui/icon';
import { ListEmptyState } from '@/ui/list-empty-state';
import { firstLevelTheme } from '@/ui/theme';

interface IconNoticeProps extends Pick<IconProps, 'icon'> {
  text: string;
  /** Makes it a failure. */
  onRetry?: () => void;
}

/** What shows in place of the machines. */
export const IconNotice = ({ icon, text, onRetry }: IconNoticeProps) => (
  <View style={styles.notice}>
    <Icon color={firstLevelTheme.textTertiary} icon={icon} size={40} />
    {onRetry ? (
      <ListEmptyState error={text} onRetry={onRetry} style={styles.text} />
    ) : (
      <ListEmptyState emptyText={text} style={styles.text} />
    )}
  </View>
);

/**
 * Without flex 0 the text could take up the free height, and icon and text would no longer stand
 * together in the middle.
 */
const styles = StyleSheet.create({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 0, paddingVertical: 12 },
});
