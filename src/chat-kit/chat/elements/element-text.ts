import type { TextStyle } from 'react-native';
import { firstLevelTheme } from '@/ui/theme';

/** A long press on a bubble opens its actions and must select nothing. */
export const elementText: TextStyle = {
  color: firstLevelTheme.text,
  fontSize: 14,
  lineHeight: 20,
  userSelect: 'none',
};
