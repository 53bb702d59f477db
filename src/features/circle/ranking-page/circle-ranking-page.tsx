/*
 * Shows the ranking table and the rules of the activity in golden boxes that scroll over a tall
 * picture. On opening it takes the stored role, fetches the top of the user and the pilot ranking
 * together, and has toTableRows merge them with the viewer's own place. The outcome, with its
 * loading and error state, goes straight to RankingTable, whose retry runs the load again.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type AppRole, getCurrentRole } from '@/core/storage';
import { useRecord } from '@/hooks/use-record';
import { useAppWidth } from '@/platform/app-frame';
import { fetchDroneOrderRank } from '@/services/api/rank';
import { circleImages } from '@/ui/images/circle';
import { ClearNavBar } from '@/ui/page-frame/clear-nav-bar';
import { Picture } from '@/ui/picture';
import { ActivityRules } from './activity-rules';
import { GoldBox } from './gold-box';
import { RankingTable } from './ranking-table';
import { TABLE_SIZE, toTableRows } from './ranking-table-rows';

/** Width to height of the background. */
const BACKGROUND_RATIO = 750 / 4298;

/** Who has finished the most orders by money, users and pilots together, and what there is to win. */
export function CircleRankingPage() {
  // The function itself is passed, so the role is read once, on the first render, and stays the
  // same while the page is mounted.
  const [role] = useState(getCurrentRole);
  const width = useAppWidth();
  const { bottom } = useSafeAreaInsets();
  const ranking = useRecord(async () => {
    // If either request fails, the whole load fails: half a ranking would give wrong places.
    const [user, pilot] = await Promise.all([fetchTop('user'), fetchTop('pilot')]);
    return toTableRows({ user, pilot }, role);
  }, [role]);

  return (
    <View style={styles.page}>
      <Picture
        source={circleImages.rankingBackground}
        style={[styles.background, { width, height: width / BACKGROUND_RATIO }]}
      />
      <ClearNavBar />
      {/* Nothing inside takes the focus, without which keys would not scroll it. */}
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} tabIndex={0}>
        <View style={{ width, height: (width * 3) / 8 }} />
        <GoldBox title="TOP榜">
          <RankingTable {...ranking} onRetry={ranking.reload} />
        </GoldBox>
        <View style={styles.rules}>
          <GoldBox title="活动说明">
            <ActivityRules />
          </GoldBox>
        </View>
        <View style={{ height: bottom + 40 }} />
      </ScrollView>
    </View>
  );
}

/**
 * Each ranking is asked for a full table, since all of the ten best may come from the same one.
 */
const fetchTop = (searchType: AppRole) =>
  fetchDroneOrderRank({ searchType, pageNum: 1, pageSize: TABLE_SIZE });

/**
 * The picture is far taller than a screen, about 2149 points at a width of 375, so the page cuts
 * off what hangs over.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: '#2B1810' },
  background: { position: 'absolute', top: 0, left: 0 },
  rules: { marginTop: 30 },
});
