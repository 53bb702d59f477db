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
        { style: styles.fill },
        <LegendList {...list} onUserScroll={onDrag} role="list" />,
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
