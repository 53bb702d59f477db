import ImageIcon from 'lucide-react-native/icons/image';
import Store from 'lucide-react-native/icons/store';
import { StyleSheet, Text, View } from 'react-native';
import { getTextGrowth } from '@/platform/text-growth';
import { CoverPicture } from '@/ui/cover-picture';
import { joinSpoken } from '@/ui/formats';
import { Icon } from '@/ui/icon';
import { resolveImageUrl } from '@/ui/image-url';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing, typography } from '@/ui/theme';

interface MallProductCardProps {
  /** Keys or addresses. */
  imageUrl?: string;
  merchantLogoUrl?: string;
  merchantName?: string;
  title: string;
  supportingText?: string;
  priceText: string;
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
  const shop = merchantName?.trim() || '平台商家';
  const stockText = stock !== undefined && `库存 ${Math.max(0, stock)}`;
  return (
    <PressArea
      accessibilityHint={joinSpoken(supportingText, priceText, stockText, shop)}
      aria-label={`查看${title}`}
      onPress={onPress}
      pressedOpacity={0.72}
      style={[styles.card, { width }]}
    >
      <CoverPicture
        address={resolveImageUrl(imageUrl)}
        label={`${title}商品图片`}
        placeholder={<Icon color={firstLevelTheme.textTertiary} icon={ImageIcon} size={28} />}
        style={[styles.picture, { height: width }]}
        transition={160}
      />
      <View style={styles.texts}>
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
      </View>
    </PressArea>
  );
}

const TITLE_LINE = 18;

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: radii.md,
    backgroundColor: firstLevelTheme.surface,
  },
  picture: { backgroundColor: firstLevelTheme.surfaceMuted },
  texts: { gap: 6, padding: 10 },
  // Two lines for a short title, too: cards beside each other end at the same height.
  title: {
    minHeight: 2 * TITLE_LINE * getTextGrowth(),
    color: firstLevelTheme.text,
    fontSize: typography.secondary,
    fontWeight: '600',
    lineHeight: TITLE_LINE,
  },
  offer: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.xxs },
  price: {
    flex: 1,
    color: firstLevelTheme.danger,
    fontSize: typography.body,
    fontWeight: '700',
    lineHeight: 20,
  },
  shop: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  logo: {
    width: 18,
    height: 18,
    borderRadius: 4,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  shopName: { ...pageText.footnote, flex: 1 },
});
