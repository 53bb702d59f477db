/*
 * Draws one work as a card: the cover, a play badge on videos, the title and the likes. A press
 * hands the same work back through onPress, so one handler can serve all cards. It holds no state
 * and takes its width from the parent.
 */
import Heart from 'lucide-react-native/icons/heart';
import ImageIcon from 'lucide-react-native/icons/image';
import Play from 'lucide-react-native/icons/play';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CoverPicture } from '@/ui/cover-picture';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { colors, radii, typography } from '../homepage-theme';
import { type HomepageWorkItem, truncateTitle } from './homepage-work-item';

interface WorkCardProps {
  work: HomepageWorkItem;
  width: number;
  /**
   * Should stay the same function between renders; a new one each time makes memo draw the card
   * again.
   */
  onPress: (work: HomepageWorkItem) => void;
}

/** All cards stay mounted, so none is drawn anew when the next page comes. */
export const WorkCard = memo(function WorkCard({ work, width, onPress }: WorkCardProps) {
  const { thumb, title, likes, isVideo } = work;
  // The label speaks the full title: a video 水稻 with 3 likes reads "视频：水稻，3个赞". The shown title
  // may be cut twice, by truncateTitle (16 characters become 15 and "...") and then by the single
  // line if the card is narrower still.
  return (
    <PressArea
      aria-label={`${isVideo ? '视频：' : ''}${title}，${likes}个赞`}
      onPress={() => onPress(work)}
      style={[styles.card, { width }]}
    >
      <CoverPicture
        address={thumb}
        placeholder={<Icon color={colors.textSec} icon={ImageIcon} size={28} strokeWidth={1.5} />}
        style={styles.cover}
      />
      {isVideo && (
        <View style={styles.badge}>
          <Icon color={colors.white} filled icon={Play} size={11} />
        </View>
      )}
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.title}>
          {truncateTitle(title)}
        </Text>
        <View style={styles.likes}>
          <Icon color={colors.textSec} icon={Heart} size={13} />
          <Text style={styles.count}>{likes}</Text>
        </View>
      </View>
    </PressArea>
  );
});

/**
 * Halved for the radius: 24 / 2 = 12 makes the badge round.
 */
const BADGE_SIZE = 24;

/**
 * overflow cuts the cover to the card's round corners. The badge is placed absolutely, 8 from the
 * top and right, and lies over the cover because it is drawn after it. The title takes the room
 * that is left, so the likes stay whole.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: radii.md, backgroundColor: colors.card },
  cover: { height: 120, backgroundColor: colors.tagBg },
  badge: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    // The triangle's weight lies left of its middle.
    paddingLeft: 1,
    borderRadius: BADGE_SIZE / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    paddingVertical: 9,
  },
  title: { flex: 1, color: colors.text, fontSize: typography.small, lineHeight: 18 },
  likes: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  count: { color: colors.textSec, fontSize: typography.tiny, lineHeight: 18 },
});
