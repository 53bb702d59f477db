/*
 * Gives the black frame for a page of videos, and the centred message with one button for when
 * they can't be shown. Neither part keeps state. The bar comes after the children and so is drawn
 * over them, and `box-none` lets touches beside its own buttons through to the video.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { gradient } from '@/platform/gradient';
import { ClearNavBar } from '@/ui/page-frame/clear-nav-bar';
import { PressArea } from '@/ui/press-area';
import { darkText } from '@/ui/text-styles';
import { layout, palette, radii, spacing } from '@/ui/theme';

interface VideoPageProps {
  /** At the top, across from the way back. */
  right?: ReactNode;
  children: ReactNode;
}

/** A black page that videos fill. */
export function VideoPage({ right, children }: VideoPageProps) {
  return (
    <View style={styles.page}>
      {children}
      <ClearNavBar right={right} style={styles.bar} />
    </View>
  );
}

interface VideoFailureProps {
  text: string;
  /** What can be done about it. */
  action: string;
  onPress: () => void;
}

/**
 * Grows into the height its parent leaves, so it needs a parent with a height of its own, such as
 * `VideoPage`.
 */
export function VideoFailure({ text, action, onPress }: VideoFailureProps) {
  return (
    <View style={styles.middle}>
      <Text style={styles.text}>{text}</Text>
      <PressArea onPress={onPress} style={styles.button}>
        <Text style={styles.text}>{action}</Text>
      </PressArea>
    </View>
  );
}

/**
 * The bar is out of the flow, so the children keep the full height. Its shade fades to nothing at
 * the lower edge, which leaves no line across the picture.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  // White has to be read on a pale sky, too.
  bar: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    pointerEvents: 'box-none',
    ...gradient('linear-gradient(rgba(0, 0, 0, 0.4), rgba(0, 0, 0, 0))'),
  },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    padding: layout.pagePadding,
  },
  text: { ...darkText.body, textAlign: 'center' },
  button: {
    minHeight: layout.minTouchTarget,
    justifyContent: 'center',
    paddingHorizontal: spacing.lg,
    borderWidth: 1,
    borderColor: palette.white,
    borderRadius: radii.pill,
  },
});
