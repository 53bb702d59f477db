import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { commonRoutes } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { useAppHeight, useAppWidth } from '@/platform/app-frame';
import { MotionView, useMotionStyle } from '@/platform/motion';
import { useOwnTouches } from '@/platform/own-touches';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme, layout } from '@/ui/theme';
import { BALL_SIZE, useBall } from './use-ball';

/** Opens the editor of a new post. It can be dragged to where it doesn't disturb. */
export function InlineFloatingBall() {
  const width = useAppWidth();
  const height = useAppHeight();
  // Another window has other edges, and the ball could lie beyond them.
  return <Ball height={height} key={`${width} ${height}`} width={width} />;
}

function Ball({ width, height }: { width: number; height: number }) {
  const { top, bottom } = useSafeAreaInsets();
  const disc = useRef<View>(null);
  useOwnTouches(disc);
  const openOnce = useOpenOnce();
  const publish = () => openOnce(commonRoutes.publish);
  const covered = { top, bottom: layout.tabBarHeight + bottom };
  const { x, y, responder } = useBall({ width, height, covered, onTap: publish });
  const motion = useMotionStyle(() => {
    'worklet';
    return { transform: [{ translateX: x.value }, { translateY: y.value }] };
  });
  return (
    <MotionView {...responder} motion={motion} style={styles.ball}>
      {/* By its tab index a browser's double click is known to have begun on a button. */}
      <View ref={disc} style={styles.disc} tabIndex={-1}>
        {/* Touches belong to the ball; this is for keys and screen readers. */}
        <PressArea aria-label="发布动态" onPress={publish} style={styles.button}>
          <Text style={styles.plus}>+</Text>
        </PressArea>
      </View>
    </MotionView>
  );
}

const styles = StyleSheet.create({
  ball: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: BALL_SIZE,
    height: BALL_SIZE,
    borderRadius: BALL_SIZE / 2,
    backgroundColor: firstLevelTheme.info,
    boxShadow: '0 4px 12px rgba(17, 19, 24, 0.28)',
    userSelect: 'none',
  },
  disc: { flex: 1 },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BALL_SIZE / 2,
    pointerEvents: 'none',
  },
  plus: { color: '#FFF', fontSize: 28, fontWeight: '700', lineHeight: 32 },
});
