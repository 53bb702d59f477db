import type { TextStyle } from 'react-native';
import { firstLevelTheme } from '@/ui/theme';

export const elementText = {
  color: firstLevelTheme.text,
  fontSize: 14,
  lineHeight: 20,
  // A long press on a bubble opens its actions and must select nothing.
  userSelect: 'none',
  // For the browser: the page's own wrapping breaks lines early, which leaves a bubble wider than its text.
  textWrapStyle: 'auto',
} as TextStyle;
