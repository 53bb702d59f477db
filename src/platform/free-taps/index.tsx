import { StyleSheet, View } from 'react-native';
import type { FreeTapAreaProps } from './free-tap-area-props';

/** Fills its parent, and hears of the taps that no control within takes. */
export function FreeTapArea({ onTap, children }: FreeTapAreaProps) {
  return (
    <View onResponderRelease={onTap} onStartShouldSetResponder={() => true} style={styles.area}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
