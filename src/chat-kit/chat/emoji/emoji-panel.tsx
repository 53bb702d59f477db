/*
 * Offers the emoji groups under the composer as tabs with one swipeable page each. One index, held
 * here, drives both: a press on a tab and a swipe each set it, so they can't drift apart. A basic
 * emoji, deleting and sending are handed to the composer through the three callbacks, while big
 * emoji are sent without it. Closing by the back press goes through the shared chat state.
 */
import Delete from 'lucide-react-native/icons/delete';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useBackPress } from '@/core/navigation/use-back-press';
import { useNewest } from '@/hooks/use-newest';
import { TUITranslateService } from '@/platform/im';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { palette } from '@/ui/theme';
import { CHAT_BLUE } from '../../core/chat-blue';
import { isIOS } from '../../core/is-ios';
import { SwipePages } from '../../core/swipe-pages';
import { useChatContext } from '../chat-context';
import { EMOJI_GROUP_LIST } from './emoji-groups';
import { EMOJI_TABS_HEIGHT, EmojiTabs } from './emoji-tabs';
import { TabViewItem } from './tab-view-item';

interface EmojiPanelProps {
  /**
   * Called with the key of a basic emoji, such as "[drone]"; big ones never come here.
   */
  onSelectEmoji: (key: string) => void;
  onDeleteEmoji: () => void;
  onSubmitEditing: () => void;
}

export function EmojiPanel({ onSelectEmoji, onDeleteEmoji, onSubmitEditing }: EmojiPanelProps) {
  // The place in `EMOJI_GROUP_LIST`; 0 is the basic group, on which the buttons below depend.
  const [index, setIndex] = useState(0);
  const setEmojiPanelOpened = useChatContext((chat) => chat.setEmojiPanelOpened);
  // As with the keyboard, whose place it takes. iPhones have no such press, only the swipe back.
  useBackPress(isIOS ? undefined : () => setEmojiPanelOpened(false), true);
  // The function made below lives as long as the panel, so it looks up the callback only when an
  // emoji is pressed and thus reaches the one from the last render.
  const newest = useNewest(onSelectEmoji);
  // Always the same one, or each emoji in the text would draw all of them again.
  const [selectEmoji] = useState(() => (key: string) => newest.current(key));

  return (
    <View style={styles.panel}>
      <EmojiTabs index={index} onIndexChange={setIndex} />
      <SwipePages
        count={EMOJI_GROUP_LIST.length}
        height={HEIGHT - EMOJI_TABS_HEIGHT}
        index={index}
        onIndexChange={setIndex}
        renderPage={(page) => (
          <TabViewItem group={EMOJI_GROUP_LIST[page]} onSelectEmoji={selectEmoji} />
        )}
      />
      {index === 0 && (
        <View style={styles.buttons}>
          <PressArea
            aria-label="删除"
            onPress={onDeleteEmoji}
            style={[styles.button, styles.delete]}
          >
            <Icon color={palette.ink} icon={Delete} size={22} />
          </PressArea>
          <PressArea onPress={onSubmitEditing} style={[styles.button, styles.send]}>
            <Text style={styles.sendText}>{TUITranslateService.t('Chat.SEND')}</Text>
          </PressArea>
        </View>
      )}
    </View>
  );
}

/**
 * The tabs take 46 of it (6 + 28 + 12), which leaves 154 for the pages.
 */
const HEIGHT = 200;

/**
 * The buttons float over the lower right corner of the page and take no height from it.
 */
const styles = StyleSheet.create({
  panel: { height: HEIGHT, backgroundColor: palette.white },
  buttons: {
    position: 'absolute',
    right: 28,
    bottom: 10,
    flexDirection: 'row',
    gap: 5,
    opacity: 0.6,
  },
  button: {
    width: 45,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
  },
  delete: { backgroundColor: palette.white },
  send: { backgroundColor: CHAT_BLUE },
  sendText: { color: palette.white, fontSize: 14 },
});
