import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ContentOf, TextPiece } from '@/platform/im';
import { Picture } from '@/ui/picture';
import { convertKeyToEmojiName } from '../emoji/emoji-names';
import { elementText } from './element-text';

interface TextElementProps {
  data: ContentOf<'text'>;
  /** Follows on the last line. */
  children?: ReactNode;
}

export function TextElement({ data, children }: TextElementProps) {
  return (
    <Text style={elementText}>
      {data.text.map((piece, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a message's text never changes.
        <Piece key={place} piece={piece} />
      ))}
      {children}
    </Text>
  );
}

function Piece({ piece }: { piece: TextPiece }) {
  switch (piece.name) {
    case 'text':
      return piece.text;
    case 'img':
      return (
        <View aria-label={convertKeyToEmojiName(piece.emojiKey)} role="img" style={styles.place}>
          <Picture draggable={false} source={piece.src} style={styles.emoji} />
        </View>
      );
    default:
      return null;
  }
}

const SIZE = 20;

const styles = StyleSheet.create({
  // What stands in a line stands on the letters' base: only this part of the picture may, or it would make
  // the line higher.
  place: { width: SIZE, height: 14 },
  emoji: { position: 'absolute', top: -1, width: SIZE, height: SIZE },
});
