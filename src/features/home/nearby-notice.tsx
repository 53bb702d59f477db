/*
 * Shows a box with an icon, a reason and, where something can be done, a button. The caller
 * chooses all the wording and the step behind the button.
 */
import { StyleSheet, Text, View } from 'react-native';
import { cardOutline } from '@/ui/card-outline';
import { Icon, type IconProps } from '@/ui/icon';
import { PillButton } from '@/ui/pill-button';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';

interface NearbyNoticeProps {
  icon: IconProps['icon'];
  text: string;
  /** None where nothing can be done about it. */
  action?: string;
  /**
   * The button needs this as well as `action`; with one of them missing or an empty label, the box
   * shows just icon and text.
   */
  onAction?: () => unknown;
}

/** Says why nothing nearby is listed. */
export function NearbyNotice({ icon, text, action, onAction }: NearbyNoticeProps) {
  return (
    <View style={styles.notice}>
      <Icon color={firstLevelTheme.textTertiary} icon={icon} size={28} />
      <Text style={pageText.secondary}>{text}</Text>
      {action && onAction && (
        <PillButton
          color={firstLevelTheme.surface}
          onPress={onAction}
          style={styles.action}
          title={action}
          titleColor={firstLevelTheme.text}
        />
      )}
    </View>
  );
}

/**
 * `minHeight` keeps the box the same size for short texts with or without a button, yet lets it
 * grow where a long one wraps.
 */
const styles = StyleSheet.create({
  notice: {
    minHeight: 148,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    paddingVertical: spacing.md,
    ...cardOutline,
  },
  action: {
    minHeight: 44,
    marginTop: spacing.xxs,
    borderColor: firstLevelTheme.borderStrong,
    borderWidth: 1,
  },
});
