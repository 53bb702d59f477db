import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { circleLayout } from '@/features/circle/look/circle-tokens';
import { FeedCard } from './feed-card';
import type { CircleFeedItem } from './feed-item';

/** What the page shows of the feed and some more around it, in points from the feed's top. */
export interface NearRange {
  from: number;
  to: number;
}

interface FeedColumnProps {
  items: CircleFeedItem[];
  width: number;
  near: NearRange;
  onCardPress?: (item: CircleFeedItem) => void;
}

const GAP = circleLayout.feedColumnGap;

/** Cards far from what is shown draw their frames alone. They stay as high as they were. */
export function FeedColumn({ items, width, near, onCardPress }: FeedColumnProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: cards of another width have other heights.
  const heights = useMemo(() => new Map<string, number>(), [width]);
  const keepHeight = useCallback(
    (id: string, height: number) => void heights.set(id, height),
    [heights],
  );
  let top = 0;
  return (
    <View style={styles.column}>
      {items.map((item) => {
        const height = heights.get(item.id);
        const isNear = height === undefined || (top < near.to && top + height > near.from);
        top += (height ?? 0) + GAP;
        return (
          <FeedCard
            farHeight={isNear ? undefined : height}
            item={item}
            key={item.id}
            onHeight={keepHeight}
            onPress={onCardPress}
            width={width}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: GAP } });
