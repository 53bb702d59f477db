/*
 * Draws the bottom bar with the button that starts a try at the order. It keeps no state: a
 * signature held by the caller adds the note 合同已签署 and changes the title to 继续抢单.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { o } from '@/ui/order-tokens';
import { BottomBar } from '@/ui/page-frame/bottom-bar';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme } from '@/ui/theme';

interface GrabBarProps {
  isSigned: boolean;
  /**
   * Covers the start only, up to the opening of the contract; the request for the order shows its
   * progress in the code sheet.
   */
  busy: boolean;
  onPress: () => void;
}

export function GrabBar({ isSigned, busy, onPress }: GrabBarProps) {
  return (
    <BottomBar>
      {isSigned && (
        <View style={styles.signed}>
          <Icon color={firstLevelTheme.success} icon={CircleCheck} size={16} />
          <Text style={pageText.caption}>合同已签署</Text>
        </View>
      )}
      <Button
        busy={busy}
        color={o.control}
        onPress={onPress}
        title={isSigned ? '继续抢单' : '抢  单'}
        titleColor={o.controlText}
      />
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  signed: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
