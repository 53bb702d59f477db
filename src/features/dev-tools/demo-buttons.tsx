import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/button';
import { firstLevelTheme, spacing } from '@/ui/theme';

interface DemoButton {
  title: string;
  onPress: () => void;
  /** The one that most people want next. */
  main?: boolean;
  /** For a button that stands for something with a colour of its own. */
  color?: string;
  busy?: boolean;
  disabled?: boolean;
}

/** Side by side, equally wide. */
export function DemoButtons({ buttons }: { buttons: DemoButton[] }) {
  return (
    <View style={styles.row}>
      {buttons.map(({ main, ...button }) => {
        const quiet = !main && !button.color;
        return (
          <Button
            {...button}
            {...(quiet && quietColors)}
            key={button.title}
            style={[styles.button, quiet && styles.quiet]}
          />
        );
      })}
    </View>
  );
}

const quietColors = { color: firstLevelTheme.surface, titleColor: firstLevelTheme.text };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm },
  button: { flex: 1, paddingHorizontal: spacing.xs },
  quiet: { borderColor: firstLevelTheme.borderStrong, borderWidth: 1 },
});
