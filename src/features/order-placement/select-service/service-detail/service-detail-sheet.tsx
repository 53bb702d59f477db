/*
 * Loads one service and shows it in a fullscreen modal, with an indicator or a retry notice while
 * there is nothing to show. The parent opens it through the ref. Confirmed quantities come up from
 * the detail, are joined with the service's id, category and name, and go to the parent before the
 * modal closes.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ServiceSelection } from '@/features/order-placement/select-service/service-selection';
import { useCloseWithPage } from '@/hooks/use-close-with-page';
import { useRecord } from '@/hooks/use-record';
import { fetchServiceItemDetail } from '@/services/api/drone-order';
import { ListEmptyState } from '@/ui/list-empty-state';
import { LoadingIndicator } from '@/ui/loading/loading-indicator';
import { AppNavBar } from '@/ui/page-frame/app-nav-bar';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { ServiceDetail } from './service-detail';
import { type SpecValues, toSpecSnaps } from './spec-rows';

const TITLE = '服务详情';

interface ServiceDetailSheetProps {
  ref?: Ref<SmartModalHandle>;
  id: string;
  categoryName: string;
  /**
   * The name from the catalogue, used where the loaded detail has an empty one.
   */
  itemName: string;
  onConfirm: (selection: ServiceSelection) => void;
  /** The sheet is out of sight. */
  onClose: () => void;
}

/** Shows a service over the whole screen, and leads on to its quantities. */
export function ServiceDetailSheet({
  ref,
  id,
  categoryName,
  itemName,
  onConfirm,
  onClose,
}: ServiceDetailSheetProps) {
  const modal = useRef<SmartModalHandle>(null);
  // The id is the dependency: another id loads anew, and a late answer for the former one is
  // dropped.
  const { data, loading, reload } = useRecord(() => fetchServiceItemDetail(id), [id]);
  // Undefined also when the answer is null or has no item. Once loading is over, that shows the
  // same notice as a failed request.
  const detail = data?.item;
  useCloseWithPage(onClose);

  const open = () => modal.current?.open();
  const close = () => modal.current?.close();
  // The parent gets these two functions and not the inner modal's own handle.
  useImperativeHandle(ref, () => ({ open, close }));

  function confirm(values: SpecValues) {
    // The quantities can be named only through the definitions in the detail, so without it there
    // is nothing to hand over.
    if (!detail) return;
    onConfirm({
      serviceItemId: id,
      categoryName,
      itemName: detail.itemName || itemName,
      specs: toSpecSnaps(detail.customSpecs, values),
    });
    // Comes after onConfirm, because the page decides on closing whether to go back, and by then
    // has to know of the answer.
    close();
  }

  return (
    <SmartModal label={TITLE} mode="fullscreen" onClose={onClose} ref={modal}>
      <AppNavBar onBack={close} title={TITLE} />
      {detail ? (
        <ServiceDetail detail={detail} name={detail.itemName || itemName} onConfirm={confirm} />
      ) : loading ? (
        <View style={styles.waiting}>
          <LoadingIndicator size="page" />
        </View>
      ) : (
        <ListEmptyState error="加载失败" onRetry={reload} />
      )}
    </SmartModal>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
