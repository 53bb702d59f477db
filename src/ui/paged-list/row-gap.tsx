import { StyleSheet, View } from 'react-native';
import { spacing } from '@/ui/theme';

/**
 * For the `ItemSeparatorComponent` of a list. A `gap` in its style belongs to no row, and a list whose
 * view begins in one may jump to its start when rows come.
 */
export const RowGap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({ gap: { height: spacing.sm } });
