import { useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DialogButtons } from '@/ui/dialog-buttons';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { lightTheme, radii, spacing, typography } from '@/ui/theme';
import type { ClipboardLink, ClipboardLinkType } from './clipboard-link';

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
  const confirmed = useRef(false);

  useEffect(() => modal.current?.open(), []);

  function confirm() {
    confirmed.current = true;
    modal.current?.close();
  }

  return (
    <SmartModal
      ref={modal}
      label="检测到剪切板链接"
      onClose={() => (confirmed.current ? onConfirm() : onCancel())}
    >
      <View style={styles.card}>
        <Text accessibilityRole="header" style={styles.title}>
          检测到剪切板链接
        </Text>
        <Text style={styles.type}>{TYPE_LABELS[link.type]}</Text>
        <Text style={styles.label}>原始内容：</Text>
        <Text style={styles.text} numberOfLines={3}>
          {link.originalText}
        </Text>
        <Text style={styles.label}>链接地址：</Text>
        <Text style={[styles.text, styles.link]} numberOfLines={2}>
          {link.url}
        </Text>
        <DialogButtons
          secondary={{ title: '取消', onPress: () => modal.current?.close() }}
          primary={{ title: '跳转', onPress: confirm }}
        />
      </View>
    </SmartModal>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '84%',
    maxWidth: 360,
    alignSelf: 'center',
    padding: spacing.lg,
    borderRadius: radii.lg,
    backgroundColor: lightTheme.surface,
  },
  title: {
    color: lightTheme.text,
    fontSize: typography.section,
    fontWeight: '700',
    textAlign: 'center',
  },
  type: {
    marginTop: spacing.xs,
    color: lightTheme.primary,
    fontSize: typography.secondary,
    fontWeight: '600',
    textAlign: 'center',
  },
  label: { marginTop: spacing.sm, color: lightTheme.textTertiary, fontSize: typography.footnote },
  text: {
    marginTop: spacing.xxs,
    color: lightTheme.textSecondary,
    fontSize: typography.secondary,
    lineHeight: 20,
  },
  link: { color: lightTheme.primary },
});
