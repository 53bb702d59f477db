/*
 * A row that shows Alipay as the chosen way to pay, with a hint from the caller below the name. It
 * takes no presses and holds no state; the check mark is always drawn.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { mallImages } from '@/ui/images/mall';
import { Picture } from '@/ui/picture';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';

/** The only way to pay, and therefore always chosen. */
export function AlipayRow({ hint }: { hint: string }) {
  return (
    <View style={styles.row}>
      <Picture contentFit="contain" source={mallImages.alipay} style={styles.mark} />
      <View style={styles.texts}>
        <Text style={styles.name}>支付宝</Text>
        <Text style={pageText.footnote}>{hint}</Text>
      </View>
      <Icon color={firstLevelTheme.accent} icon={CircleCheck} size={20} />
    </View>
  );
}

/**
 * The texts take the free width, which pushes the check mark to the far edge. fontWeight has to
 * follow the spread to win over the label style.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  mark: { width: 32, height: 32 },
  texts: { flex: 1 },
  name: { ...pageText.label, fontWeight: '600' },
});
