/*
 * Shows the agreement in a sheet that comes from the bottom. The parent owns the ref and opens the
 * sheet through it, and the panel's close action goes back through the same ref. The title stays
 * put above while the contract scrolls beneath it.
 */
import type { RefObject } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppHeight } from '@/platform/app-frame';
import { SheetFrame } from '@/ui/dialog/sheet-panel';
import { Heading } from '@/ui/heading';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { AgreementContent } from './agreement-content';

const TITLE = '飞手入驻服务协议';

/**
 * It takes a ref object, not a callback ref, because it reads the handle itself to close the
 * sheet.
 */
export function AgreementModal({ ref }: { ref: RefObject<SmartModalHandle | null> }) {
  return (
    <SmartModal label={TITLE} mode="bottom" ref={ref}>
      <AgreementPanel onClose={() => ref.current?.close()} />
    </SmartModal>
  );
}

function AgreementPanel({ onClose }: { onClose: () => void }) {
  const { bottom } = useSafeAreaInsets();
  // Limits the scrolling part alone; header and bottom inset add to it. A height of 800 with an
  // inset of 34 gives 560 - 34 = 526.
  const maxHeight = Math.round(useAppHeight() * 0.7) - bottom;
  return (
    <SheetFrame onClose={onClose} style={{ paddingBottom: bottom }}>
      <View style={styles.header}>
        <Heading title={TITLE} />
      </View>
      <ScrollView
        bounces={false}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        style={{ maxHeight }}
      >
        <AgreementContent />
      </ScrollView>
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  header: {
    height: layout.headerHeight,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: firstLevelTheme.border,
  },
  content: { paddingHorizontal: layout.pagePadding, paddingVertical: spacing.md },
});
