import type { ReactElement, ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FreeTapArea } from '@/platform/free-taps';
import { palette } from '@/ui/theme';
import { LIST_ROW_HEIGHT } from './list-row';

interface ListPanelProps<Item> {
  header: ReactNode;
  dataList: readonly Item[];
  getKey: (item: Item) => string;
  renderItem: (item: Item) => ReactElement;
  /** The end of the list is near. */
  loadMoreData?: () => void;
  /** Stands below the list. */
  children?: ReactNode;
}

/** Fills an `Overlay` with the style `listLayer`. Its rows are as high as a `ListRow`. */
export function ListPanel<Item>({
  header,
  dataList,
  getKey,
  renderItem,
  loadMoreData,
  children,
}: ListPanelProps<Item>) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    // A tap beside a row must not close the layer.
    <FreeTapArea onTap={() => {}}>
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.header}>{header}</View>
        <FlatList
          data={dataList}
          getItemLayout={(_, index) => ({
            index,
            length: LIST_ROW_HEIGHT,
            offset: LIST_ROW_HEIGHT * index,
          })}
          keyExtractor={getKey}
          onEndReached={loadMoreData}
          onEndReachedThreshold={0.5}
          renderItem={({ item }) => renderItem(item)}
          showsVerticalScrollIndicator={false}
          windowSize={5}
        />
        {children ? <View style={styles.foot}>{children}</View> : null}
      </View>
    </FreeTapArea>
  );
}

/** The panel itself keeps clear of the phone's edges. */
export const { listLayer } = StyleSheet.create({ listLayer: { paddingBottom: 0 } });

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.white },
  header: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: palette.gray200 },
  foot: { marginTop: 12, marginBottom: 24, marginHorizontal: 16 },
});
