/*
 * Fills the shared card frame with a product's title, supporting text, price, stock and shop. The
 * frame gets the picture, the press handler and a spoken hint made of the same texts the card
 * shows. Optional parts vanish when absent, except the shop, which has a general name and icon to
 * fall back on.
 */
import Store from 'lucide-react-native/icons/store';
import { StyleSheet, Text, View } from 'react-native';
import { getTextGrowth } from '@/platform/text-growth';
import { CoverPicture } from '@/ui/cover-picture';
import { joinSpoken } from '@/ui/formats';
import { Icon } from '@/ui/icon';
import { resolveImageUrl } from '@/ui/image-url';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { cardText, ProductCardFrame } from './product-card-frame';

interface MallProductCardProps {
  /** Keys or addresses. */
  imageUrl?: string;
  merchantLogoUrl?: string;
  merchantName?: string;
  title: string;
  supportingText?: string;
  /**
   * Shown and spoken as it comes, so it must already be formatted.
   */
  priceText: string;
  /**
   * Undefined hides the stock, while 0 is shown as 库存 0.
   */
  stock?: number;
  width: number;
  onPress: () => void;
}

/** Any product among others of its kind. */
export function MallProductCard({
  imageUrl,
  merchantLogoUrl,
  merchantName,
  title,
  supportingText,
  priceText,
  stock,
  width,
  onPress,
}: MallProductCardProps) {
  // A blank name counts as none. The result also labels the logo and ends the spoken hint.
  const shop = merchantName?.trim() || '平台商家';
  // Either false or a text that is never empty, so it can stand before && in the view. A stock of
  // -3 reads 库存 0.
  const stockText = stock !== undefined && `库存 ${Math.max(0, stock)}`;
  // supportingText may be an empty string, which React Native doesn't accept directly inside a
  // View; Boolean turns it into false, which renders nothing.
  return (
    <ProductCardFrame
      hint={joinSpoken(supportingText, priceText, stockText, shop)}
      imageUrl={imageUrl}
      onPress={onPress}
      title={title}
      width={width}
    >
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      {Boolean(supportingText) && (
        <Text numberOfLines={1} style={pageText.footnote}>
          {supportingText}
        </Text>
      )}
      <View style={styles.offer}>
        <Text numberOfLines={1} style={styles.price}>
          {priceText}
        </Text>
        {stockText && <Text style={pageText.footnote}>{stockText}</Text>}
      </View>
      <View style={styles.shop}>
        <CoverPicture
          address={resolveImageUrl(merchantLogoUrl)}
          label={`${shop}商家标识`}
          placeholder={<Icon color={firstLevelTheme.textTertiary} icon={Store} size={12} />}
          style={styles.logo}
          transition={120}
        />
        <Text numberOfLines={1} style={styles.shopName}>
          {shop}
        </Text>
      </View>
    </ProductCardFrame>
  );
}

/**
 * The two lines grow with the user's text size: a line height of 20 and a growth of 1.5 reserve
 * 60. In the offer row the price takes the free width and is cut off first, so the stock stays
 * readable at the right.
 */
const styles = StyleSheet.create({
  // Two lines for a short title, too: cards beside each other end at the same height.
  title: { ...cardText.title, minHeight: 2 * cardText.title.lineHeight * getTextGrowth() },
  offer: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.xxs },
  price: { ...cardText.price, flex: 1 },
  shop: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  logo: {
    width: 18,
    height: 18,
    borderRadius: 4,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  shopName: { ...pageText.footnote, flex: 1 },
});
