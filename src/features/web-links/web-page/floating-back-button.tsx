/*
 * Draws a round back button over a page, placed by the safe-area insets so that it keeps clear of
 * a notch or status bar. What a press does is up to the caller.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { lightTheme, spacing } from '@/ui/theme';

/** For a page that covers the whole screen. */
export function FloatingBackButton({ onPress }: { onPress: () => void }) {
  // The distances add to the insets: with a top inset of 47 the button begins at 47 +
  // `spacing.xs`.
  const { top, left } = useSafeAreaInsets();
  return (
    <PressArea
      aria-label="返回"
      onPress={onPress}
      style={[styles.button, { top: top + spacing.xs, left: left + spacing.md }]}
    >
      <Icon color={lightTheme.text} icon={ChevronLeft} strokeWidth={2} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: lightTheme.surface,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.16)',
  },
});
