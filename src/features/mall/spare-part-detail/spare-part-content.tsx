/*
 * Lays out a spare part that has already been loaded: pictures, title, price and stock, then the
 * merchant and the description, above a bar for contact and buying. It fetches nothing itself; a
 * pull calls the `refresh` it was given, and buying leads on to the order page.
 */
import Package from 'lucide-react-native/icons/package';
import { StyleSheet, Text, View } from 'react-native';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { growLines } from '@/platform/text-growth';
import { type SparePartDetail, wordPartPrice } from '@/services/api/spare-part';
import { Icon } from '@/ui/icon';
import { ProductBlock } from '@/ui/product-page/product-block';
import { ProductBottomBar } from '@/ui/product-page/product-bottom-bar';
import { ProductMerchant } from '@/ui/product-page/product-merchant';
import { ProductPrice } from '@/ui/product-page/product-price';
import { ProductScroll } from '@/ui/product-page/product-scroll';
import { RichText } from '@/ui/rich-text';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';

interface SparePartContentProps {
  part: SparePartDetail;
  /**
   * Resolves to whether the reload succeeded.
   */
  refresh: () => Promise<boolean>;
}

export function SparePartContent({ part, refresh }: SparePartContentProps) {
  // A part without a stock counts as having 0 and reads 暂无库存. The stock only chooses this label;
  // whether the buy button shows depends on `part.canBuy` alone.
  const { productId, productTitle, merchant, stock = 0 } = part;
  const openOnce = useOpenOnce();
  // Hands over just the id and the type, no price or stock, so the order page can't take these
  // from here.
  const buy = () =>
    openOnce({
      pathname: MALL_ROUTES.orderConfirm.path,
      params: { productId, productType: 'spare_part' },
    });

  // The preview leads the pictures. `bannerContent` has to be an array, even if an empty one,
  // since spreading undefined would throw. An empty `richtext` falls back to the placeholder as a
  // missing one does, which `??` wouldn't do.
  return (
    <>
      <ProductScroll onRefresh={refresh} pictures={[part.previewImg, ...part.bannerContent]}>
        <ProductBlock>
          <Text numberOfLines={growLines(2)} role="heading" style={pageText.section}>
            {productTitle}
          </Text>
          <View style={styles.offer}>
            <ProductPrice price={wordPartPrice(part)} style={styles.price} />
            <Icon color={firstLevelTheme.textSecondary} icon={Package} size={16} />
            <Text style={pageText.caption}>{stock > 0 ? `库存 ${stock}` : '暂无库存'}</Text>
          </View>
        </ProductBlock>
        <ProductMerchant merchant={merchant} note="商品由该商家提供" title="商家信息" />
        <ProductBlock title="商品详情">
          <RichText content={part.richtext || '暂无商品详情'} defaultHeight={180} />
        </ProductBlock>
      </ProductScroll>
      <ProductBottomBar
        merchantImUserId={merchant.merchantId}
        onPrimaryActionPress={buy}
        phone={merchant.contactPhone}
        productId={productId}
        productName={productTitle}
        showPrimaryAction={part.canBuy}
      />
    </>
  );
}

/**
 * The price takes the free width, which pushes the icon and the stock to the end of the row.
 */
const styles = StyleSheet.create({
  offer: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  price: { flex: 1 },
});
