/*
 * Draws a card that asks for missing brands or models and leads to the feedback page. The whole
 * card is one press area with one label for screen readers, so the icons and the two lines need no
 * handlers of their own.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import MessageCircle from 'lucide-react-native/icons/message-circle-more';
import { StyleSheet, Text, View } from 'react-native';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, radii, spacing } from '@/ui/theme';

/** For whoever has looked through all brands in vain. */
export function FeedbackCard() {
  const openOnce = useOpenOnce();
  return (
    <PressArea
      aria-label="反馈缺少的品牌或机型"
      onPress={() => openOnce(MALL_ROUTES.feedback.path)}
      pressedColor={firstLevelTheme.surfaceMuted}
      style={styles.card}
    >
      <View style={styles.icon}>
        <Icon color={firstLevelTheme.accent} icon={MessageCircle} size={22} />
      </View>
      <View style={styles.texts}>
        <Text style={pageText.title}>没找到想要的品牌？</Text>
        <Text style={pageText.caption}>提交品牌或机型需求</Text>
      </View>
      <Icon color={firstLevelTheme.textTertiary} icon={ChevronRight} size={16} />
    </PressArea>
  );
}

/**
 * The card has no margin, so its place is up to the parent. The texts take the width that the tile
 * and the chevron leave, which keeps the chevron at the right edge. The icon of 22 is centred in a
 * tile of 44, with 11 free on each side.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: layout.cardPadding,
    backgroundColor: firstLevelTheme.surface,
  },
  icon: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.sm,
    backgroundColor: firstLevelTheme.accentSoft,
  },
  texts: { flex: 1 },
});
