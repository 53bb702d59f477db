/*
 * A small refresh button whose icon turns while the caller says that a refresh runs. It keeps no
 * state of the work itself: refreshing comes in as a prop, blocks presses and drives the animation
 * in useTurns.
 */
import RotateCw from 'lucide-react-native/icons/rotate-cw';
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { hasNativeDriver } from '@/platform/native-driver';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';

interface RefreshButtonProps {
  /** What screen readers say of it. */
  label: string;
  refreshing: boolean;
  /**
   * Blocks presses and dims the button. A running refresh blocks them too but leaves it undimmed,
   * as the turning icon tells enough.
   */
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export function RefreshButton({ label, refreshing, disabled, onPress, style }: RefreshButtonProps) {
  const rotate = useTurns(refreshing);
  return (
    <PressArea
      aria-label={label}
      disabled={refreshing || disabled}
      onPress={onPress}
      style={[styles.button, disabled && styles.disabled, style]}
    >
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Icon color={firstLevelTheme.textSecondary} icon={RotateCw} size={14} />
      </Animated.View>
      <Text style={pageText.caption}>刷新</Text>
    </PressArea>
  );
}

/** An angle that goes round and round while something runs. */
function useTurns(running: boolean) {
  // Made once and kept across renders, so that a new render does not throw the angle back.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!running) return;
    const oneTurn = Animated.timing(turn, {
      toValue: 1,
      duration: TURN_MS,
      easing: Easing.linear,
      useNativeDriver: hasNativeDriver,
    });
    const turns = Animated.loop(oneTurn);
    turns.start();
    // Runs when the work ends or the button goes away. Setting 0 puts the icon upright again.
    return () => {
      turns.stop();
      turn.setValue(0);
    };
  }, [running, turn]);
  // Both ends look the same, so the loop starts over without a visible jump.
  return turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
}

const TURN_MS = 800;

const styles = StyleSheet.create({
  button: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  disabled: { opacity: 0.5 },
});
