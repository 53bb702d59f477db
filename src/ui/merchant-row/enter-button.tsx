import { StyleSheet, Text, View } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';

interface EnterButtonProps {
  /** The merchant's, for screen readers. */
  name: string;
  onPress: () => void;
}

/** For the end of a `MerchantRow`. */
export function EnterButton({ name, onPress }: EnterButtonProps) {
  return (
    <PressArea aria-label={`进店${name}`} hitSlop={6} onPress={onPress} pressedOpacity={0.86}>
      <EnterLabel text="进店" />
    </PressArea>
  );
}

/** What shows of such a button, for cards that are pressed in another way. */
export const EnterLabel = ({ text }: { text: string }) => (
  <View style={styles.label}>
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  label: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: spacing.sm,
    borderWidth: 1,
    borderColor: firstLevelTheme.info,
    borderRadius: radii.pill,
  },
  text: { ...pageText.caption, color: firstLevelTheme.info, fontWeight: '600' },
});
