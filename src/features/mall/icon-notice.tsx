/*
 * Centres an icon, a text and up to two buttons in the room that the parent gives. A button shows
 * only if its handler is passed, and with both the way back stands left of the retry.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/ui/button';
import { Icon, type IconProps } from '@/ui/icon';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

interface IconNoticeProps extends Pick<IconProps, 'icon'> {
  text: string;
  onBack?: () => void;
  onRetry?: () => void;
}

/** What shows in place of machines, and the ways on. */
export const IconNotice = ({ icon, text, onBack, onRetry }: IconNoticeProps) => (
  <View style={styles.notice}>
    <Icon color={firstLevelTheme.textTertiary} icon={icon} size={48} strokeWidth={1.5} />
    <Text style={styles.text}>{text}</Text>
    <View style={styles.buttons}>
      {onBack && (
        <Button
          color={firstLevelTheme.surface}
          onPress={onBack}
          style={styles.button}
          title="返回"
          titleColor={firstLevelTheme.text}
        />
      )}
      {onRetry && <Button onPress={onRetry} style={styles.button} title="重试" />}
    </View>
  </View>
);

/**
 * `flex: 1` needs a parent with height to spare, or there is nothing to centre in. The row of
 * buttons keeps its gap and margin even when it is empty, so a notice without buttons sits
 * slightly above the middle.
 */
const styles = StyleSheet.create({
  notice: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    padding: layout.pagePadding,
  },
  text: { ...pageText.body, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: spacing.sm, marginTop: spacing.xs },
  button: { minWidth: 120 },
});
