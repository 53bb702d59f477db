/*
 * Shows one post as its cover, with a heart and a count in the lower left corner. The two press
 * areas are siblings rather than nested, so a press on the heart isn't also one on the cover. The
 * heart's area is placed absolutely and comes second, which puts it on top. Both hand the whole
 * item back, and the tile keeps no state of its own.
 */
import { StyleSheet, Text, View } from 'react-native';
import { HeartIcon, HeartOutlineIcon } from '@/features/circle/look/circle-icons';
import { CoverPicture } from '@/ui/cover-picture';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme } from '@/ui/theme';
import type { PostCardItem } from './post-card-item';

interface PostTileProps {
  item: PostCardItem;
  /**
   * Given by the list; the height follows from it, so a tile 113 wide is 151 high whatever the
   * picture's own shape.
   */
  width: number;
  onPress: (item: PostCardItem) => void;
  onLikePress: (item: PostCardItem) => void;
}

/** Height to width. */
const RATIO = 151 / 113;

export function PostTile({ item, width, onPress, onLikePress }: PostTileProps) {
  // An empty title still leaves the cover a spoken name, the general 查看动态. The heart's name comes
  // ready made with the item, because the same heart means liking on one page and keeping on
  // another.
  const { title, cover, isLiked, likeCount, heartLabel } = item;
  return (
    <View style={{ width, height: width * RATIO }}>
      <PressArea aria-label={title || '查看动态'} onPress={() => onPress(item)} style={styles.tile}>
        <CoverPicture address={cover} style={styles.cover} />
      </PressArea>
      <PressArea aria-label={heartLabel} onPress={() => onLikePress(item)} style={styles.touch}>
        <View style={styles.badge}>
          {isLiked ? <HeartIcon size={12} /> : <HeartOutlineIcon size={12} />}
          <Text style={styles.count}>{likeCount}</Text>
        </View>
      </PressArea>
    </View>
  );
}

/**
 * The smaller padding at the left and bottom of `touch` sets the badge 6 from the corner, and the
 * 8 on the other sides only widens the touch. The badge is 14 + 2 × 3 = 20 high, so its radius of
 * 10 makes the ends round.
 */
const styles = StyleSheet.create({
  tile: { flex: 1 },
  cover: { flex: 1, backgroundColor: firstLevelTheme.border },
  // A touch beside the badge counts too.
  touch: { position: 'absolute', left: 0, bottom: 0, padding: 8, paddingLeft: 6, paddingBottom: 6 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.42)',
  },
  count: { color: '#FFF', fontSize: 11, lineHeight: 14 },
});
