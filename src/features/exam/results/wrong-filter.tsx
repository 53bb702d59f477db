/*
 * Draws the filter for wrong questions as a checkbox whose state belongs to the caller. A press
 * reports the opposite of checked, and nothing changes here until a new value comes in. The spoken
 * label stays the same, since aria-checked tells what the tick shows.
 */
import { StyleSheet, Text } from 'react-native';
import { s } from '@/features/exam/kit/caac-styles';
import { PressArea } from '@/ui/press-area';
import { layout } from '@/ui/theme';

interface WrongFilterProps {
  checked: boolean;
  onChange: (checked: boolean) => void;
}

export function WrongFilter({ checked, onChange }: WrongFilterProps) {
  return (
    <PressArea
      aria-checked={checked}
      aria-label="只看错题"
      onPress={() => onChange(!checked)}
      role="checkbox"
      style={styles.filter}
    >
      <Text style={[s.muted, s.accent]}>{checked ? '✓ 只看错题' : '只看错题'}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  filter: { minHeight: layout.minTouchTarget, justifyContent: 'center' },
});
