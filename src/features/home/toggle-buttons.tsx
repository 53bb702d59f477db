/*
 * Draws the buttons that lengthen or shorten a list, both built on one `Toggle`. The outer two
 * choose the text, the icon and the spoken label, and `Toggle` hands whatever else it gets on to
 * `PressArea`. While more rows load, the show-more button is disabled and has no icon.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { StyleSheet, Text } from 'react-native';
import { Icon, type IconProps } from '@/ui/icon';
import { PressArea, type PressAreaProps } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';

interface ToggleButtonProps {
  /** What the list is called, for screen readers. */
  list: string;
  onPress: () => void;
}

export function ShowLessButton({ list, onPress }: ToggleButtonProps) {
  // The visible text doesn't say which list it acts on, so the label adds that: a `list` of '网点'
  // is spoken as '收起网点'.
  return <Toggle aria-label={`收起${list}`} icon={ChevronUp} onPress={onPress} title="收起" />;
}

export function ShowMoreButton({
  list,
  loading,
  onPress,
}: ToggleButtonProps & { loading: boolean }) {
  return (
    <Toggle
      aria-label={`查看更多${list}`}
      disabled={loading}
      icon={loading ? undefined : ChevronDown}
      onPress={onPress}
      title={loading ? '加载中...' : '查看更多'}
    />
  );
}

interface ToggleProps extends PressAreaProps {
  title: string;
  icon?: IconProps['icon'];
}

/**
 * `area` is spread before the fixed opacity and style, so those win over values that a caller
 * passes.
 */
function Toggle({ title, icon, ...area }: ToggleProps) {
  return (
    <PressArea
      {...area}
      pressedOpacity={0.86}
      style={[styles.toggle, area.disabled && styles.disabled]}
    >
      <Text style={pageText.secondary}>{title}</Text>
      {icon && <Icon color={firstLevelTheme.textSecondary} icon={icon} size={16} />}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  toggle: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    paddingHorizontal: spacing.sm,
  },
  disabled: { opacity: 0.6 },
});
