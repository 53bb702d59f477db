/*
 * Lays out one item of a shop: pictures and video, name, price, stock, the shop itself, the
 * description and a bar of actions at the bottom. The kind of the item decides what the main
 * action does. A repair opens a form to book a visit, and anything else leads to the page that
 * confirms an order.
 */
import { StyleSheet, Text, View } from 'react-native';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { ITEM_KINDS } from '@/features/stores/item-kinds';
import type { StoreItemDetail } from '@/services/api/store';
import { AppointmentModal } from '@/ui/product-page/appointment-modal';
import { isVideoUrl } from '@/ui/product-page/is-video-url';
import { ProductBlock } from '@/ui/product-page/product-block';
import { ProductBottomBar } from '@/ui/product-page/product-bottom-bar';
import { ProductMerchant } from '@/ui/product-page/product-merchant';
import { ProductPrice } from '@/ui/product-page/product-price';
import { ProductScroll } from '@/ui/product-page/product-scroll';
import { useVisit } from '@/ui/product-page/use-visit';
import { RichText } from '@/ui/rich-text';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';

interface StoreItemContentProps {
  item: StoreItemDetail;
  refresh: () => Promise<boolean>;
}

export function StoreItemContent({ item, refresh }: StoreItemContentProps) {
  const { itemId, itemType, productTitle, merchant, stock } = item;
  const { merchantId, merchantImUserId, shopName, contactPhone } = merchant;
  // Settles three things together: what the main button says, what it does, and whether the
  // booking form is there for it to open.
  const isRepair = itemType === 'repair';
  // Called for every kind, since hooks can't depend on a condition. Only a repair renders the form
  // that visit.form refers to.
  const visit = useVisit({ appointmentType: 1, merchantId, productId: itemId });
  const openOnce = useOpenOnce();
  // The kind travels with the id, so a course with id 12 arrives at the order page as productType
  // 'school' and productId '12'.
  const buy = () =>
    openOnce({
      pathname: MALL_ROUTES.orderConfirm.path,
      params: { productId: itemId, productType: itemType },
    });

  // The stock only changes the caption, while canBuy decides whether goods can be bought: with
  // stock 0 and canBuy true the page says 暂时缺货 and still offers 立即购买. A repair can be booked
  // whatever either of them says. The preview picture goes in ahead of the banner's entries, and
  // the first entry that is a video is also passed on its own.
  return (
    <>
      <ProductScroll
        onRefresh={refresh}
        pictures={[item.previewImg, ...item.bannerContent]}
        video={item.bannerContent.find(isVideoUrl)}
      >
        <ProductBlock>
          <View style={styles.name}>
            <Text style={styles.kind}>{ITEM_KINDS[itemType].name}</Text>
            <Text role="heading" style={pageText.section}>
              {productTitle}
            </Text>
          </View>
          <View style={styles.offer}>
            <ProductPrice price={item.priceText || '面议'} style={styles.price} />
            <Text style={pageText.caption}>{stock > 0 ? `库存 ${stock}` : '暂时缺货'}</Text>
          </View>
        </ProductBlock>
        <ProductMerchant merchant={merchant} note="商品由该店铺提供" />
        <ProductBlock title="商品详情">
          <RichText content={item.richtext || '暂无商品详情'} defaultHeight={180} />
        </ProductBlock>
      </ProductScroll>
      <ProductBottomBar
        merchantImUserId={merchantImUserId}
        onPrimaryActionPress={isRepair ? visit.open : buy}
        phone={contactPhone}
        primaryActionText={isRepair ? '预约' : '立即购买'}
        productId={itemId}
        productName={productTitle}
        showPrimaryAction={isRepair || item.canBuy}
      />
      {isRepair && (
        <AppointmentModal
          onSubmit={visit.book}
          ref={visit.form}
          storeName={shopName || '维修门店'}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  name: { gap: spacing.xxs },
  kind: { ...pageText.caption, color: firstLevelTheme.accent, fontWeight: '600' },
  offer: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  price: { flex: 1 },
});
