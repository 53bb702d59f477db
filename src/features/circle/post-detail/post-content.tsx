/*
 * Shows a post from its pictures down to the heading over its comments. It only reads the post it
 * is given: title, price and text drop out when they are empty, while the line of facts and the
 * heading stay.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { PublishPost } from '@/services/api/publish';
import { fmtCount } from '@/ui/formats';
import { Heading } from '@/ui/heading';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { formatTime } from './format-time';
import { ImageCarousel } from './image-carousel';

/** The post, and the heading of what people say about it. */
export function PostContent({ post }: { post: PublishPost }) {
  // The price is divided by 100 and cut, not rounded: 12345 reads ¥123. A missing price counts as
  // 0, which shows none.
  const { title, price = 0, priceUnit = '', content, cityName } = post;
  const { publishedAt = '', viewCount = 0, commentCount = 0 } = post;
  // A missing city or an empty time drops out here, so the join leaves no gap for it. The views
  // stay, even at zero.
  const meta = [cityName, formatTime(publishedAt), `${fmtCount(viewCount)} 浏览`].filter(Boolean);
  return (
    <>
      <ImageCarousel post={post} />
      <View style={styles.texts}>
        {title ? <Heading style={pageText.section} title={title} /> : null}
        {price > 0 && <Text style={styles.price}>{`¥${Math.floor(price / 100)}${priceUnit}`}</Text>}
        {content ? <Text style={styles.content}>{content}</Text> : null}
        <Text style={pageText.footnote}>{meta.join('  ')}</Text>
        <View style={styles.rule} />
        <Heading title={commentCount > 0 ? `评论 ${commentCount}` : '评论'} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  texts: {
    gap: spacing.xs,
    paddingTop: spacing.md,
    paddingBottom: spacing.md,
    paddingHorizontal: layout.pagePadding,
  },
  price: { ...pageText.section, color: firstLevelTheme.accent },
  content: { ...pageText.body, fontSize: 16, lineHeight: 25 },
  rule: {
    height: StyleSheet.hairlineWidth,
    marginVertical: spacing.xs,
    backgroundColor: firstLevelTheme.border,
  },
});
