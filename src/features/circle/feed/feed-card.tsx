/*
 * Draws one post as a card that can shrink to an empty frame. In full it shows cover, texts and
 * footer, and reports its measured height through `onHeight`. The column keeps that height and
 * hands it back as `farHeight` once the card is far away, so the contents go while the column
 * stays as long as it was. The card itself remains mounted in both states, which is why scrolling
 * to and fro sends no further impressions.
 */
import { memo, useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  EyeIcon,
  FeedPlayBadge,
  HeartIcon,
  HeartOutlineIcon,
} from '@/features/circle/look/circle-icons';
import { c, circleLayout } from '@/features/circle/look/circle-tokens';
import { gradient } from '@/platform/gradient';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { CoverPicture } from '@/ui/cover-picture';
import { isCovered } from '@/ui/is-covered';
import { PressArea } from '@/ui/press-area';
import type { CircleFeedItem } from './feed-item';

interface FeedCardProps {
  item: CircleFeedItem;
  width: number;
  /** Without it the card can't be pressed. */
  onPress?: (item: CircleFeedItem) => void;
  /** Given while the card is far from what is shown: it draws only a frame of this height. */
  farHeight?: number;
  /**
   * Has to be the same function from one drawing to the next, or `memo` can't spare the card a new
   * one.
   */
  onHeight?: (id: string, height: number) => void;
}

/** One post of the feed. Its creation counts as an impression, so it stays while the feed does. */
export const FeedCard = memo(function FeedCard({
  item,
  width,
  onPress,
  farHeight,
  onHeight,
}: FeedCardProps) {
  const { id, title, hasVideo } = item;
  // Depends on the id alone: a refresh that brings the same post with other counts sends nothing.
  // A post that moves to the other column is mounted anew there and counts again.
  useEffect(() => {
    trackEventData(AnalyticsEvent.CircleDynamicInteraction, {
      action: 'impression',
      dynamic_id: id,
    });
  }, [id]);

  // Compared with `undefined`, so that a height of 0 would still mean a far card.
  const isFar = farHeight !== undefined;
  return (
    <PressArea
      aria-label={`${hasVideo ? '视频：' : ''}${title}，${item.author}，${item.likes}个赞`}
      disabled={!onPress}
      onLayout={({ nativeEvent: { layout } }) => {
        // A height kept here later becomes the height of the empty frame, so one measured while
        // `isCovered` holds must not get through. The frame reports its layout as well, which only
        // repeats the height it was given.
        if (!isCovered(layout)) onHeight?.(id, layout.height);
      }}
      onPress={() => onPress?.(item)}
      pressedOpacity={0.85}
      style={[styles.card, { width }, isFar && { height: farHeight }]}
    >
      {!isFar && (
        <>
          <Cover item={item} width={width} />
          <View style={styles.texts}>
            <Text numberOfLines={2} style={styles.title}>
              {title}
            </Text>
            {item.price && (
              <Text style={styles.price}>
                <Text style={styles.currency}>¥</Text>
                {item.price}
              </Text>
            )}
            <Footer item={item} />
          </View>
        </>
      )}
    </PressArea>
  );
});

/**
 * The height follows from the width and the post's share, not from the picture, so nothing moves
 * when the picture arrives. A width of 165 and a share of 0.78 give 128.7, rounded to 129.
 */
function Cover({ item, width }: Pick<FeedCardProps, 'item' | 'width'>) {
  const { coverUrl, imageAspect, isLiked, likes, hasVideo } = item;
  return (
    <View style={[styles.cover, { width, height: Math.round(width * imageAspect) }]}>
      <CoverPicture address={coverUrl} style={StyleSheet.absoluteFill} />
      <View style={styles.shade}>
        <View style={styles.likes}>
          {isLiked ? <HeartIcon size={10} /> : <HeartOutlineIcon size={10} />}
          <Text style={styles.likeCount}>{likes}</Text>
        </View>
        {hasVideo && <FeedPlayBadge size={16} />}
      </View>
    </View>
  );
}

function Footer({ item }: Pick<FeedCardProps, 'item'>) {
  const { author, authorAvatar, views, price } = item;
  // Below a price the later style wins, and the gap above the footer is 6 instead of 8.
  return (
    <View style={[styles.footer, price !== undefined && styles.belowPrice]}>
      <CoverPicture address={authorAvatar} style={styles.avatar} />
      <Text numberOfLines={1} style={styles.author}>
        {author}
      </Text>
      <EyeIcon color={c.textSec} size={10} />
      <Text style={styles.views}>{views}</Text>
    </View>
  );
}

/**
 * The corner radius is half of this, so the avatar stays round at another size.
 */
const AVATAR_SIZE = 12;

/**
 * The shade is placed against the cover's bottom and is as high as its contents and padding. The
 * 24 points above the likes give the gradient room to fade out.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: circleLayout.feedCardRadius,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: c.border,
    backgroundColor: c.cardMuted,
  },
  cover: { backgroundColor: c.placeholder },
  // White has to be read on a pale sky, too.
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingTop: 24,
    paddingBottom: 6,
    paddingHorizontal: 8,
    ...gradient('linear-gradient(to top, rgba(17, 19, 24, 0.5), rgba(17, 19, 24, 0))'),
  },
  likes: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  likeCount: {
    color: '#FFF',
    fontSize: 11,
    lineHeight: 14,
    textShadowColor: 'rgba(0, 0, 0, 0.6)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 2,
  },
  texts: { padding: 8 },
  title: { color: c.text, fontSize: 13, fontWeight: '500', lineHeight: 18 },
  price: {
    marginTop: 4,
    color: c.price,
    fontSize: 15,
    fontWeight: '700',
    lineHeight: 20,
    textAlign: 'right',
  },
  currency: { fontSize: 11 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 8 },
  belowPrice: { marginTop: 6 },
  avatar: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    borderRadius: AVATAR_SIZE / 2,
    backgroundColor: c.placeholder,
  },
  author: { flex: 1, color: c.textSec, fontSize: 11, lineHeight: 15 },
  views: { color: c.textSec, fontSize: 11, lineHeight: 15 },
});
