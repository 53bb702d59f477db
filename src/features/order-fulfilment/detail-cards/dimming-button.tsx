import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface DimmingButtonProps {
  /** What screen readers say in place of the content. */
  label?: string;
  onPress: () => void;
  /** How far around it a touch still counts. */
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Whatever can be pressed on an order's page. */
export function DimmingButton({ label, onPress, hitSlop, style, children }: DimmingButtonProps) {
  return (
    <Pressable
      aria-label={label}
      hitSlop={hitSlop}
      onPress={() => onPress()}
      role="button"
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
