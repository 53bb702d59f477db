import { memo } from 'react';
import type { ListRenderItem, ListRenderItemInfo } from 'react-native';

interface RowProps<Item> extends ListRenderItemInfo<Item> {
  renderItem: ListRenderItem<Item>;
  /** Draws the row anew when it changes. */
  extraData: unknown;
}

function Row<Item>({ renderItem, extraData: _, ...info }: RowProps<Item>) {
  return renderItem(info);
}

/** A list draws itself anew at every few rows of a scroll; the rows that stay needn't follow. */
export const KeptRow = memo(Row) as typeof Row;
