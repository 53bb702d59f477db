/*
 * Draws the layer over a feed video: two gradients that darken the picture behind the words and
 * buttons, the author and title at the lower left, and the actions at the right. The three
 * callbacks are gathered into `actions` and handed on to `ActionColumn`. Shades and words take no
 * touches at all, while the layer and the box of the actions let through what misses their
 * children.
 */
import { StyleSheet, Text, View } from 'react-native';
import { gradient } from '@/platform/gradient';
import type { VodFeedSocial } from '@/services/vod/feed-item';
import { ActionColumn } from './action-column';
import { overVideo } from './over-video';

interface VodFeedSocialOverlayProps {
  title: string;
  social: VodFeedSocial;
  bottomInset: number;
  onLike: () => void;
  onFavorite: () => void;
  onCommentPress: () => void;
}

/** Who shows the video, and what can be done with it. Touches between these reach the video. */
export function VodFeedSocialOverlay({
  title,
  social,
  bottomInset,
  ...actions
}: VodFeedSocialOverlayProps) {
  // `bottomInset` lifts the side shade, the words and the actions: with an inset of 20 they start
  // at 20, 54 and 92. The lower shade stays at the edge, so the inset is darkened too.
  return (
    <View style={styles.overlay}>
      <View style={styles.shade} />
      <View style={[styles.sideShade, { bottom: bottomInset }]} />
      <View style={[styles.author, { bottom: bottomInset + 34 }]}>
        <Text numberOfLines={1} style={[overVideo.text, styles.name]}>
          @{social.authorName}
        </Text>
        <Text numberOfLines={2} style={[overVideo.text, styles.title]}>
          {title}
        </Text>
      </View>
      <View style={[styles.actions, { bottom: bottomInset + 72 }]}>
        <ActionColumn {...actions} social={social} />
      </View>
    </View>
  );
}

/**
 * The words end 88 from the right and the actions start 16 from it, which leaves a column of up to
 * 72 clear of the text.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  shade: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 200,
    pointerEvents: 'none',
    ...gradient('linear-gradient(rgba(0, 0, 0, 0), rgba(0, 0, 0, 0.5))'),
  },
  sideShade: {
    position: 'absolute',
    right: 0,
    width: 110,
    height: 440,
    pointerEvents: 'none',
    ...gradient(
      'radial-gradient(100% 50% at 100% 50%, rgba(0, 0, 0, 0.42), rgba(0, 0, 0, 0.3) 45%, rgba(0, 0, 0, 0))',
    ),
  },
  author: { position: 'absolute', right: 88, left: 15, gap: 6, pointerEvents: 'none' },
  name: { fontSize: 16, fontWeight: '600' },
  title: { fontSize: 14, lineHeight: 20 },
  actions: { position: 'absolute', right: 16, pointerEvents: 'box-none' },
});
