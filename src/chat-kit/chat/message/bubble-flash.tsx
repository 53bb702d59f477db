/*
 * Draws an orange layer over a bubble while the chat's highlighted ID is that of its message.
 * Mounting the layer starts one animation, and its end empties the highlighted ID, which unmounts
 * the layer again.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, type ViewStyle } from 'react-native';
import { hasNativeDriver } from '@/platform/native-driver';
import { useChatContext } from '../chat-context';

interface BubbleFlashProps {
  messageID: string;
  corners: ViewStyle;
}

/** Pulses over the bubble of the message to which a quote has led. */
export function BubbleFlash({ messageID, corners }: BubbleFlashProps) {
  const isHighlighted = useChatContext((chat) => chat.hightedMessageID === messageID);
  return isHighlighted ? <Flash corners={corners} /> : null;
}

function Flash({ corners }: Pick<BubbleFlashProps, 'corners'>) {
  const [progress] = useState(() => new Animated.Value(0));
  const setHightedMessageID = useChatContext((chat) => chat.setHightedMessageID);

  useEffect(() => {
    const animation = flashAnimation(progress);
    animation.start(({ finished }) => {
      // Stopping on unmount also calls this, with finished false. Without the check, moving the
      // highlight to another message would clear the new ID too.
      if (finished) setHightedMessageID('');
    });
    return () => animation.stop();
  }, [progress, setHightedMessageID]);

  return (
    <Animated.View style={[styles.flash, corners, { opacity: progress.interpolate(PULSES) }]} />
  );
}

const flashAnimation = (progress: Animated.Value) =>
  Animated.timing(progress, {
    toValue: 12,
    duration: 2400,
    easing: Easing.linear,
    useNativeDriver: hasNativeDriver,
  });

/**
 * Twelve steps in 2400 ms make 200 ms each, so one pulse takes 800 ms and there are three. It
 * begins and ends at 0, so the layer neither pops in nor out.
 */
const PULSES = {
  inputRange: [0, 2, 4, 6, 8, 10, 12],
  outputRange: [0, 0.6, 0, 0.6, 0, 0.6, 0],
};

const styles = StyleSheet.create({
  flash: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    backgroundColor: '#ff9c19',
    pointerEvents: 'none',
  },
});
