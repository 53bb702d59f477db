import { useRef, useState } from 'react';
import { Keyboard, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { StoreName } from '@/platform/im';
import { LongList, type LongListRef } from '@/platform/long-list';
import { ListRefreshControl } from '@/ui/list-refresh-control';
import { Loading } from '../../core/loading';
import { useStoreValue } from '../../core/use-store-value';
import { useChatContext, useChatState } from '../chat-context';
import { PreviewImage } from '../image-preview/preview-image';
import { FlatItem } from './flat-item';
import { useDrawDistance } from './use-draw-distance';
import { useFirstMessage } from './use-first-message';
import { useScrolling } from './use-scrolling';

export function MessageList() {
  const loadingVisible = useChatContext((chat) => chat.loadingVisible);
  // An own message that is on its way stands there before the others have come.
  const isAwaited = useStoreValue(StoreName.CHAT, 'isCompleted') === undefined;
  const [emojiRoom, setEmojiRoom] = useState(EMOJI_ROOM);
  const fitEmojiRoom = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setEmojiRoom(Math.max(0, Math.min(EMOJI_ROOM, layout.height - NEWEST_HEIGHT)));
  const { beginRest, endRest } = useChatState();
  return (
    <View
      onLayout={fitEmojiRoom}
      // Unlike a touch's own events this one also tells of the mouse.
      onStartShouldSetResponderCapture={() => {
        beginRest();
        return false;
      }}
      onTouchCancel={endRest}
      onTouchEnd={endRest}
      onTouchStart={Keyboard.dismiss}
      style={styles.area}
    >
      {!loadingVisible && <Messages emojiRoom={emojiRoom} />}
      {(loadingVisible || isAwaited) && <Loading color="#DDDDDD88" />}
      <PreviewImage />
    </View>
  );
}

/** Mounted with the first messages, so that it can begin at its end. */
function Messages({ emojiRoom }: { emojiRoom: number }) {
  const messageList = useChatContext((chat) => chat.messageList);
  const refreshing = useChatContext((chat) => chat.refreshing);
  const loadMoreMessage = useChatContext((chat) => chat.loadMoreMessage);
  const emojiPanelOpened = useChatContext((chat) => chat.emojiPanelOpened);
  const setEmojiPanelOpened = useChatContext((chat) => chat.setEmojiPanelOpened);
  const list = useRef<LongListRef>(null);
  const isFirst = useFirstMessage(messageList);
  const endScrolls = useScrolling(list);

  return (
    <LongList
      contentContainerStyle={styles.entries}
      data={messageList}
      drawDistance={useDrawDistance()}
      estimatedItemSize={ENTRY_HEIGHT}
      extraData={messageList}
      initialScrollAtEnd
      keyExtractor={({ ID }) => ID}
      ListFooterComponent={emojiPanelOpened ? <View style={{ height: emojiRoom }} /> : null}
      maintainScrollAtEnd={STAY_AT_END}
      // Whoever has moved up a little would be thrown back by the first row that is measured.
      maintainScrollAtEndThreshold={0}
      maintainVisibleContentPosition={{
        data: true,
        size: true,
        // It loses the day above it when older ones of that day come, which would move what follows.
        shouldRestorePosition: (message) => !isFirst(message),
      }}
      onDrag={() => {
        endScrolls();
        setEmojiPanelOpened(false);
      }}
      ref={list}
      // A promise would make the control tell how the loading went, which nobody knows here.
      refreshControl={
        <ListRefreshControl onRefresh={() => void loadMoreMessage()} refreshing={refreshing} />
      }
      renderItem={({ index, item }) => (
        <FlatItem
          message={item}
          nextMessage={messageList[index + 1]}
          prevMessage={messageList[index - 1]}
        />
      )}
      showsVerticalScrollIndicator={false}
    />
  );
}

/** Stays free below the last entry while the emoji panel is open. */
const EMOJI_ROOM = 260;
/** Above that room: in a low view it would push every message out of sight. */
const NEWEST_HEIGHT = 120;

/** Until some are measured. */
const ENTRY_HEIGHT = 120;

/** When what is there grows, or the composer does. New messages have a rule of their own. */
const STAY_AT_END = { on: { footerLayout: true, itemLayout: true, layout: true } };

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: '#FFFFFF' },
  entries: { paddingLeft: 16, paddingRight: 16 },
});
