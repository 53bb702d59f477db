/*
 * Shows the text of a review, whole if it is short, otherwise folded with a toggle below. The fold
 * is this component's own state, so it lasts only while the card stays mounted.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { PressArea } from '@/ui/press-area';
import { colors, typography } from '../homepage-theme';

/** Longer reviews start folded. */
const WHOLE_LENGTH = 80;
const FOLDED_LINES = 3;

export function ReviewContent({ content }: { content: string }) {
  // Stands above the early returns, since React needs the same hooks on each render.
  const [isOpen, setIsOpen] = useState(false);
  if (!content) return null;
  // Length decides, not measured lines: 80 shows whole, 81 starts folded. UTF-16 units are
  // counted, so an emoji takes two or more.
  if (content.length <= WHOLE_LENGTH) return <Text style={styles.text}>{content}</Text>;
  return (
    <>
      <Text numberOfLines={isOpen ? undefined : FOLDED_LINES} style={styles.text}>
        {content}
      </Text>
      <PressArea
        aria-expanded={isOpen}
        hitSlop={12}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.toggle}
      >
        <Text style={styles.toggleText}>{isOpen ? '收起' : '展开全文'}</Text>
      </PressArea>
    </>
  );
}

const styles = StyleSheet.create({
  text: { color: colors.text, fontSize: typography.body, lineHeight: 21 },
  toggle: { alignSelf: 'flex-start' },
  toggleText: {
    color: colors.accent,
    fontSize: typography.small,
    fontWeight: '600',
    lineHeight: 18,
  },
});
