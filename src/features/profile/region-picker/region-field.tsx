/*
 * Draws a pressable box that looks like a text field but takes no typing: it shows the joined
 * region names, or the placeholder in a paler colour, and leaves the choosing to onPress.
 */
import { StyleSheet, Text } from 'react-native';
import { RowArrow } from '@/ui/form/row-arrow';
import { fieldStyles } from '@/ui/form/text-field';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme, spacing } from '@/ui/theme';

interface RegionFieldProps {
  label: string;
  /** Names from the largest to the smallest; empty ones are left out. */
  names: (string | undefined)[];
  placeholder: string;
  onPress: () => void;
}

/** Shows a form's region among its text fields. */
export function RegionField({ label, names, placeholder, onPress }: RegionFieldProps) {
  // Undefined and empty names both drop out, so ['安徽省', '', undefined] gives '安徽省'. With no name
  // left the result is '', which selects the placeholder and its colour.
  const region = names.filter(Boolean).join(' ');
  const text = region || placeholder;
  return (
    <PressArea
      aria-label={`${label}，${text}`}
      onPress={onPress}
      style={[fieldStyles.box, styles.row]}
    >
      <Text style={[fieldStyles.text, styles.region, !region && styles.placeholder]}>{text}</Text>
      <RowArrow />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  region: { flex: 1 },
  placeholder: { color: firstLevelTheme.textTertiary },
});
