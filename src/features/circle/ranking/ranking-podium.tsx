/*
 * Lays out the top three places side by side, each as a crown, a portrait and a cylinder whose
 * height depends on the rank. The podium picks an item for each column by its `rank` field, not by
 * its position in the list, and passes the press handler down to the portrait. It keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { RankCrownIcon } from '@/features/circle/look/circle-icons';
import { circleLayout } from '@/features/circle/look/circle-tokens';
import type { PodiumRank } from '@/features/circle/look/rank-crown-icon';
import type { OrderRankingItem } from './order-ranking-item';
import { PodiumCylinder } from './podium-cylinder';
import { RankingAvatar, type RankingAvatarProps } from './ranking-avatar';

/** From left to right. */
const COLUMNS: PodiumRank[] = [2, 1, 3];

/**
 * Typed as a full record, so a new podium rank won't compile until it has a height here.
 */
const BODY_HEIGHTS: Record<PodiumRank, number> = {
  1: circleLayout.podiumFirstH,
  2: circleLayout.podiumSecondH,
  3: circleLayout.podiumThirdH,
};

interface RankingPodiumProps extends Pick<RankingAvatarProps, 'onAvatarPress'> {
  items: OrderRankingItem[];
}

/** The first three places, each with the first who has it. */
export function RankingPodium({ items, onAvatarPress }: RankingPodiumProps) {
  return (
    <View style={styles.podium}>
      {COLUMNS.map((rank) => {
        // With ranks 1, 1, 3 the earlier of the two tied people stands in the middle and nobody
        // matches 2. That column is then left out altogether, and the remaining two share the
        // width through `flex: 1`.
        const item = items.find((other) => other.rank === rank);
        return (
          item && <PodiumColumn item={item} key={rank} onAvatarPress={onAvatarPress} rank={rank} />
        );
      })}
    </View>
  );
}

interface PodiumColumnProps extends Pick<RankingAvatarProps, 'item' | 'onAvatarPress'> {
  rank: PodiumRank;
}

function PodiumColumn({ item, rank, onAvatarPress }: PodiumColumnProps) {
  return (
    <View style={styles.column}>
      <RankCrownIcon rank={rank} />
      <View style={styles.avatar}>
        <RankingAvatar item={item} onAvatarPress={onAvatarPress} size={circleLayout.podiumAvatar} />
      </View>
      <PodiumCylinder
        amount={item.amount}
        bodyHeight={BODY_HEIGHTS[rank]}
        name={item.name}
        rank={rank}
        width={circleLayout.podiumCylinderW}
      />
    </View>
  );
}

/**
 * Aligning to `flex-end` keeps the columns on one floor although their heights differ. The
 * negative margin pulls the cylinder up beneath the portrait by 45% of its size (27 for a size of
 * 60), and `zIndex` keeps the portrait in front.
 */
const styles = StyleSheet.create({
  podium: { flexDirection: 'row', alignItems: 'flex-end', paddingHorizontal: 8 },
  column: { flex: 1, alignItems: 'center' },
  // It stands on the cylinder, a little within its top.
  avatar: { zIndex: 1, marginTop: 2, marginBottom: -0.45 * circleLayout.podiumAvatar },
});
