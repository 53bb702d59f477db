import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface OverlayProps {
  isVisible: boolean;
  /** The person has dismissed it, or tapped content that no control takes. */
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  animationType?: 'fade';
  children: ReactNode;
}

export function Overlay(_props: OverlayProps) {
  return null;
}
