/*
 * Draws the undo, clear and confirm buttons of the signature pad. It keeps no state: the caller
 * passes the actions along with isEmpty, which disables all three buttons, and saving, which shows
 * on the confirm button alone.
 */
import Trash from 'lucide-react-native/icons/trash-2';
import Undo from 'lucide-react-native/icons/undo-2';
import { StyleSheet, Text, View } from 'react-native';
import { Icon, type IconProps } from '@/ui/icon';
import { PillButton } from '@/ui/pill-button';
import { PressArea } from '@/ui/press-area';
import { layout, lightTheme, palette, spacing, typography } from '@/ui/theme';

/**
 * Also what a toolbar drawn through renderToolbar receives, so a change here reaches those callers
 * too.
 */
export interface ToolbarActions {
  undo: () => void;
  clear: () => void;
  /** Reads the drawing and uploads it. */
  save: () => void;
  /**
   * Turns false as soon as a stroke begins, not when it ends.
   */
  isEmpty: boolean;
}

/**
 * The saving flag stands outside ToolbarActions, so only this built-in toolbar gets it.
 */
export function SignatureToolbar({
  undo,
  clear,
  save,
  isEmpty,
  saving,
}: ToolbarActions & { saving: boolean }) {
  return (
    <View style={styles.toolbar}>
      <ToolbarButton disabled={isEmpty} icon={Undo} onPress={undo} title="撤销" />
      <ToolbarButton disabled={isEmpty} icon={Trash} onPress={clear} title="清除" />
      <PillButton
        blockedOpacity={0.5}
        busy={saving}
        color={isEmpty || saving ? palette.gray700 : lightTheme.primary}
        disabled={isEmpty}
        onPress={save}
        style={styles.save}
        title="确认签名"
      />
    </View>
  );
}

interface ToolbarButtonProps {
  icon: IconProps['icon'];
  title: string;
  disabled: boolean;
  onPress: () => void;
}

function ToolbarButton({ icon, title, disabled, onPress }: ToolbarButtonProps) {
  const color = disabled ? palette.gray300 : lightTheme.text;
  return (
    <PressArea disabled={disabled} onPress={onPress} style={styles.tool}>
      <Icon color={color} icon={icon} size={20} />
      <Text style={[styles.toolTitle, { color }]}>{title}</Text>
    </PressArea>
  );
}

/**
 * The automatic left margin pushes the confirm button to the far end, away from undo and clear.
 */
const styles = StyleSheet.create({
  toolbar: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, paddingTop: spacing.xs },
  tool: {
    minWidth: 56,
    minHeight: layout.minTouchTarget,
    gap: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  toolTitle: { fontSize: typography.footnote },
  save: { minWidth: 140, marginLeft: 'auto' },
});
