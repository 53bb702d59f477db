/*
 * Frames any content in a dark box whose title plate lies half above the box and half on it. The
 * plate is positioned absolutely and takes no room, so the frame and the box each keep half of its
 * height free.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { gradient } from '@/platform/gradient';
import { Heading } from '@/ui/heading';
import { circleImages } from '@/ui/images/circle';
import { Picture } from '@/ui/picture';
import { GOLD_EDGE } from './gold';

interface GoldBoxProps {
  title: string;
  children: ReactNode;
}

/** A dark box with a thin golden edge, under the middle of a plate with its title. */
export function GoldBox({ title, children }: GoldBoxProps) {
  return (
    <View style={styles.frame}>
      <View style={styles.plate}>
        <Picture
          contentFit="fill"
          source={circleImages.titlePlate}
          style={StyleSheet.absoluteFill}
        />
        <Heading style={styles.title} title={title} />
      </View>
      <View style={styles.edge}>
        <View style={styles.box}>{children}</View>
      </View>
    </View>
  );
}

/**
 * With 70, the box begins 35 points down, level with the middle of the plate, and its content 35
 * points further, just under the plate. Both paddings derive from this and follow a change.
 */
const PLATE_HEIGHT = 70;

const styles = StyleSheet.create({
  frame: { paddingTop: PLATE_HEIGHT / 2, paddingHorizontal: 16 },
  edge: { padding: 1, borderRadius: 12, ...gradient(GOLD_EDGE) },
  box: {
    paddingTop: PLATE_HEIGHT / 2,
    paddingBottom: 12,
    overflow: 'hidden',
    borderRadius: 11,
    backgroundColor: '#2B1810',
  },
  // Above the box, though it is read first.
  plate: {
    zIndex: 1,
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: 180,
    height: PLATE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { color: '#FFE7BA', fontSize: 20, fontWeight: '700' },
});
