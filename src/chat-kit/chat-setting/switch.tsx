/*
 * Draws a switch that keeps no state of its own. A press reports the opposite of `value`, and the
 * thumb moves only once the parent passes the new value back.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { palette } from '@/ui/theme';

interface SwitchProps {
  label: string;
  value?: boolean;
  onChange: (value: boolean) => void;
  trackStyle?: StyleProp<ViewStyle>;
  thumbStyle?: StyleProp<ViewStyle>;
}

/** Only shows its value. Its thumb alone can be pressed. */
export function Switch({ label, value = false, onChange, trackStyle, thumbStyle }: SwitchProps) {
  return (
    <View style={[styles.track, value && styles.on, trackStyle]}>
      <PressArea
        aria-checked={value}
        aria-label={label}
        hitSlop={12}
        onPress={() => onChange(!value)}
        pressedOpacity={1}
        role="switch"
        style={[styles.thumb, thumbStyle]}
      />
    </View>
  );
}

/**
 * The thumb of 26 and a padding of 2 on both sides fill the height of 30. Across, it has 50 - 4 -
 * 26 = 20 to travel, which `alignItems` alone brings about.
 */
const styles = StyleSheet.create({
  track: {
    width: 50,
    height: 30,
    alignItems: 'flex-start',
    padding: 2,
    borderRadius: 15,
    backgroundColor: palette.gray300,
  },
  on: { alignItems: 'flex-end', backgroundColor: palette.green },
  thumb: { width: 26, height: 26, borderRadius: 13, backgroundColor: palette.white },
});
