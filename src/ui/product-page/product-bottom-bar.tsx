/*
 * Lays out the bar and leaves what a press does to `useProductContact`, which gets all props but
 * the three of the main button. The bar lies over the page and takes no room in it, so a page has
 * to keep `getProductBottomBarInset` free below its content. Both use `getSpaceBelowButtons`,
 * which keeps the two in step.
 */
import Phone from 'lucide-react-native/icons/phone';
import Share from 'lucide-react-native/icons/share-2';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/ui/button';
import { commerce } from '@/ui/commerce';
import { Icon, type IconProps } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { layout, spacing } from '@/ui/theme';
import { getSpaceBelowButtons } from './product-bottom-bar-inset';
import { type ProductContact, useProductContact } from './use-product-contact';

interface ProductBottomBarProps extends ProductContact {
  primaryActionText?: string;
  showPrimaryAction?: boolean;
  onPrimaryActionPress?: () => void;
}

/** The ways to the shop and to the goods, over the lower edge of the page. */
export function ProductBottomBar({
  primaryActionText = '立即购买',
  showPrimaryAction = true,
  onPrimaryActionPress,
  ...contact
}: ProductBottomBarProps) {
  const { bottom } = useSafeAreaInsets();
  // `act` takes the button's text along with the handler, since the text becomes the title of the
  // question asked when there is no handler.
  const { call, share, chat, act } = useProductContact(contact);
  return (
    <View style={[styles.bar, { paddingBottom: getSpaceBelowButtons(bottom) }]}>
      <IconAction icon={Phone} label="电话咨询" onPress={call} title="电话" />
      <IconAction icon={Share} label="分享商品" onPress={share} title="分享" />
      <Button
        {...(showPrimaryAction ? QUIET : MAIN)}
        label="在线咨询商家"
        onPress={chat}
        pressedOpacity={PRESSED_OPACITY}
        style={styles.chat}
        title="聊一聊"
      />
      {showPrimaryAction && (
        <Button
          {...MAIN}
          onPress={() => act(primaryActionText, onPrimaryActionPress)}
          pressedOpacity={PRESSED_OPACITY}
          style={styles.primary}
          title={primaryActionText}
        />
      )}
    </View>
  );
}

interface IconActionProps {
  icon: IconProps['icon'];
  title: string;
  /** What screen readers say in place of the title. */
  label: string;
  onPress: () => void;
}

function IconAction({ icon, title, label, onPress }: IconActionProps) {
  return (
    <PressArea
      aria-label={label}
      onPress={onPress}
      pressedOpacity={PRESSED_OPACITY}
      style={styles.iconAction}
    >
      <Icon color={commerce.text} icon={icon} size={20} />
      <Text style={styles.iconText}>{title}</Text>
    </PressArea>
  );
}

/**
 * Shared by all the buttons here, so that they dim alike, and more than the 0.7 of `PressArea`.
 */
const PRESSED_OPACITY = 0.64;

/**
 * For the one button that stands out: the main action or, when that is hidden, the chat, which is
 * otherwise `QUIET`.
 */
const MAIN = { color: commerce.control, titleColor: commerce.controlText };
const QUIET = { color: commerce.surfaceMuted, titleColor: commerce.text };

/**
 * The top padding and the height of the buttons add up to `PRODUCT_BOTTOM_BAR_BASE_HEIGHT`, so a
 * change to either belongs there too. Chat and main action share the width left by the icons as 2
 * to 3: of 250 points they get 100 and 150. Their own side padding is zero so that it can't upset
 * this share.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    gap: spacing.xs,
    paddingTop: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: commerce.footerBorder,
    backgroundColor: commerce.cardBg,
  },
  iconAction: {
    width: 46,
    height: layout.minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
  },
  iconText: { ...pageText.footnote, color: commerce.text, lineHeight: 16 },
  chat: { flex: 2, paddingHorizontal: 0 },
  primary: { flex: 3, paddingHorizontal: 0 },
});
