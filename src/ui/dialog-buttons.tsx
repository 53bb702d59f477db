import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/button';
import { lightTheme, spacing } from '@/ui/theme';

interface DialogButton {
  title: string;
  onPress: () => void;
}

interface DialogButtonsProps {
  secondary: DialogButton;
  primary: DialogButton;
  primaryColor?: string;
}

/** The two answers at the foot of a dialog, side by side. */
export function DialogButtons({ secondary, primary, primaryColor }: DialogButtonsProps) {
  return (
    <View style={styles.row}>
      <Button
        {...secondary}
        color={lightTheme.surfaceMuted}
        titleColor={lightTheme.textSecondary}
        style={styles.half}
      />
      <Button {...primary} color={primaryColor} style={styles.half} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm, marginTop: spacing.lg },
  half: { flex: 1, paddingHorizontal: 0 },
});
