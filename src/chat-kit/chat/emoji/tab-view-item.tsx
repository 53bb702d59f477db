import { memo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useAppWidth } from '@/platform/app-frame';
import { EMOJI_TYPE, type EmojiGroup } from '@/platform/im';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { isIOS } from '../../core/is-ios';
import { useChatContext } from '../chat-context';
import { getBigEmojiLabel } from './big-emoji-labels';
import { getEmojiUrl } from './emoji-groups';
import { convertKeyToEmojiName } from './emoji-names';

interface TabViewItemProps {
  group: EmojiGroup;
  onSelectEmoji: (key: string) => void;
}

/** One page of the panel. It isn't drawn anew when an emoji changes the composer's text. */
export const TabViewItem = memo(({ group, onSelectEmoji }: TabViewItemProps) => {
  const sendFaceMessage = useChatContext((chat) => chat.sendFaceMessage);
  const isBasic = group.type === EMOJI_TYPE.BASIC;
  const { size, space, below } = isBasic ? BASIC : BIG;
  const room = useAppWidth() - 2 * SIDE;
  // What is left of a row's width is shared out, so that both sides look the same.
  const width = Math.floor(room / Math.floor(room / (size + 2 * space)));

  return (
    <ScrollView
      contentContainerStyle={[styles.flow, isBasic && styles.aboveButtons]}
      showsVerticalScrollIndicator={false}
    >
      {group.list.map((name) => (
        <PressArea
          aria-label={isBasic ? convertKeyToEmojiName(name) : getBigEmojiLabel(name)}
          key={name}
          onPress={() =>
            isBasic ? onSelectEmoji(name) : sendFaceMessage(group.emojiGroupID, name)
          }
          style={[styles.emoji, { width, height: size + below }]}
        >
          <Picture
            contentFit="contain"
            loading="eager"
            source={getEmojiUrl(group, name)}
            style={{ width: size, height: size }}
          />
        </PressArea>
      ))}
    </ScrollView>
  );
});

const SIDE = 16;
const BASIC = { size: 32, space: 0, below: 0 };
const BIG = { size: 45, space: isIOS ? 6 : 10, below: 5 };

const styles = StyleSheet.create({
  flow: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: SIDE },
  /** The last emoji can be scrolled out from under the floating buttons. */
  aboveButtons: { paddingBottom: 44 },
  emoji: { alignItems: 'center' },
});
