/*
 * Shows one numbered, pressable line of a course list, used for chapters and for videos alike. The
 * caller chooses the sign at its end and may replace what a screen reader says.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CaacIcon } from '@/features/exam/caac-icon';
import { s } from '@/features/exam/kit/caac-styles';
import { RowArrow } from '@/ui/form/row-arrow';
import { twoDigits } from '@/ui/formats';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme, spacing } from '@/ui/theme';

interface CourseRowProps {
  /**
   * Counted from 1 over the whole list, not within the page shown.
   */
  number: number;
  title: string;
  /** Below the title. */
  detail: string;
  /**
   * "play" shows the accented play icon, "arrow" the usual row arrow.
   */
  icon: 'arrow' | 'play';
  /** What a screen reader says in place of all that shows. */
  label?: string;
  onPress: () => void;
}

/** A chapter, or one of its videos. */
export function CourseRow({ number, title, detail, icon, label, onPress }: CourseRowProps) {
  // A label replaces the visible texts for a screen reader, so the detail is then given as the
  // hint. Without a label there is no hint.
  return (
    <PressArea
      accessibilityHint={label && detail}
      aria-label={label}
      onPress={onPress}
      pressedOpacity={s.pressed.opacity}
      style={[s.card, styles.row]}
    >
      <Text style={[s.muted, styles.number]}>{twoDigits(number)}</Text>
      <View style={[s.flex, styles.texts]}>
        <Text style={styles.title}>{title}</Text>
        {detail !== '' && <Text style={s.muted}>{detail}</Text>}
      </View>
      {icon === 'play' ? (
        <CaacIcon color={firstLevelTheme.accent} name="play" size={20} />
      ) : (
        <RowArrow />
      )}
    </PressArea>
  );
}

/**
 * Digits of equal width and a minimum width keep the titles aligned from row to row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  number: { minWidth: 22, fontVariant: ['tabular-nums'] },
  texts: { gap: spacing.xs },
  title: { ...StyleSheet.flatten(s.body), fontWeight: '600' },
});
