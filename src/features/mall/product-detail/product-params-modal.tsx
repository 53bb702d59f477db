/*
 * Loads all parameters of a machine and shows them by group in a sheet that the parent opens
 * through `ref`. The request starts with mounting, so the content may be there before the sheet is
 * opened. Loading comes first; an empty answer and a failure then share one state, which can try
 * again.
 */
import type { RefObject } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCloseWithPage } from '@/hooks/use-close-with-page';
import { useRecord } from '@/hooks/use-record';
import { fetchSceneProductParams, type SceneProductParams } from '@/services/api/scene-product';
import { Row } from '@/ui/form/row';
import { Heading } from '@/ui/heading';
import { ListEmptyState } from '@/ui/list-empty-state';
import { PageLoading } from '@/ui/loading/page-loading';
import { BarPage } from '@/ui/page-frame/bar-page';
import { SmartModal, type SmartModalHandle } from '@/ui/smart-modal';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

const TITLE = '产品参数';

interface ProductParamsModalProps {
  /**
   * Made by the parent, but used here as well, so that the back button can close the sheet.
   */
  ref: RefObject<SmartModalHandle | null>;
  productId: string;
}

/** All parameters of a new machine, over the whole screen. */
export function ProductParamsModal({ ref, productId }: ProductParamsModalProps) {
  const { data, loading, error, reload } = useRecord(
    () => fetchSceneProductParams({ productId }),
    [productId],
  );
  const close = () => ref.current?.close();
  // A sheet lies above the whole screen, so without this it would still cover a page opened from
  // elsewhere, such as by a link.
  useCloseWithPage(close);
  return (
    <SmartModal label={TITLE} mode="fullscreen" ref={ref} tone="dark">
      <BarPage onBack={close} title={TITLE}>
        {loading ? (
          <PageLoading loadingText="加载参数中..." />
        ) : data?.groups.length ? (
          <Groups groups={data.groups} />
        ) : (
          <ListEmptyState emptyText="暂无产品参数" error={error} onRetry={reload} />
        )}
      </BarPage>
    </SmartModal>
  );
}

/**
 * `group` is the key, so two groups may bear the same name. An empty value shows as "-" here,
 * whereas the short list on the page leaves it out.
 */
function Groups({ groups }: Pick<SceneProductParams, 'groups'>) {
  // The inset is added to the padding so that the last row can scroll clear of the bottom edge.
  // Rows have a line below them except the last: of three, indexes 0 and 1.
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView bounces={false} contentContainerStyle={{ paddingBottom: bottom + spacing.lg }}>
      {groups.map(({ group, name, items }) => (
        <View key={group}>
          <Heading style={styles.name} title={name} />
          <View style={styles.rows}>
            {items.map(({ label, value }, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two of them may have the same name.
              <Row key={index} line={index < items.length - 1} title={label}>
                <Text style={styles.value}>{value || '-'}</Text>
              </Row>
            ))}
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * A long value shrinks and wraps instead of running out of its row.
 */
const styles = StyleSheet.create({
  name: {
    paddingTop: spacing.md,
    paddingBottom: spacing.xs,
    paddingHorizontal: layout.pagePadding,
  },
  rows: { backgroundColor: firstLevelTheme.surface },
  value: { ...pageText.secondary, flexShrink: 1, textAlign: 'right' },
});
