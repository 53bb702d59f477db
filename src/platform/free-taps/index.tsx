import { StyleSheet, View } from 'react-native';
import type { FreeTapAreaProps } from './free-tap-area-props';

/** Hears of the taps that no control within takes. */
export function FreeTapArea({ onTap, isSnug, children }: FreeTapAreaProps) {
  return (
    <View
      onResponderRelease={onTap}
      onStartShouldSetResponder={() => true}
      style={!isSnug && styles.area}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
