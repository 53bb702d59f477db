import CircleAlert from 'lucide-react-native/icons/circle-alert';
import FileText from 'lucide-react-native/icons/file-text';
import { type Ref, useCallback, useImperativeHandle } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { postRoute } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { SectionLoading } from '@/ui/loading';
import { TabNotice } from '../blocks/tab-notice';
import { colors, spacing } from '../homepage-theme';
import type { HomepageWorkItem } from './homepage-work-item';
import { useWorks } from './use-works';
import { WorkCard } from './work-card';

export interface WorksTabHandle {
  /** Loads the first page again; completes with `false` when that failed. */
  refresh: () => Promise<boolean>;
}

interface WorksTabContentProps {
  pilotId: string;
  screenWidth: number;
  /** Whether the page around it shows nearly its end, where the next works are asked for. */
  scrollNearEnd: boolean;
  ref?: Ref<WorksTabHandle>;
}

/** What the pilot has published in the community. */
export function WorksTabContent({
  pilotId,
  screenWidth,
  scrollNearEnd,
  ref,
}: WorksTabContentProps) {
  const works = useWorks(pilotId, scrollNearEnd);
  const { items, refresh, loadingFirst } = works;
  useImperativeHandle(ref, () => ({ refresh }), [refresh]);

  const openOnce = useOpenOnce();
  const open = useCallback(
    ({ id, isVideo }: HomepageWorkItem) => openOnce(postRoute(id, isVideo)),
    [openOnce],
  );

  if (items.length === 0) {
    if (loadingFirst) return <SectionLoading />;
    if (works.failed) return <TabNotice icon={CircleAlert} onRetry={works.retry} text="加载失败" />;
    return <TabNotice icon={FileText} text="暂无作品" />;
  }

  // Whole points, so that rounding never leaves a row too narrow for its second card.
  const cardWidth = Math.floor((screenWidth - 2 * spacing.lg - GAP) / 2);
  return (
    <>
      <View style={styles.grid}>
        {items.map((work) => (
          <WorkCard key={work.id} onPress={open} width={cardWidth} work={work} />
        ))}
      </View>
      {works.hasMore && <Spinner hidden={!loadingFirst && !works.loadingMore} />}
    </>
  );
}

/** Hidden, it keeps its place: a page that fails must not bring the end near by itself. */
function Spinner({ hidden = false }: { hidden?: boolean }) {
  return (
    <View style={styles.spinner}>
      {!hidden && <ActivityIndicator aria-label="加载中" color={colors.accent} size="small" />}
    </View>
  );
}

const GAP = 12;

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: GAP,
    paddingHorizontal: spacing.lg,
  },
  spinner: { height: 60, alignItems: 'center', justifyContent: 'center' },
});
