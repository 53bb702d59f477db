/*
 * Fills the place of a page that has nothing to show with an icon, a reason and buttons below it.
 * The way back is there in every case, while the second button depends on `onRetry`.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, Text, View } from 'react-native';
import { goBack } from '@/core/navigation/go-back';
import { Icon } from '@/ui/icon';
import { PillButton } from '@/ui/pill-button';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

interface MachineFailureProps {
  /**
   * Shown as it is given, so the caller has to supply words that a user can read.
   */
  text: string;
  /** None where another try can't help. */
  onRetry?: () => void;
}

/**
 * Without `onRetry` the row holds the back button alone, still centred.
 */
export function MachineFailure({ text, onRetry }: MachineFailureProps) {
  return (
    <View style={styles.page}>
      <Icon color={firstLevelTheme.textTertiary} icon={CircleAlert} size={48} strokeWidth={1.5} />
      <Text style={styles.text}>{text}</Text>
      <View style={styles.buttons}>
        <PillButton
          color={firstLevelTheme.surface}
          onPress={goBack}
          style={styles.button}
          title="返回"
          titleColor={firstLevelTheme.text}
        />
        {onRetry && <PillButton onPress={onRetry} style={styles.button} title="重试" />}
      </View>
    </View>
  );
}

/**
 * `flex: 1` lets the notice take the height of its parent, which centring needs. The shared
 * minimum width keeps both buttons alike though their titles may differ.
 */
const styles = StyleSheet.create({
  page: {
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
