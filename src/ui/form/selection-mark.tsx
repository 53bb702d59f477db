/*
 * Draws a round or square mark that is filled and holds a check once selected. It keeps no state
 * and handles no press, so both are up to the control around it.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { firstLevelTheme, radii } from '@/ui/theme';

interface SelectionMarkProps {
  selected: boolean;
  square?: boolean;
}

export function SelectionMark({ selected, square }: SelectionMarkProps) {
  // Later styles win: `square` replaces the circle's size and radius, and `selected` its border
  // colour.
  return (
    <View style={[styles.mark, square && styles.square, selected && styles.selected]}>
      {selected && (
        <Icon color={firstLevelTheme.chromeText} icon={Check} size={14} strokeWidth={2.5} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  mark: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: firstLevelTheme.borderStrong,
    borderRadius: 11,
  },
  square: { width: 20, height: 20, borderRadius: radii.xs },
  selected: { borderColor: firstLevelTheme.text, backgroundColor: firstLevelTheme.text },
});
