/*
 * Puts a shop's card in a titled block; all props but `title` go on to the card unchanged.
 */
import { ProductBlock } from '@/ui/product-page/product-block';
import { StoreCard, type StoreCardProps } from './store-card';

interface ProductStoreSectionProps extends StoreCardProps {
  title: string;
}

/** Who sells the product. */
export function ProductStoreSection({ title, ...card }: ProductStoreSectionProps) {
  return (
    <ProductBlock title={title}>
      <StoreCard {...card} />
    </ProductBlock>
  );
}
