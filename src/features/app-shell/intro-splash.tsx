/*
 * Lays a picture over the pages and takes it away in stages that only move forward: shown,
 * leaving, over, gone. A press on the skip button and the end of the countdown both go through
 * dismiss, which starts the fade a single time. When the fade has finished, onDone runs and a
 * clear shield stays for a moment where the button was. After that the component draws nothing,
 * even if its parent keeps it mounted.
 */
import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { Animated, StatusBar, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSecondsUntil } from '@/hooks/use-seconds-until';
import { useCoveredView } from '@/platform/covered-view';
import { hasNativeDriver } from '@/platform/native-driver';
import { splashPicture } from '@/platform/splash-picture';
import { appIcon } from '@/ui/images/app';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { palette, radii, spacing, typography } from '@/ui/theme';

const SHOWN_MS = 3000;
const FADE_MS = 300;
/** After the fade. */
const LATE_PRESS_MS = 500;

interface IntroSplashProps {
  /** What it covers. */
  pages: RefObject<View | null>;
  onDone: () => void;
}

/** Covers the start of the app for three seconds, or until it is skipped. */
export function IntroSplash({ pages, onDone }: IntroSplashProps) {
  const insets = useSafeAreaInsets();
  // Fixed on the first render, so later renders do not push the end back: mounted at 10,000 ms, it
  // ends at 13,000 ms.
  const [end] = useState(() => Date.now() + SHOWN_MS);
  const secondsLeft = useSecondsUntil(end);
  const [opacity] = useState(() => new Animated.Value(1));
  // A ref and not state, because it changes at once: a second press before the next render already
  // sees it, and so does the countdown effect when a new onDone gives it a new dismiss.
  const isLeaving = useRef(false);
  const [stage, setStage] = useState<'shown' | 'leaving' | 'over' | 'gone'>('shown');
  // The cover is given up as the fade starts, not when it ends.
  useCoveredView(pages, stage === 'shown');

  const dismiss = useCallback(() => {
    // A further press would begin the fade anew.
    if (isLeaving.current) return;
    isLeaving.current = true;
    setStage('leaving');
    Animated.timing(opacity, {
      toValue: 0,
      duration: FADE_MS,
      useNativeDriver: hasNativeDriver,
    }).start(({ finished }) => {
      // A fade that is stopped midway reports finished as false, and then onDone is not called.
      if (!finished) return;
      setStage('over');
      onDone();
    });
  }, [opacity, onDone]);

  useEffect(() => {
    if (secondsLeft === 0) dismiss();
  }, [secondsLeft, dismiss]);

  useEffect(() => {
    if (stage !== 'over') return;
    // The cleanup stops this timer if the splash is unmounted within the 500 ms.
    const leaving = setTimeout(() => setStage('gone'), LATE_PRESS_MS);
    return () => clearTimeout(leaving);
  }, [stage]);

  // Shared by the button and the shield, so both have the same top and right edge.
  const skipPlace = [styles.skip, { top: insets.top + spacing.sm }];
  if (stage === 'gone') return null;
  // Whoever presses twice would else press what lies there, such as the switch to the other role.
  if (stage === 'over') return <View style={[skipPlace, styles.shield]} />;
  return (
    <Animated.View style={[styles.splash, { opacity }]}>
      <StatusBar barStyle="light-content" />
      <Picture
        contentFit="cover"
        loading="eager"
        source={splashPicture}
        style={StyleSheet.absoluteFill}
      />
      <PressArea onPress={dismiss} style={skipPlace}>
        <Text style={styles.skipText}>跳过 {secondsLeft}s</Text>
      </PressArea>
      <View style={[styles.brand, { bottom: insets.bottom + spacing.xl }]}>
        <Picture loading="eager" priority="high" source={appIcon} style={styles.icon} />
        <View>
          <Text style={styles.name}>禾翼云途</Text>
          <Text style={styles.vendor}>火山引擎提供云和AI服务</Text>
        </View>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  splash: { ...StyleSheet.absoluteFill, backgroundColor: '#000' },
  skip: {
    position: 'absolute',
    right: spacing.md,
    paddingHorizontal: spacing.sm,
    paddingVertical: 6,
    borderRadius: radii.pill,
    backgroundColor: 'rgba(255,255,255,0.24)',
  },
  shield: { width: 88, height: 40, backgroundColor: 'transparent' },
  skipText: { color: palette.white, fontSize: typography.caption },
  brand: { position: 'absolute', left: 20, flexDirection: 'row', gap: spacing.xs },
  icon: { width: 32, height: 32, borderRadius: radii.sm },
  name: { color: palette.white, fontSize: typography.title, lineHeight: 20, fontWeight: '600' },
  vendor: { color: 'rgba(255,255,255,0.5)', fontSize: 10, lineHeight: 14 },
});
