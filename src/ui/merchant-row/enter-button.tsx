import { StyleSheet, Text } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';

interface EnterButtonProps {
  /** The merchant's, for screen readers. */
  name: string;
  title?: string;
  onPress: () => void;
}

/** For the end of a `MerchantRow`. */
export function EnterButton({ name, title = '进店', onPress }: EnterButtonProps) {
  return (
    <PressArea
      aria-label={title + name}
      hitSlop={6}
      onPress={onPress}
      pressedOpacity={0.86}
      style={styles.button}
    >
      <Text style={styles.title}>{title}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: spacing.sm,
    borderWidth: 1,
    borderColor: firstLevelTheme.info,
    borderRadius: radii.pill,
  },
  title: { ...pageText.caption, color: firstLevelTheme.info, fontWeight: '600' },
});
