/*
 * Draws the choice card for leaving the pilot open, with an icon and two texts; selection and
 * presses pass straight through to the shared card.
 */
import Users from 'lucide-react-native/icons/users';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';
import { ChoiceCard } from './choice-card';

/** The choice of no particular pilot. */
export function AnyoneCard({ selected, onPress }: { selected: boolean; onPress: () => void }) {
  // The label says title and caption in one phrase, because it replaces the texts inside for
  // screen readers.
  return (
    <ChoiceCard label="暂不指定，由平台匹配可接单飞手" onPress={onPress} selected={selected}>
      <View style={styles.icon}>
        <Icon color={firstLevelTheme.accent} icon={Users} />
      </View>
      <View style={styles.texts}>
        <Text style={pageText.title}>暂不指定</Text>
        <Text style={pageText.caption}>由平台匹配附近可接单飞手</Text>
      </View>
    </ChoiceCard>
  );
}

/**
 * The icon box is 52 wide like the avatar on a pilot's card, so the texts of both kinds of card
 * line up.
 */
const styles = StyleSheet.create({
  icon: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.md,
    backgroundColor: firstLevelTheme.accentSoft,
  },
  texts: { flex: 1, gap: spacing.xxs },
});
