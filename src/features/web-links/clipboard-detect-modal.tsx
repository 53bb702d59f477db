/*
 * Shows a copied link with its type and full text, and asks whether to jump to it. Both buttons
 * only close the modal; the answer goes out from onClose, which reads what the confirm button left
 * in a ref. The parent therefore hears one of its two callbacks after the closing, not at the
 * press.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { DialogCard } from '@/ui/dialog/dialog-card';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { pageText } from '@/ui/text-styles';
import { lightTheme, spacing } from '@/ui/theme';
import type { ClipboardLink, ClipboardLinkType } from './clipboard-link';

const TITLE = '检测到剪切板链接';

const TYPE_LABELS: Record<ClipboardLinkType, string> = {
  product: '商品链接',
  flyer: '飞手链接',
  store: '店铺链接',
  order: '订单链接',
  invite: '链接',
};

interface Props {
  link: ClipboardLink;
  onConfirm: () => void;
  onCancel: () => void;
}

/** Asks whether to follow a copied link. It opens by itself; its answer comes when it has closed. */
export function ClipboardDetectModal({ link, onConfirm, onCancel }: Props) {
  const modal = useRef<SmartModalHandle>(null);
  // Starts as a refusal, so a closing that did not come from the confirm button ends in onCancel.
  // As a ref it is current in onClose without another render.
  const confirmed = useRef(false);

  // The handle exists only after the first render, hence an effect.
  useEffect(() => modal.current?.open(), []);

  function confirm() {
    // Has to be set before close(), because onClose decides by it.
    confirmed.current = true;
    modal.current?.close();
  }

  return (
    <SmartModal
      label={TITLE}
      onClose={() => (confirmed.current ? onConfirm() : onCancel())}
      ref={modal}
    >
      <DialogCard
        primary={{ title: '跳转', onPress: confirm }}
        secondary={{ title: '取消', onPress: () => modal.current?.close() }}
        title={TITLE}
      >
        <Text style={styles.type}>{TYPE_LABELS[link.type]}</Text>
        <Text style={styles.label}>原始内容：</Text>
        <Text numberOfLines={3} style={styles.text}>
          {link.originalText}
        </Text>
        <Text style={styles.label}>链接地址：</Text>
        <Text numberOfLines={2} style={[styles.text, styles.link]}>
          {link.url}
        </Text>
      </DialogCard>
    </SmartModal>
  );
}

const styles = StyleSheet.create({
  type: { ...pageText.label, fontWeight: '600', textAlign: 'center' },
  label: { ...pageText.footnote, marginTop: spacing.sm },
  text: { ...pageText.secondary, marginTop: spacing.xxs },
  link: { color: lightTheme.primary },
});
