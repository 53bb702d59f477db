import { StyleSheet } from 'react-native';
import { firstLevelTheme, radii } from '@/ui/theme';

/** What hangs below a tab, above the machines. */
export const dropdownCard = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderBottomLeftRadius: radii.md,
    borderBottomRightRadius: radii.md,
    backgroundColor: firstLevelTheme.surface,
    boxShadow: '0 8px 20px rgba(17, 19, 24, 0.16)',
  },
}).card;
