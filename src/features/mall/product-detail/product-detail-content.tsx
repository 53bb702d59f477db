import { StyleSheet, View } from 'react-native';
import { previewImages } from '@/ui/image-preview';
import { resolveImageUrls } from '@/ui/image-url';
import { ProductBlock } from '@/ui/product-page/product-block';
import { RichText } from '@/ui/rich-text';
import { layout } from '@/ui/theme';
import { AutoWidthImage } from './auto-width-image';

interface ProductDetailContentProps {
  descriptionRichtext?: string;
  /** Keys or addresses. */
  detailImages: string[];
}

/** What the shop tells of the product, in words or in long pictures. */
export function ProductDetailContent({
  descriptionRichtext = '',
  detailImages,
}: ProductDetailContentProps) {
  const text = descriptionRichtext.trim();
  const images = [...new Set(resolveImageUrls(detailImages))];
  if (!text && images.length === 0) return null;
  return (
    <ProductBlock title="商品详情">
      <RichText content={text} defaultHeight={120} />
      {images.length > 0 && (
        <View style={styles.images}>
          {images.map((image, index) => (
            <AutoWidthImage
              index={index}
              key={image}
              onPress={(pressed) => previewImages(images, pressed)}
              uri={image}
            />
          ))}
        </View>
      )}
    </ProductBlock>
  );
}

const styles = StyleSheet.create({
  // From edge to edge, and without a gap: they are drawn as one long picture.
  images: { marginHorizontal: -layout.pagePadding, marginBottom: -layout.pagePadding },
});
