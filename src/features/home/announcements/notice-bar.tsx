/*
 * Draws a one-line bar with a message between two icons, and passes a press on to its owner. It
 * keeps no state.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Megaphone from 'lucide-react-native/icons/megaphone';
import { StyleSheet, Text } from 'react-native';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';

/**
 * A long message is cut to one line, so the whole text has to be shown by what `onPress` opens. An
 * empty message would still draw the bar; `AnnouncementNotice` leaves it out then.
 */
export function NoticeBar({ message, onPress }: { message: string; onPress: () => void }) {
  return (
    <PressArea onPress={onPress} style={styles.bar}>
      <Icon color={firstLevelTheme.accent} icon={Megaphone} size={18} />
      <Text numberOfLines={1} style={styles.message}>
        {message}
      </Text>
      <Icon color={firstLevelTheme.chromeTextTertiary} icon={ChevronRight} size={16} />
    </PressArea>
  );
}

/**
 * `flex: 1` gives the text the width that the icons leave, which keeps the chevron at the right
 * edge.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderColor: firstLevelTheme.chromeBorder,
    borderRadius: radii.md,
    borderWidth: StyleSheet.hairlineWidth,
    backgroundColor: firstLevelTheme.chromeElevated,
  },
  message: { ...pageText.label, flex: 1, color: firstLevelTheme.chromeText },
});
