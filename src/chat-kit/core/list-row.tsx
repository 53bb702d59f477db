/*
 * Lays out one row of a list: something before, an avatar, the text with its tag, and something at
 * the far end. The same content goes into a press area or, without `onPress`, into a plain view.
 * The row's fixed height is exported, because `ListPanel` works out scroll positions from it
 * without measuring.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PressArea, type PressAreaProps } from '@/ui/press-area';
import { palette } from '@/ui/theme';
import { Avatar } from './avatar';
import { CHAT_BLUE } from './chat-blue';

interface ListRowProps extends Pick<PressAreaProps, 'aria-checked' | 'onPress' | 'role'> {
  /** The address of an avatar. */
  icon?: string;
  text: string;
  /** A short tag after the text. */
  mark?: string;
  /** Stand at the two ends. */
  before?: ReactNode;
  after?: ReactNode;
}

/** A person, or something else to choose. Without `onPress` it is only read. */
export function ListRow({ icon, text, mark, before, after, ...area }: ListRowProps) {
  const content = (
    <>
      {before}
      {icon ? <Avatar radius={20} size={40} uri={icon} /> : null}
      <Text numberOfLines={1} style={styles.text}>
        {text}
      </Text>
      {mark ? <Text style={styles.mark}>{mark}</Text> : null}
      <View style={styles.end}>{after}</View>
    </>
  );
  // `role` and `aria-checked` are dropped here too, so a row that is only read has no state for
  // screen readers.
  if (!area.onPress) return <View style={styles.row}>{content}</View>;
  return (
    <PressArea
      {...area}
      aria-label={mark ? `${text}，${mark}` : text}
      pressedColor={palette.gray100}
      style={styles.row}
    >
      {content}
    </PressArea>
  );
}

/**
 * `ListPanel` puts row 10 at 560 by this number; a row of another height would shift those after
 * it.
 */
export const LIST_ROW_HEIGHT = 56;

const styles = StyleSheet.create({
  row: {
    height: LIST_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: palette.gray200,
  },
  text: { flexShrink: 1, color: palette.black, fontSize: 14 },
  mark: {
    flexShrink: 0,
    marginLeft: -8,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: CHAT_BLUE,
    borderRadius: 4,
    color: CHAT_BLUE,
    fontSize: 11,
    lineHeight: 16,
  },
  end: { marginLeft: 'auto' },
});
