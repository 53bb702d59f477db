/*
 * Draws the merged ranking as a table of four columns, or a notice in its place when there are no
 * rows. Header and rows both go through Cells, which gives them the same widths, and Row turns a
 * record into the four texts. It holds no state: loading, data and error come from the page.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { gradient } from '@/platform/gradient';
import { PressArea } from '@/ui/press-area';
import { GOLD_TEXT } from './gold';
import { maskNickname, type RankingTableRow } from './ranking-table-rows';

interface RankingTableProps {
  loading: boolean;
  /**
   * Rows win over the other states: while there are some, neither the spinner nor an error shows.
   * Without rows, loading comes before the error text.
   */
  data?: RankingTableRow[];
  error?: string;
  onRetry: () => unknown;
}

/**
 * Also the keys of the cells in every row, so the titles must differ from one another.
 */
const HEADER = ['排名', '昵称', '用户/飞手', '完成度'];

export function RankingTable({ loading, data = [], error, onRetry }: RankingTableProps) {
  return (
    <View role="table">
      <Cells role="columnheader" textStyle={styles.header} texts={HEADER} />
      {data.map((row) => (
        <Row key={`${row.isOwn} ${row.rank}`} row={row} />
      ))}
      {data.length === 0 && (
        <View style={styles.notice}>
          {loading ? (
            <ActivityIndicator aria-label="加载中" color="#E2CBAF" size="large" />
          ) : (
            <Text style={styles.noticeText}>{error ?? '暂无排名数据'}</Text>
          )}
          {error && (
            <PressArea onPress={onRetry} style={styles.retry}>
              <Text style={styles.noticeText}>重试</Text>
            </PressArea>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The texts must stand in the order of HEADER. The own row differs only in its looks, a golden
 * band with dark letters, and its name is masked like the others.
 */
function Row({ row }: { row: RankingTableRow }) {
  const { rank, nickname, userType, score, isOwn } = row;
  return (
    <View style={isOwn && styles.own}>
      <Cells
        textStyle={isOwn ? styles.ownText : styles.text}
        texts={[
          rank > MAX_RANK ? `${MAX_RANK}+` : `${rank}`,
          maskNickname(nickname),
          userType === 'user' ? '用户' : '飞手',
          score,
        ]}
      />
    </View>
  );
}

interface CellsProps {
  texts: string[];
  textStyle: object;
  role?: 'cell' | 'columnheader';
}

/**
 * Width and key are looked up by column, so a fifth text would have neither. A header may wrap to
 * two lines, while a cell is cut after one and keeps the rows even.
 */
function Cells({ texts, textStyle, role = 'cell' }: CellsProps) {
  return (
    <View role="row" style={styles.row}>
      {texts.map((text, column) => (
        <View key={HEADER[column]} role={role} style={{ width: WIDTHS[column] }}>
          <Text numberOfLines={role === 'cell' ? 1 : 2} style={[styles.cell, textStyle]}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * 99 is still written out; from 100 on it reads 99+.
 */
const MAX_RANK = 99;
/**
 * Together they make 100%.
 */
const WIDTHS = ['13%', '35%', '20%', '32%'] as const;

const styles = StyleSheet.create({
  row: { minHeight: 42, flexDirection: 'row', alignItems: 'center' },
  cell: { fontSize: 14, textAlign: 'center' },
  header: { color: '#E2CBAF', fontSize: 13 },
  text: { color: GOLD_TEXT },
  own: gradient('linear-gradient(to right, #E5B06E, #FDF3EA, #E5B06E)'),
  ownText: { color: '#060301', fontWeight: '600' },
  notice: { height: 200, alignItems: 'center', justifyContent: 'center', gap: 12 },
  noticeText: { color: '#E2CBAF', fontSize: 14 },
  retry: {
    minWidth: 96,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#E5B06E',
    borderRadius: 22,
  },
});
