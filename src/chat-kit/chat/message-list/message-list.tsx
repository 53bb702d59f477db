import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { LongList, type LongListRef } from '@/platform/long-list';
import { ListRefreshControl } from '@/ui/list-refresh-control';
import { Loading } from '../../core/loading';
import { useChatContext } from '../chat-context';
import { PreviewImage } from '../notices/preview-image';
import { FlatItem } from './flat-item';
import { useFirstMessage } from './use-first-message';
import { useScrolling } from './use-scrolling';

export function MessageList() {
  const loadingVisible = useChatContext((chat) => chat.loadingVisible);
  return (
    <View onTouchStart={Keyboard.dismiss} style={styles.area}>
      {loadingVisible ? <Loading color="#DDDDDD88" /> : <Messages />}
      <PreviewImage />
    </View>
  );
}

/** Mounted with the first messages, so that it can begin at its end. */
function Messages() {
  const messageList = useChatContext((chat) => chat.messageList);
  const refreshing = useChatContext((chat) => chat.refreshing);
  const loadMoreMessage = useChatContext((chat) => chat.loadMoreMessage);
  const emojiPanelOpened = useChatContext((chat) => chat.emojiPanelOpened);
  const setEmojiPanelOpened = useChatContext((chat) => chat.setEmojiPanelOpened);
  const setTextInputBlured = useChatContext((chat) => chat.setTextInputBlured);
  const list = useRef<LongListRef>(null);
  const isFirst = useFirstMessage(messageList);
  useScrolling(list);

  return (
    <LongList
      contentContainerStyle={styles.entries}
      data={messageList}
      estimatedItemSize={ENTRY_HEIGHT}
      extraData={messageList}
      initialScrollAtEnd
      keyExtractor={({ ID }) => ID}
      ListFooterComponent={emojiPanelOpened ? <View style={styles.emojiRoom} /> : null}
      maintainScrollAtEnd={STAY_AT_END}
      maintainVisibleContentPosition={{
        data: true,
        size: true,
        // It loses the day above it when older ones of that day come, which would move what follows.
        shouldRestorePosition: (message) => !isFirst(message),
      }}
      onDrag={() => {
        setTextInputBlured(false);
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

/** Until some are measured. */
const ENTRY_HEIGHT = 120;

/** When what is there grows, or the composer does. New messages have a rule of their own. */
const STAY_AT_END = { on: { footerLayout: true, itemLayout: true, layout: true } };

const styles = StyleSheet.create({
  area: { flex: 1, backgroundColor: '#FFFFFF' },
  entries: { paddingLeft: 16, paddingRight: 16 },
  emojiRoom: { height: 260 },
});
