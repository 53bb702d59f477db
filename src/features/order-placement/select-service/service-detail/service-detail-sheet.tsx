import { type Ref, useImperativeHandle, useRef } from 'react';
import { StatusBar, StyleSheet, Text, View } from 'react-native';
import type { ServiceSelection } from '@/features/order-placement/select-service/service-selection';
import { AppNavBar } from '@/ui/app-nav-bar';
import { LoadingIndicator } from '@/ui/loading/loading-indicator';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { firstLevelTheme, typography } from '@/ui/theme';
import { useCloseWithPage } from '@/ui/use-close-with-page';
import { ServiceDetail } from './service-detail';
import { type SpecValues, toSpecSnaps } from './spec-rows';
import { useServiceDetail } from './use-service-detail';

const TITLE = '服务详情';

interface ServiceDetailSheetProps {
  ref?: Ref<SmartModalHandle>;
  id: string;
  categoryName: string;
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
  const { detail, loading, load } = useServiceDetail();
  useCloseWithPage(onClose);

  function open() {
    modal.current?.open();
    load(id);
  }

  const close = () => modal.current?.close();
  useImperativeHandle(ref, () => ({ open, close }));

  function confirm(values: SpecValues) {
    if (!detail) return;
    onConfirm({
      serviceItemId: id,
      categoryName,
      itemName: detail.itemName || itemName,
      specs: toSpecSnaps(detail.customSpecs, values),
    });
    close();
  }

  return (
    <SmartModal label={TITLE} mode="fullscreen" onClose={onClose} ref={modal}>
      <StatusBar barStyle="dark-content" />
      <AppNavBar onBack={close} title={TITLE} />
      {detail ? (
        <ServiceDetail detail={detail} name={detail.itemName || itemName} onConfirm={confirm} />
      ) : (
        <View style={styles.middle}>
          {loading ? <LoadingIndicator size="page" /> : <Text style={styles.note}>加载失败</Text>}
        </View>
      )}
    </SmartModal>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  note: { color: firstLevelTheme.textTertiary, fontSize: typography.secondary },
});
