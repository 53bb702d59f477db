import { StyleSheet, View } from 'react-native';
import { firstLevelTheme } from '@/ui/theme';

/** The ring of a choice, with a dot while it is the chosen one. */
export function RadioMark({ checked }: { checked: boolean }) {
  return (
    <View style={[styles.ring, checked && styles.checked]}>
      {checked && <View style={styles.dot} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: firstLevelTheme.textTertiary,
    borderRadius: 10,
    borderWidth: 1.5,
  },
  checked: { borderColor: firstLevelTheme.accent },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: firstLevelTheme.accent },
});
