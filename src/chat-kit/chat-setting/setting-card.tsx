/*
 * Frames any children as a white card under a header with a title, and exports the overlay style
 * that centres such a card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette, radii } from '@/ui/theme';
import { PanelHeader } from '../core/panel-header';

interface SettingCardProps {
  title: string;
  onClose: () => void;
  children: ReactNode;
}

/** Stands in an `Overlay` with the style `cardLayer`. */
export function SettingCard({ title, onClose, children }: SettingCardProps) {
  return (
    <View style={styles.card}>
      <PanelHeader onClose={onClose} title={title} />
      {children}
    </View>
  );
}

/**
 * Keeps the card 24 away from both sides of the overlay.
 */
export const { cardLayer } = StyleSheet.create({
  cardLayer: { justifyContent: 'center', paddingHorizontal: 24 },
});

/**
 * `overflow: 'hidden'` cuts the header and the children to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: radii.md, backgroundColor: palette.white },
});
