/*
 * Lays out a loaded service: pictures, name and description scroll, while the button for choosing
 * quantities stays in the bar below. That button opens the quantity sheet through its ref, and the
 * confirmed values pass straight on to the parent. Nothing is loaded or stored here.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ServiceItemDetail } from '@/services/api/drone-order';
import { Heading } from '@/ui/heading';
import { resolveImageUrls } from '@/ui/image-url';
import { BottomBar } from '@/ui/page-frame/bottom-bar';
import { PillButton } from '@/ui/pill-button';
import { RichText } from '@/ui/rich-text';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { pageText } from '@/ui/text-styles';
import { layout, spacing } from '@/ui/theme';
import { PictureStrip } from './picture-strip';
import type { SpecValues } from './spec-rows';
import { SpecSheet } from './spec-sheet';

interface ServiceDetailProps {
  detail: ServiceItemDetail;
  /**
   * Already settled by the parent, as the name within the detail may be empty.
   */
  name: string;
  /**
   * The values are keyed by row id, so the receiver needs the same customSpecs to turn them into
   * labels and units.
   */
  onConfirm: (values: SpecValues) => void;
}

/**
 * Without content the heading for the description goes too. Missing customSpecs need no case here,
 * since the quantity sheet then falls back to the common rows.
 */
export function ServiceDetail({ detail, name, onConfirm }: ServiceDetailProps) {
  const specSheet = useRef<SmartModalHandle>(null);
  return (
    <View style={styles.page}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <PictureStrip pictures={resolveImageUrls(detail.carouselImages)} />
        <View style={styles.text}>
          <Heading style={pageText.display} title={name} />
          {detail.content ? (
            <>
              <Heading style={styles.heading} title="服务说明" />
              <RichText content={detail.content} />
            </>
          ) : null}
        </View>
      </ScrollView>
      <BottomBar>
        <PillButton onPress={() => specSheet.current?.open()} title="选择规格" />
      </BottomBar>
      {/* Within the detail: iOS shows only one of two windows that stand side by side. */}
      <SpecSheet onConfirm={onConfirm} ref={specSheet} specs={detail.customSpecs} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  text: { padding: layout.pagePadding, paddingBottom: spacing.lg },
  heading: { marginTop: spacing.lg, marginBottom: spacing.xs },
});
