import { StyleSheet, Text, View } from 'react-native';
import { Icon, type IconProps } from '@/ui/icon';
import { o } from '@/ui/order-tokens';
import { pageText } from '@/ui/text-styles';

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

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 10 },
  icon: { height: pageText.body.lineHeight, justifyContent: 'center' },
  text: {
    ...pageText.body,
    flex: 1,
    // Lets the browser break a long word, too.
    minWidth: 0,
  },
});
