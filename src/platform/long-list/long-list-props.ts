import type { LegendListProps, LegendListRef } from '@legendapp/list/react-native';
import type { ReactElement, Ref } from 'react';
import type { RefreshControlProps } from 'react-native';

export type { LegendListRef as LongListRef } from '@legendapp/list/react-native';

type TakenOver =
  | 'drawDistance'
  | 'estimatedItemSize'
  | 'extraData'
  | 'initialScrollAtEnd'
  | 'ListFooterComponent'
  | 'maintainScrollAtEnd'
  | 'maintainScrollAtEndThreshold'
  | 'maintainVisibleContentPosition'
  | 'showsVerticalScrollIndicator';

export interface LongListProps<Item> extends Pick<LegendListProps<Item>, TakenOver> {
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  renderItem: (row: { item: Item; index: number }) => ReactElement;
  contentContainerStyle?: { paddingLeft: number; paddingRight: number };
  /** Takes the place of the scroll view that it is given as its child, where the system has none. */
  refreshControl: ReactElement<RefreshControlProps>;
  /** A finger begins to move the rows. */
  onDrag: () => void;
  ref?: Ref<LegendListRef>;
}
