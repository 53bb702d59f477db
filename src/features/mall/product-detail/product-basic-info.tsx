/*
 * Heads the product page with price, name, and a line of brand, uses and stock. An open price
 * replaces the number.
 */
import { StyleSheet, Text, View } from 'react-native';
import { growLines } from '@/platform/text-growth';
import { ProductBlock } from '@/ui/product-page/product-block';
import { ProductPrice } from '@/ui/product-page/product-price';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';
import type { Machine } from './use-machine';

/** The price and the name, and what sort of machine it is. */
export function ProductBasicInfo({ machine }: { machine: Machine }) {
  // The marks go before the list is cut to two, or they would take the place of real uses:
  // `__hot`, 农业植保, 清洗作业, 物流 after the brand 禾翎 give "禾翎 · 农业植保 · 清洗作业".
  const { brandName, scenarioNames } = machine;
  // The others are marks that the server keeps for itself.
  const names = scenarioNames.filter((name) => !name.startsWith('__'));
  return (
    <ProductBlock>
      <ProductPrice price={machine.priceOnNegotiation ? '价格面议' : machine.priceText} />
      <Text numberOfLines={growLines(2)} role="heading" style={pageText.section}>
        {machine.productTitle || '商品信息加载中'}
      </Text>
      <View style={styles.meta}>
        <Text numberOfLines={1} style={styles.sort}>
          {[brandName, ...names.slice(0, 2)].filter(Boolean).join(' · ')}
        </Text>
        <Text style={pageText.caption}>{`库存 ${machine.stock}`}</Text>
      </View>
    </ProductBlock>
  );
}

/**
 * `flex: 1` lets the sort be cut short while the stock stays whole.
 */
const styles = StyleSheet.create({
  meta: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  sort: { ...pageText.caption, flex: 1 },
});
