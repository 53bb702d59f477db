import { LegendList } from '@legendapp/list/react-native';
import type { LongListProps } from './long-list-props';

export type { LongListRef } from './long-list-props';

/** Draws only the rows near the visible part, whatever their heights. */
export function LongList<Item>({ onDrag, ...list }: LongListProps<Item>) {
  // A press on a row acts at once, also while the keyboard is open.
  return (
    <LegendList
      {...list}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={onDrag}
      role="list"
    />
  );
}
