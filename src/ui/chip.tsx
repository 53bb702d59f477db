import { StyleSheet, Text } from 'react-native';
import { PressArea, type PressAreaProps } from './press-area';
import { pageText } from './text-styles';
import { firstLevelTheme, layout, radii, spacing } from './theme';

interface ChipProps extends Pick<PressAreaProps, 'onPress' | 'style'> {
  title: string;
  /** What screen readers say in place of the title. */
  label?: string;
  chosen: boolean;
  /** That of a checkbox where several can be chosen; else they stand in a `radiogroup`. */
  role?: 'radio' | 'checkbox';
}

/** One of a few short choices that stand side by side. */
export function Chip({ title, label, chosen, role = 'radio', onPress, style }: ChipProps) {
  return (
    <PressArea
      aria-checked={chosen}
      aria-label={label}
      hitSlop={SLOP}
      onPress={onPress}
      role={role}
      style={[chipStyles.chip, chosen && chipStyles.chosen, style]}
    >
      <Text style={[chipStyles.title, chosen && chipStyles.chosenTitle]}>{title}</Text>
    </PressArea>
  );
}

/** Half of the space between two chips. */
const SLOP = spacing.xxs;

export const chipStyles = StyleSheet.create({
  chip: {
    minHeight: layout.minTouchTarget - 2 * SLOP,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.md,
    borderColor: firstLevelTheme.borderStrong,
    borderRadius: radii.pill,
    borderWidth: 1,
    backgroundColor: firstLevelTheme.surface,
  },
  // A long word breaks.
  title: { ...pageText.secondary, maxWidth: '100%' },
  chosen: { borderColor: firstLevelTheme.chrome, backgroundColor: firstLevelTheme.chrome },
  // Not bolder, which would move the chips after it.
  chosenTitle: { color: firstLevelTheme.chromeText },
});
