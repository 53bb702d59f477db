/*
 * Shows the seller's logo and name with a note beneath, inside a titled block. An empty shop name
 * is allowed for: the text falls back to a general wording.
 */
import { StyleSheet, Text, View } from 'react-native';
import { MerchantLogo } from '@/ui/merchant-row/merchant-logo';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';
import { ProductBlock } from './product-block';

interface ProductMerchantProps {
  merchant: { shopName: string; shopLogoUrl: string };
  title?: string;
  note: string;
}

/** Who sells the product. */
export function ProductMerchant({ merchant, title, note }: ProductMerchantProps) {
  // Both may be empty texts. Without a name the logo gets a fixed character as its mark; with one
  // the mark is left undefined and the name is handed over.
  const { shopName, shopLogoUrl } = merchant;
  return (
    <ProductBlock title={title}>
      <View style={styles.row}>
        <MerchantLogo
          logo={shopLogoUrl}
          logoSize={44}
          mark={shopName ? undefined : '商'}
          name={shopName}
        />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {shopName || '平台商家'}
          </Text>
          <Text style={pageText.caption}>{note}</Text>
        </View>
      </View>
    </ProductBlock>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  texts: { flex: 1 },
  name: { ...pageText.body, fontWeight: '600' },
});
