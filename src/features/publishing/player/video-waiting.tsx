import { StyleSheet, View } from 'react-native';
import { LoadingIndicator } from '@/ui/loading/loading-indicator';

/** In the middle of a video that isn't there yet. */
export function VideoWaiting({ label }: { label: string }) {
  return (
    <View style={styles.middle}>
      <LoadingIndicator inverse label={label} variant="white" />
    </View>
  );
}

const styles = StyleSheet.create({
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
