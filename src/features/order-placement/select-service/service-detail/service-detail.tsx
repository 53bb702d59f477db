import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ServiceItemDetail } from '@/services/api/drone-order';
import { resolveImageUrls } from '@/ui/image-url';
import { PillButton } from '@/ui/pill-button';
import { RichText } from '@/ui/rich-text';
import type { SmartModalHandle } from '@/ui/smart-modal';
import { layout, lightTheme, spacing, typography } from '@/ui/theme';
import { PictureStrip } from './picture-strip';
import type { SpecValues } from './spec-rows';
import { SpecSheet } from './spec-sheet';

/** Covers the footer's button with its spaces. */
const FOOTER_HEIGHT = 80;

interface ServiceDetailProps {
  detail: ServiceItemDetail;
  name: string;
  onConfirm: (values: SpecValues) => void;
}

export function ServiceDetail({ detail, name, onConfirm }: ServiceDetailProps) {
  const specSheet = useRef<SmartModalHandle>(null);
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <ScrollView
        bounces={false}
        contentContainerStyle={{ paddingBottom: bottom + FOOTER_HEIGHT }}
        showsVerticalScrollIndicator={false}
      >
        <PictureStrip pictures={resolveImageUrls(detail.carouselImages)} />
        <View style={styles.text}>
          <Text role="heading" style={styles.name}>
            {name}
          </Text>
          {detail.content ? (
            <>
              <Text role="heading" style={styles.heading}>
                服务说明
              </Text>
              <RichText content={detail.content} />
            </>
          ) : null}
        </View>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + spacing.sm }]}>
        <PillButton onPress={() => specSheet.current?.open()} title="选择规格" />
      </View>
      {/* Within the detail: iOS shows only one of two windows that stand side by side. */}
      <SpecSheet onConfirm={onConfirm} ref={specSheet} specs={detail.customSpecs} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  text: { padding: layout.pagePadding },
  name: { color: lightTheme.text, fontSize: typography.display, fontWeight: '700' },
  heading: {
    marginTop: spacing.lg,
    marginBottom: spacing.xs,
    color: lightTheme.text,
    fontSize: typography.title,
    fontWeight: '600',
  },
  footer: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingTop: spacing.sm,
    paddingHorizontal: layout.pagePadding,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: lightTheme.border,
    backgroundColor: lightTheme.surface,
  },
});
