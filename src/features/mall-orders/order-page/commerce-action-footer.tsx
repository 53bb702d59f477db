/*
 * Draws the bar of buttons for an order: one to write to the shop on the left, the order's own
 * actions on the right. The page decides which actions there are and what they do, while this only
 * draws them and passes presses on. Each press, the one for the shop included, runs through the
 * same navigation guard.
 */
import Headset from 'lucide-react-native/icons/headset';
import { StyleSheet, Text, View } from 'react-native';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { commerce } from '@/ui/commerce';
import { IconButton } from '@/ui/icon-button';
import type { FooterAction } from '@/ui/order-page/footer-bar';
import { FooterFrame } from '@/ui/order-page/footer-frame';
import { useOrderPageInsets } from '@/ui/order-page/order-page-insets';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { contactShop } from './contact-shop';

interface CommerceActionFooterProps {
  /**
   * Labels have to differ, since each is also the key of its button. The variant picks the style
   * of the same name below.
   */
  actions: FooterAction[];
  /** The shop to which the button on the left writes. */
  merchantId: string;
}

/** What can be done with an order of the mall, over the lower edge of its page. */
export function CommerceActionFooter({ actions, merchantId }: CommerceActionFooterProps) {
  const { safeBottom } = useOrderPageInsets();
  // One guard is shared by the whole bar, so a press on one button also counts for the others.
  const runOnce = useNavigationGuard();
  // With three actions and letters set to 1.5 times their size, the labels grow only to 1.2; with
  // two actions no such cap is set here.
  return (
    <FooterFrame bottomInset={safeBottom}>
      <IconButton
        color={commerce.text}
        icon={Headset}
        label="联系客服"
        onPress={() => runOnce(() => contactShop(merchantId))}
        size={20}
        style={styles.contact}
      />
      <View style={styles.actions}>
        {actions.map(({ label, variant, onPress }) => (
          <PressArea
            key={label}
            onPress={() => runOnce(onPress)}
            style={[styles.button, styles[variant]]}
          >
            <View style={styles.side} />
            <Text
              maxFontSizeMultiplier={actions.length > 2 ? CROWDED_GROWTH : undefined}
              numberOfLines={1}
              style={[styles.label, variant === 'solid' && styles.solidLabel]}
            >
              {label}
            </Text>
            <View style={styles.side} />
          </PressArea>
        ))}
      </View>
    </FooterFrame>
  );
}

/** Three buttons then stand in a row on the narrowest phones. */
const CROWDED_GROWTH = 1.2;

/**
 * Where room is short a button shrinks, and its empty sides give up their 16 points each before
 * the label, which doesn't shrink, loses any.
 */
const styles = StyleSheet.create({
  contact: {
    width: 44,
    height: 44,
    minHeight: 44,
    minWidth: 44,
    borderRadius: 10,
    backgroundColor: commerce.surfaceMuted,
  },
  actions: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  button: {
    height: 44,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 10,
  },
  outline: { borderColor: commerce.border },
  solid: { borderColor: commerce.control, backgroundColor: commerce.control },
  // Unlike a padding it gives way where the buttons have little room.
  side: { width: 16, flexShrink: 1 },
  label: { ...pageText.caption, flexShrink: 0, color: commerce.text, fontWeight: '500' },
  solidLabel: { color: commerce.controlText, fontWeight: '600' },
});
