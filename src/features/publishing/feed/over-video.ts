import { StyleSheet } from 'react-native';
import { palette } from '@/ui/theme';

/** White has to be read on a pale sky, too. */
export const overVideo = StyleSheet.create({
  text: {
    color: palette.white,
    textShadowColor: 'rgba(0,0,0,0.45)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
});
