/*
 * Shows a list of rows that can be swiped aside to reveal a button, which opens a sheet for that
 * row. The page keeps the latest news and the name of the row whose sheet is open; each Field
 * reports to it through callbacks. The status text at the top thus tells which press arrived.
 */
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { Overlay } from '@/chat-kit/core/overlay';
import { SwipeRow, type SwipeRowHandle } from '@/chat-kit/core/swipe-row';
import { Button } from '@/ui/button';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme } from '@/ui/theme';

const ROWS = Array.from({ length: 40 }, (_, index) => `第 ${index + 1} 块地`);

/** Rows that a swipe moves aside, and the sheet that one of their buttons opens. */
export default function Swipe() {
  const [news, setNews] = useState('还没有按过');
  // The row's name serves as the open state: undefined means closed. The button in the sheet only
  // changes the news, so the sheet stays open after it.
  const [sheet, setSheet] = useState<string>();
  return (
    <View style={styles.page}>
      <Text role="status" style={styles.news}>
        {news}
      </Text>
      <FlatList
        aria-label="地块"
        data={ROWS}
        renderItem={({ item }) => (
          <Field name={item} onMore={() => setSheet(item)} onNews={setNews} />
        )}
        role="main"
      />
      <Overlay
        isVisible={!!sheet}
        label="操作"
        onClose={() => setSheet(undefined)}
        style={styles.sheet}
      >
        <Text style={styles.news}>{sheet}的操作</Text>
        <Button onPress={() => setNews(`收藏${sheet}`)} title="收藏" />
      </Overlay>
    </View>
  );
}

interface FieldProps {
  name: string;
  /**
   * Gets a finished sentence, while onMore gets nothing, since the list has already bound the
   * row's name to it.
   */
  onNews: (news: string) => void;
  onMore: () => void;
}

function Field({ name, onNews, onMore }: FieldProps) {
  const row = useRef<SwipeRowHandle>(null);
  // A ref, because counting must not redraw the row in the middle of a touch. The count includes
  // touches that became swipes: a tap after one swipe reports 2. It starts again from 0 if the
  // list unmounts the row.
  const touches = useRef(0);
  // The row is told to close before the sheet opens, so it doesn't wait open behind it.
  const more = () => {
    row.current?.closeRow();
    onMore();
  };
  return (
    <SwipeRow
      onTouchStart={() => {
        touches.current += 1;
      }}
      ref={row}
      rightContent={
        <PressArea onPress={more} style={styles.more}>
          <Text style={styles.moreText}>更多</Text>
        </PressArea>
      }
      rightContentWidth={136}
    >
      <PressArea
        onPress={() => onNews(`按了${name}，碰过 ${touches.current} 次`)}
        style={styles.row}
      >
        <Text>{name}</Text>
      </PressArea>
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: firstLevelTheme.surface },
  news: { padding: 16, textAlign: 'center' },
  row: { height: 64, justifyContent: 'center', paddingHorizontal: 16 },
  more: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000' },
  moreText: { color: '#FFFFFF' },
  sheet: { justifyContent: 'flex-end' },
});
