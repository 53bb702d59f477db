import { BlurTargetView } from 'expo-blur';
import { type ReactNode, useCallback, useEffect, useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import { useCoveredView } from '@/platform/covered-view';

interface TabBlurTargetProps {
  active: boolean;
  /** Gets the view that the tab bar blurs. */
  onActivate: (view: View) => void;
  children: ReactNode;
}

export function TabBlurTarget({ active, onActivate, children }: TabBlurTargetProps) {
  const view = useRef<View>(null);
  const laidOut = useRef(false);
  useCoveredView(view, !active);

  const handOver = useCallback(() => {
    if (active && laidOut.current && view.current) onActivate(view.current);
  }, [active, onActivate]);

  // A tab that was open before isn't laid out again when it comes back to the front.
  useEffect(handOver, [handOver]);

  const handleLayout = () => {
    laidOut.current = true;
    handOver();
  };

  return (
    <BlurTargetView onLayout={handleLayout} ref={view} style={styles.screen}>
      {children}
    </BlurTargetView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
