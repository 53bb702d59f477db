import { FlatList, StyleSheet, View } from 'react-native';
import { Loading } from '../../core/loading';
import { useChatContext } from '../chat-context';
import { PreviewImage } from '../notices/preview-image';
import { FlatItem } from './flat-item';

export function MessageList() {
  const messageList = useChatContext((chat) => chat.messageList);
  const loadingVisible = useChatContext((chat) => chat.loadingVisible);
  return (
    <View style={styles.area}>
      <FlatList
        data={messageList}
        keyExtractor={({ ID }) => ID}
        renderItem={({ index, item }) => (
          <FlatItem
            message={item}
            nextMessage={messageList[index + 1]}
            prevMessage={messageList[index - 1]}
          />
        )}
      />
      {loadingVisible ? <Loading color="#DDDDDD88" /> : null}
      <PreviewImage />
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, paddingHorizontal: 16 } });
