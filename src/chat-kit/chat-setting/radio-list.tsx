import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '../core/check-box';
import { ConfirmButton } from '../core/confirm-button';
import { ListPanel } from '../core/list-panel';
import { ListRow } from '../core/list-row';
import { PanelHeader } from '../core/panel-header';

interface RadioItemData {
  text: string;
  /** The address of an avatar. */
  icon?: string;
  /** A short tag after the text. */
  mark?: string;
}

interface RadioListProps<Item> {
  title: string;
  dataList: Item[];
  getKey: (item: Item) => string;
  /** On which side the check marks stand. */
  radioPos: 'left' | 'right';
  /** Of the one that is marked at first. */
  initialIndex?: number;
  onClose: () => void;
  onConfirm: (item: Item) => void;
  loadMoreData?: () => void;
}

/** One is marked, and then confirmed. */
export function RadioList<Item extends RadioItemData>({
  title,
  dataList,
  getKey,
  radioPos,
  initialIndex = -1,
  onClose,
  onConfirm,
  loadMoreData,
}: RadioListProps<Item>) {
  // Its place can become another one's: people come and go in the list meanwhile.
  const [checkedKey, setCheckedKey] = useState(() => dataList.map(getKey)[initialIndex]);
  const checked = dataList.find((item) => getKey(item) === checkedKey);
  return (
    <View aria-label={title} role="radiogroup" style={styles.group}>
      <ListPanel
        dataList={dataList}
        getKey={getKey}
        header={<PanelHeader onClose={onClose} title={title} />}
        loadMoreData={loadMoreData}
        renderItem={(item) => {
          const mark = <CheckBox checked={item === checked} />;
          return (
            <ListRow
              after={radioPos === 'right' && mark}
              aria-checked={item === checked}
              before={radioPos === 'left' && mark}
              icon={item.icon}
              mark={item.mark}
              onPress={() => setCheckedKey(getKey(item))}
              role="radio"
              text={item.text}
            />
          );
        }}
      >
        <ConfirmButton disabled={!checked} onPress={() => checked && onConfirm(checked)} />
      </ListPanel>
    </View>
  );
}

const styles = StyleSheet.create({ group: { flex: 1 } });
