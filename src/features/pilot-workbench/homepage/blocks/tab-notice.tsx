/*
 * A centred icon above a text, for a tab without a list to show. `onRetry` decides between two
 * kinds: with it the notice is red and has a button to load again, without it the notice is in the
 * secondary text colour and has none.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/ui/button';
import { Icon, type IconProps } from '@/ui/icon';
import { colors, radii, spacing, typography } from '../homepage-theme';

interface TabNoticeProps {
  icon: IconProps['icon'];
  text: string;
  /** Given where a load has failed. */
  onRetry?: () => void;
}

/** What a tab shows in place of its list. */
export function TabNotice({ icon, text, onRetry }: TabNoticeProps) {
  // Shared by icon and text, so that the two match.
  const color = onRetry ? colors.red : colors.textSec;
  return (
    <View style={styles.notice}>
      <Icon color={color} icon={icon} size={40} strokeWidth={1.5} />
      <Text style={[styles.text, { color }]}>{text}</Text>
      {onRetry && (
        <Button color={colors.accent} onPress={onRetry} style={styles.retry} title="重试" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: spacing.md, padding: 2 * spacing.xl },
  text: { fontSize: typography.body, lineHeight: 20, textAlign: 'center' },
  retry: { borderRadius: radii.md },
});
