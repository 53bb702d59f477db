/*
 * Lays out a machine's page from a record that the caller has loaded: a spinner, a notice of
 * failure, or the product with its bottom bar. The caller also supplies the titles, the main
 * action and any windows. Pulling down calls the record's `refresh`, while the notice's button
 * calls its `reload`.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import type { ComponentProps, ReactNode } from 'react';
import { isValidNumericId } from '@/core/http';
import { goBack } from '@/core/navigation/go-back';
import { IconNotice } from '@/features/mall/icon-notice';
import { PageLoading } from '@/ui/loading/page-loading';
import { BarPage } from '@/ui/page-frame/bar-page';
import { ProductBlock } from '@/ui/product-page/product-block';
import { ProductBottomBar } from '@/ui/product-page/product-bottom-bar';
import { ProductScroll } from '@/ui/product-page/product-scroll';
import { ProductBasicInfo } from './product-basic-info';
import { ProductConfigSection } from './product-config-section';
import { ProductDetailContent } from './product-detail-content';
import { StoreCard } from './store-card';
import type { useMachine } from './use-machine';

/** What the address says. */
export interface MachineAddress {
  /**
   * Comes from the address as text and may be no valid id, which is why the page checks it before
   * offering another try.
   */
  productId: string;
  source?: string;
}

type BarProps = ComponentProps<typeof ProductBottomBar>;

/**
 * The three picked props aren't read here. They gather in `action` and go on to the bottom bar, so
 * their types follow that component.
 */
interface MachinePageProps
  extends MachineAddress,
    Pick<BarProps, 'onPrimaryActionPress' | 'primaryActionText' | 'showPrimaryAction'> {
  title: string;
  storeTitle: string;
  /**
   * The hook runs in the caller, which can thus use the same machine for its windows.
   */
  record: ReturnType<typeof useMachine>;
  /** Markup of the shop. */
  description?: string;
  /** Leads to all of its parameters. */
  onMoreParams?: () => void;
  /** The windows that the page can open. */
  children?: ReactNode;
}

/** What the pages of new and used machines have in common. */
export function MachinePage({
  productId,
  source,
  title,
  storeTitle,
  record,
  description,
  onMoreParams,
  children,
  ...action
}: MachinePageProps) {
  // The notice needs both no load under way and no machine, so a failure isn't shown here while a
  // machine is still held. `children` stand outside these conditions and stay mounted through
  // loading and failure.
  const { machine, failure, loading, refresh, reload } = record;
  return (
    <BarPage title={title}>
      {loading && <PageLoading />}
      {!loading && !machine && (
        <IconNotice
          icon={CircleAlert}
          onBack={goBack}
          onRetry={isValidNumericId(productId) ? reload : undefined}
          text={failure || '商品信息加载失败'}
        />
      )}
      {machine && (
        <>
          <ProductScroll
            onRefresh={refresh}
            pictures={[machine.mainImage, ...machine.carouselImages]}
          >
            <ProductBasicInfo machine={machine} />
            <ProductConfigSection onMorePress={onMoreParams} params={machine.configItems} />
            <ProductBlock title={storeTitle}>
              <StoreCard source={source} store={machine.store} />
            </ProductBlock>
            <ProductDetailContent
              descriptionRichtext={description}
              detailImages={machine.detailImages}
            />
          </ProductScroll>
          <ProductBottomBar
            {...action}
            merchantImUserId={machine.store.merchantId}
            phone={machine.store.contactPhone}
            productId={productId}
            productName={machine.productTitle}
          />
        </>
      )}
      {children}
    </BarPage>
  );
}
