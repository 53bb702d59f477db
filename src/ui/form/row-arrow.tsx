import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { firstLevelTheme } from '@/ui/theme';

/** Its tip touches the edge, where the icon alone would stand off. */
export function RowArrow({ color = firstLevelTheme.textTertiary }: { color?: string }) {
  return (
    <View style={styles.arrow}>
      <Icon color={color} icon={ChevronRight} size={16} />
    </View>
  );
}

const styles = StyleSheet.create({ arrow: { marginRight: -5 } });
