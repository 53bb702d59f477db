import { StyleSheet, View } from 'react-native';
import { firstLevelTheme } from '@/ui/theme';

/** Parts the blocks of a form, from edge to edge of its sheet. */
export function FormBand() {
  return <View style={styles.band} />;
}

const styles = StyleSheet.create({
  band: { height: 8, backgroundColor: firstLevelTheme.content },
});
