/*
 * Draws a square-cornered refresh button that hands a new business id to its parent on each press.
 * It stores nothing itself, so the parent has to keep the id.
 */
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/ui/icon';
import { firstLevelTheme, layout, radii } from '@/ui/theme';

/** Its sign is drawn, because not every browser has a font for it. */
export function NewIdButton({ onNewId }: { onNewId: (id: string) => void }) {
  return (
    <Pressable
      aria-label="🔄"
      onPress={() => onNewId(`debug-biz-${Date.now()}`)}
      role="button"
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon color={firstLevelTheme.text} icon={RefreshCw} size={20} />
    </Pressable>
  );
}

/**
 * Only the width is set; the height follows from the icon or from a row that stretches its
 * children.
 */
const styles = StyleSheet.create({
  button: {
    width: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.sm,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  pressed: { opacity: 0.7 },
});
