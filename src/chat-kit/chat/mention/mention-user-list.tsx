/*
 * Lets the user pick several entries from a list that loads further ones on demand. The picks live
 * here until the confirm button hands them to `onConfirm`; closing hands over nothing. Emptying
 * the picks is left to the owner, who has to mount the list anew.
 */
import X from 'lucide-react-native/icons/x';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/ui/icon-button';
import { layout, palette } from '@/ui/theme';
import { ConfirmButton } from '../../core/confirm-button';
import { ListPanel } from '../../core/list-panel';
import { type MentionEntry, MentionUserItem } from './mention-user-item';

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
  /** In the order of picking. */
  const [picked, setPicked] = useState<MentionEntry[]>([]);
  // Rows ask by ID, so an entry stays checked when `dataList` is rebuilt with new objects.
  const pickedIDs = new Set(picked.map(({ userID }) => userID));

  // Working from the last state, it needs no dependencies and stays the same function, which the
  // memoized rows rely on.
  const setChecked = useCallback(
    (flag: boolean, entry: MentionEntry) =>
      setPicked((last) => {
        // Taking the entry out first prevents duplicates and puts a renewed pick last: Bob, Carol,
        // then Bob off and on again gives Carol, Bob.
        const others = last.filter(({ userID }) => userID !== entry.userID);
        return flag ? [...others, entry] : others;
      }),
    [],
  );

  return (
    <ListPanel
      dataList={dataList}
      getKey={({ userID }) => userID}
      header={
        <View style={styles.header}>
          <IconButton color={palette.gray500} icon={X} label="关闭" onPress={onClose} size={20} />
        </View>
      }
      loadMoreData={loadMoreData}
      renderItem={(entry) => (
        <MentionUserItem
          checked={pickedIDs.has(entry.userID)}
          data={entry}
          setChecked={setChecked}
        />
      )}
    >
      <ConfirmButton disabled={picked.length === 0} onPress={() => onConfirm(picked)} />
    </ListPanel>
  );
}

const styles = StyleSheet.create({
  header: {
    height: layout.headerHeight,
    alignItems: 'flex-end',
    justifyContent: 'center',
    // The button's own room ends 4 from the edge, its cross 16.
    paddingRight: 4,
  },
});
