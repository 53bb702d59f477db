/*
 * Shows the invitation as one pressable strip. A press records two analytics events and then calls
 * the parent, which does the navigating. The single label on the outside speaks for the texts
 * within.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import UserPlus from 'lucide-react-native/icons/user-round-plus';
import { StyleSheet, Text, View } from 'react-native';
import { AnalyticsEvent, trackEvent, trackEventData } from '@/services/analytics';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing, typography } from '@/ui/theme';
import { profileColors } from './profile-colors';

export function InviteBanner({ onPress }: { onPress: () => void }) {
  // Events are sent before onPress, so they are recorded ahead of the page change. Neither call is
  // awaited, so the navigation doesn't wait for them.
  function press() {
    trackEvent(AnalyticsEvent.InviteFlyerClick);
    trackEventData(AnalyticsEvent.MyInviteRewardClick, { source: 'my_center' });
    onPress();
  }

  return (
    <PressArea
      aria-label="邀请有奖，成功入驻可获得奖励"
      onPress={press}
      pressedColor={profileColors.featurePressed}
      style={styles.banner}
    >
      <Icon color={accent} icon={UserPlus} size={22} />
      <View style={styles.words}>
        <Text style={styles.title}>邀请有奖</Text>
        <Text style={styles.text}>成功入驻可获得奖励</Text>
      </View>
      <View style={styles.link}>
        <Text style={styles.linkText}>去邀请</Text>
        <Icon color={accent} icon={ChevronRight} size={14} />
      </View>
    </PressArea>
  );
}

/**
 * Must stand above the styles: StyleSheet.create below reads it while the module loads, and a
 * const can't be read before its line has run. The component itself reads it only when it renders.
 */
const accent = firstLevelTheme.accentPressed;

const styles = StyleSheet.create({
  banner: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    paddingHorizontal: 14,
    borderRadius: 10,
    backgroundColor: profileColors.feature,
  },
  words: { flex: 1 },
  title: { ...pageText.label, fontWeight: '600' },
  text: { ...pageText.footnote, color: firstLevelTheme.textSecondary },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  linkText: { color: accent, fontSize: typography.caption, fontWeight: '600', lineHeight: 18 },
});
