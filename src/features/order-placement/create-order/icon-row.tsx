import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Icon } from '@/ui/icon';
import { firstLevelTheme } from '@/ui/theme';
import { RowHead, type RowHeadProps, rowStyles } from './row-head';

interface IconRowProps extends RowHeadProps {
  value: string;
  /** Stands in place of an empty value. */
  placeholder?: string;
  onPress: () => void;
}

export function IconRow({ icon, label, value, placeholder, onPress }: IconRowProps) {
  return (
    <Pressable
      onPress={() => onPress()}
      role="button"
      style={({ pressed }) => [rowStyles.row, pressed && rowStyles.pressed]}
    >
      <RowHead icon={icon} label={label} />
      <Text numberOfLines={1} style={[rowStyles.value, !value && styles.placeholder]}>
        {value || placeholder}
      </Text>
      <RowChevron />
    </Pressable>
  );
}

export function RowChevron() {
  return <Icon color={firstLevelTheme.textTertiary} icon={ChevronRight} size={16} />;
}

const styles = StyleSheet.create({ placeholder: { color: firstLevelTheme.textTertiary } });
