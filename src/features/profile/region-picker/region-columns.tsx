/*
 * Lays out provinces, cities and, at level 3, districts side by side as controlled lists. The
 * columns keep no choice of their own: a press builds a full set of rows and hands it to onPick,
 * and the new choice comes back through props. A press in one of the first two columns goes
 * through openProvince or openCity, so the rows below it are replaced together with it, while a
 * district keeps the province and city above it.
 */
import { StyleSheet, View } from 'react-native';
import type { RegionProvince } from '@/services/location/region-tree';
import { firstLevelTheme } from '@/ui/theme';
import { type ChosenRows, openCity, openProvince, type RegionChoice } from './region-choice';
import { RegionColumn } from './region-column';

interface RegionColumnsProps {
  tree: readonly RegionProvince[];
  /**
   * At 2 the district column is not rendered, and the same number tells openProvince and openCity
   * how deep to go.
   */
  level: 2 | 3;
  choice: RegionChoice;
  onPick: (rows: ChosenRows) => void;
  reveal: { animated: boolean };
}

/** Each column lists what belongs to the row that is chosen in the one before. */
export function RegionColumns({ tree, level, choice, onPick, reveal }: RegionColumnsProps) {
  const { mode, province, city, district } = choice;
  // In manual mode the columns get no reveal; in the other modes they share one object.
  const move = mode === 'manual' ? undefined : reveal;
  return (
    <View style={styles.columns}>
      <RegionColumn
        onSelect={(row) => onPick(openProvince(row, level))}
        reveal={move}
        rows={tree}
        selected={province}
        title="省份"
      />
      <RegionColumn
        // A new list starts at its top.
        key={`城市 ${province?.gb}`}
        onSelect={(row) => onPick(openCity({ province, city: row }, level))}
        reveal={move}
        rows={province?.cities}
        selected={city}
        title="城市"
      />
      {level === 3 && (
        <RegionColumn
          key={`区县 ${city?.gb}`}
          onSelect={(row) => onPick({ province, city, district: row })}
          reveal={move}
          rows={city?.districts}
          selected={district}
          title="区县"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: {
    flex: 1,
    flexDirection: 'row',
    // Each column has a line on its left.
    marginLeft: -StyleSheet.hairlineWidth,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: firstLevelTheme.border,
  },
});
