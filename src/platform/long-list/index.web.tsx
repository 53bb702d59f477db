import { LegendList } from '@legendapp/list/react-native';
import { cloneElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LongListProps } from './long-list-props';

export type { LongListRef } from './long-list-props';

/** Draws only the rows near the visible part, whatever their heights. */
export function LongList<Item>({ onDrag, refreshControl, ...list }: LongListProps<Item>) {
  // A short list has no scroll to report, but a finger moves over it all the same.
  return (
    <View onTouchMove={onDrag} style={styles.fill}>
      {cloneElement(
        refreshControl,
        { style: list.showsVerticalScrollIndicator ? styles.fill : styles.withoutBar },
        <LegendList {...list} onUserScroll={onDrag} role="list" />,
      )}
    </View>
  );
}

/** The list hides its bar in a way that Firefox doesn't know, where it then takes from the rows' width. */
const WITHOUT_BAR: object = { scrollbarWidth: 'none' };

const styles = StyleSheet.create({ fill: { flex: 1 }, withoutBar: { flex: 1, ...WITHOUT_BAR } });
