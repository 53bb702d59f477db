/*
 * Puts the two kinds of pull to refresh around the same content and leaves the end of a refresh to
 * the tester. A pull calls refresh, which returns a promise and stores its resolver; the buttons
 * at the bottom settle the latest one as succeeded or failed. Counters show how many refreshes and
 * presses came through.
 */
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { FlatList, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { BoundedRefreshScrollView } from '@/ui/bounded-refresh';
import { ListRefreshControl } from '@/ui/list-refresh-control';
import { darkTheme, lightTheme } from '@/ui/theme';

const ROWS = Array.from({ length: 40 }, (_, index) => `第 ${index + 1} 行`);

/** `?kind=list` has the refresh control of a list; the other parameters are those of the view. */
export default function Pull() {
  const { kind, density, variant, inset } = useLocalSearchParams<{
    kind?: 'list';
    density?: 'regular' | 'compact';
    variant?: 'dark' | 'light';
    inset?: string;
  }>();
  // The text colour follows the background: the list and the light variant take the light theme's,
  // and the rest, including no variant at all, the dark theme's.
  const ink = { color: (kind || variant === 'light' ? lightTheme : darkTheme).text };
  const topInset = Number(inset ?? 0);
  // Resolvers are kept after use, so the length is the number of refreshes asked for. Pressing an
  // ending twice does no harm, as a promise settles once.
  const [endings, setEndings] = useState<((succeeded: boolean) => void)[]>([]);
  const [presses, setPresses] = useState(0);

  // The promise stays pending until a button is pressed, which lets a test look at the refreshing
  // state for as long as it needs. Appending to the earlier value keeps both resolvers if two
  // refreshes start before a redraw.
  const refresh = () =>
    new Promise<boolean>((resolve) => setEndings((earlier) => [...earlier, resolve]));

  const drawRow = (text: string) => (
    <Text key={text} style={[styles.row, ink]}>
      {text}
    </Text>
  );
  // The header gives a pull something to compete with: a pressable that counts its presses and a
  // row that scrolls sideways. Its top padding equals the inset passed to the refresh view.
  const header = (
    <View style={{ paddingTop: topInset }}>
      <Pressable
        onPress={() => setPresses(presses + 1)}
        role="button"
        style={({ pressed }) => pressed && styles.pressed}
      >
        {drawRow(`按过 ${presses} 次`)}
      </Pressable>
      <ScrollView aria-label="横排" horizontal role="group">
        {ROWS.map(drawRow)}
      </ScrollView>
    </View>
  );

  return (
    <View style={styles.page}>
      {kind === 'list' ? (
        <FlatList
          aria-label="内容"
          data={ROWS}
          ListHeaderComponent={header}
          refreshControl={<ListRefreshControl onRefresh={refresh} refreshing={false} />}
          renderItem={({ item }) => drawRow(item)}
          role="main"
        />
      ) : (
        <BoundedRefreshScrollView
          aria-label="内容"
          onRefresh={refresh}
          refreshDensity={density}
          refreshTopInset={topInset}
          refreshVariant={variant}
          role="main"
        >
          {header}
          {ROWS.map(drawRow)}
        </BoundedRefreshScrollView>
      )}
      <View style={styles.endings}>
        <Text>更新 {endings.length} 次</Text>
        <Text onPress={() => endings.at(-1)?.(true)} role="button">
          成功
        </Text>
        <Text onPress={() => endings.at(-1)?.(false)} role="button">
          失败
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { padding: 20, borderBottomWidth: 1, borderColor: '#8D919933' },
  pressed: { backgroundColor: '#8D919966' },
  endings: { flexDirection: 'row', gap: 32, padding: 16 },
});
