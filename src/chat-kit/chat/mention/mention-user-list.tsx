import X from 'lucide-react-native/icons/x';
import { useCallback, useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FreeTapArea } from '@/platform/free-taps';
import { TUITranslateService } from '@/platform/im';
import { IconButton } from '@/ui/icon-button';
import { PressArea } from '@/ui/press-area';
import { palette } from '@/ui/theme';
import { MENTION_ROW_HEIGHT, type MentionEntry, MentionUserItem } from './mention-user-item';

interface MentionUserListProps {
  dataList: MentionEntry[];
  onClose: () => void;
  onConfirm: (picked: MentionEntry[]) => void;
  loadMoreData: () => void;
}

export function MentionUserList({
  dataList,
  onClose,
  onConfirm,
  loadMoreData,
}: MentionUserListProps) {
  const { top, bottom } = useSafeAreaInsets();
  /** In the order of picking. */
  const [picked, setPicked] = useState<MentionEntry[]>([]);
  const pickedIDs = new Set(picked.map(({ userID }) => userID));

  const setChecked = useCallback(
    (flag: boolean, entry: MentionEntry) =>
      setPicked((last) => {
        const others = last.filter(({ userID }) => userID !== entry.userID);
        return flag ? [...others, entry] : others;
      }),
    [],
  );

  return (
    // A tap beside a row must not close the layer.
    <FreeTapArea onTap={() => {}}>
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.header}>
          <IconButton color={palette.gray500} icon={X} label="关闭" onPress={onClose} size={20} />
        </View>
        <FlatList
          data={dataList}
          extraData={picked}
          getItemLayout={(_, index) => ({
            index,
            length: MENTION_ROW_HEIGHT,
            offset: MENTION_ROW_HEIGHT * index,
          })}
          keyExtractor={({ userID }) => userID}
          onEndReached={loadMoreData}
          onEndReachedThreshold={0.5}
          renderItem={({ item }) => (
            <MentionUserItem
              checked={pickedIDs.has(item.userID)}
              data={item}
              setChecked={setChecked}
            />
          )}
          showsVerticalScrollIndicator={false}
          windowSize={5}
        />
        <PressArea
          disabled={picked.length === 0}
          onPress={() => onConfirm(picked)}
          style={[styles.confirm, picked.length === 0 && styles.dim]}
        >
          <Text style={styles.confirmText}>{TUITranslateService.t('Common.CONFIRM')}</Text>
        </PressArea>
      </View>
    </FreeTapArea>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.white },
  header: {
    height: 56,
    alignItems: 'flex-end',
    justifyContent: 'center',
    // The button's own room ends 4 from the edge, its cross 16.
    paddingRight: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: palette.gray200,
  },
  confirm: {
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 12,
    marginBottom: 24,
    marginHorizontal: 16,
    borderRadius: 8,
    backgroundColor: '#147AFF',
  },
  dim: { opacity: 0.5 },
  confirmText: { color: palette.white, fontSize: 16, fontWeight: '700' },
});
