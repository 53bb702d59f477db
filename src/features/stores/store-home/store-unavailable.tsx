/*
 * Fills its place with a centred notice that a shop can't be visited just now, above the reason
 * given by the caller and a button for another try. It keeps no state: the caller decides what a
 * retry loads and when the notice makes way for the shop.
 */
import Store from 'lucide-react-native/icons/store';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { pageText } from '@/ui/text-styles';
import { layout, spacing } from '@/ui/theme';
import { storeTheme } from './store-theme';

interface StoreUnavailableProps {
  /**
   * Shown to the reader word for word, so it has to be text fit for them.
   */
  reason: string;
  onRetry: () => void;
}

export const StoreUnavailable = ({ reason, onRetry }: StoreUnavailableProps) => (
  <View style={styles.notice}>
    <Icon color={storeTheme.tertiary} icon={Store} size={48} strokeWidth={1.5} />
    <Text style={pageText.title}>店铺暂时无法访问</Text>
    <Text style={styles.reason}>{reason}</Text>
    <Button onPress={onRetry} style={styles.button} title="重新加载" />
  </View>
);

const styles = StyleSheet.create({
  notice: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    padding: layout.pagePadding,
  },
  reason: { ...pageText.secondary, textAlign: 'center' },
  button: { marginTop: spacing.md },
});
