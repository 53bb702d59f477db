import { StyleSheet, Text, View } from 'react-native';
import { Icon, type IconProps } from '@/ui/icon';
import { o } from '@/ui/order-tokens';
import { typography } from '@/ui/theme';

/** A text that may run on over several lines, behind the icon that says what it is. */
export function IconLine({ icon, text }: Pick<IconProps, 'icon'> & { text: string }) {
  return (
    <View style={styles.line}>
      <View style={styles.icon}>
        <Icon color={o.textSecondary} icon={icon} size={18} />
      </View>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const LINE_HEIGHT = 22;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 10 },
  icon: { height: LINE_HEIGHT, justifyContent: 'center' },
  text: {
    flex: 1,
    // Lets the browser break a long word, too.
    minWidth: 0,
    color: o.text,
    fontSize: typography.body,
    lineHeight: LINE_HEIGHT,
  },
});
