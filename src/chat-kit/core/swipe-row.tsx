import { type ReactNode, type Ref, useImperativeHandle, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type MotionValue, MotionView, useMotionStyle, useMotionValue } from '@/platform/motion';
import { SwipeGesture } from '@/platform/swipe-gesture';
import { PressArea } from '@/ui/press-area';
import { createRowSteps, type RowStage } from './row-steps';

export interface SwipeRowHandle {
  closeRow(): void;
}

interface SwipeRowProps {
  /** Drawn only from a touch on, until the row is closed again. */
  rightContent: ReactNode;
  rightContentWidth: number;
  /** Of any touch on the row or on its right content, also by mouse. */
  onTouchStart: () => void;
  children: ReactNode;
  ref?: Ref<SwipeRowHandle>;
}

/** A row of a list that a swipe to the left moves aside. */
export function SwipeRow({
  rightContent,
  rightContentWidth: width,
  onTouchStart,
  children,
  ref,
}: SwipeRowProps) {
  const offset = useMotionValue(0);
  const [stage, setStage] = useState<RowStage>('closed');
  const steps = useMemo(() => createRowSteps(offset, width, setStage), [offset, width]);

  function closeRow() {
    if (stage !== 'closed') steps.close();
  }
  useImperativeHandle(ref, () => ({ closeRow }));

  const motion = useMotionStyle(() => {
    'worklet';
    return { transform: [{ translateX: offset.value }] };
  });
  return (
    <SwipeGesture
      onTouchStart={() => {
        if (stage === 'closed') setStage('touched');
        onTouchStart();
      }}
      steps={steps}
    >
      <MotionView motion={motion}>
        {children}
        {stage === 'open' && (
          <PressArea
            aria-label="收起"
            onPress={closeRow}
            pressedOpacity={1}
            style={StyleSheet.absoluteFill}
          />
        )}
      </MotionView>
      {stage !== 'closed' && (
        <RightContent isOpen={stage === 'open'} offset={offset} width={width}>
          {rightContent}
        </RightContent>
      )}
    </SwipeGesture>
  );
}

interface RightContentProps {
  offset: MotionValue<number>;
  width: number;
  isOpen: boolean;
  children: ReactNode;
}

/** Follows the row's edge, since rows may be see-through. */
function RightContent({ offset, width, isOpen, children }: RightContentProps) {
  const motion = useMotionStyle(() => {
    'worklet';
    return { transform: [{ translateX: width + offset.value }] };
  });
  return (
    <MotionView
      motion={motion}
      // The second press of a double press must not meet a button that slides away.
      style={[styles.right, { width, pointerEvents: isOpen ? 'auto' : 'none' }]}
    >
      {children}
    </MotionView>
  );
}

const styles = StyleSheet.create({
  right: { position: 'absolute', top: 0, right: 0, bottom: 0 },
});
