/*
 * Draws a round tick mark with an optional label beside it. Whether it is ticked comes from the
 * owner through checked, and nothing here can change it.
 */
import Check from 'lucide-react-native/icons/check';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icon';
import { palette } from '@/ui/theme';
import { CHAT_BLUE } from './chat-blue';

interface CheckBoxProps {
  label?: string;
  checked: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Only shows the choice: the row around it takes the presses. */
export function CheckBox({ label = '', checked, containerStyle }: CheckBoxProps) {
  return (
    <View style={[styles.box, containerStyle]}>
      <View style={[styles.circle, checked ? styles.ticked : styles.empty]}>
        {checked && <Icon color={palette.white} icon={Check} size={12} strokeWidth={3} />}
      </View>
      <Text style={[styles.label, label !== '' && styles.beside]}>{label}</Text>
    </View>
  );
}

/**
 * pointerEvents lets a press fall through to what lies around the box. Both states share a circle
 * of 18, so ticking moves nothing, and beside adds its gap only where there is a label.
 */
const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', pointerEvents: 'none' },
  circle: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
  },
  empty: { borderWidth: 1, borderColor: 'rgba(0, 0, 0, 0.4)' },
  ticked: { backgroundColor: CHAT_BLUE },
  label: { fontSize: 16 },
  beside: { marginLeft: 8 },
});
