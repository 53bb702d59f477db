import { StyleSheet, Text, View } from 'react-native';
import { ListEmptyState } from '@/ui/list-empty-state';
import { SectionLoading } from '@/ui/loading';
import { BottomBar } from '@/ui/page-frame/bottom-bar';
import { PillButton } from '@/ui/pill-button';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { LocationRow } from './location-row';
import { RegionColumns } from './region-columns';
import type { RegionSelection } from './region-selection';
import { useRegionPicker } from './use-region-picker';

export interface RegionPickerProps {
  /** The place to preselect. */
  value?: RegionSelection | null;
  onConfirm: (selection: RegionSelection) => void;
  /** The located city; its row shows only with one. */
  currentLocation?: string;
  /** Stands in that row in place of the city, and shows it without one, as while it is sought. */
  locationStatus?: string;
  locationLng?: number;
  locationLat?: number;
  /** Locates the device anew with the shared locator, and completes when that is done. */
  onRelocate?: () => Promise<unknown>;
  level?: 2 | 3;
  /** The caller does without the region's position, which then isn't looked up. */
  regionOnly?: boolean;
}

export function RegionPicker(props: RegionPickerProps) {
  const { currentLocation, locationStatus = currentLocation, level = 3 } = props;
  const picker = useRegionPicker(props);
  const { tree, error, names, confirming } = picker;
  if (!tree && !error) return <SectionLoading loadingText="正在加载地区数据..." />;

  return (
    <View style={styles.picker}>
      {locationStatus ? (
        <LocationRow
          onPress={locationStatus === currentLocation ? picker.takeLocation : undefined}
          onRelocate={picker.relocate}
          relocating={picker.relocating}
          text={locationStatus}
        />
      ) : null}
      <View style={styles.summary}>
        <Text style={pageText.secondary}>已选择</Text>
        <Text numberOfLines={2} style={[styles.names, names.length === 0 && styles.hint]}>
          {names.join(' / ') || '请选择省、市和区县'}
        </Text>
      </View>
      {tree ? (
        <RegionColumns
          choice={picker.choice}
          level={level}
          onPick={picker.pick}
          reveal={picker.reveal}
          tree={tree}
        />
      ) : (
        <ListEmptyState error={error} onRetry={picker.reload} />
      )}
      <BottomBar>
        <PillButton
          blockedOpacity={0.6}
          disabled={confirming || names.length === 0}
          onPress={picker.confirm}
          title={confirming ? '确认中...' : '确定'}
        />
      </BottomBar>
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { flex: 1, backgroundColor: firstLevelTheme.surface },
  // High enough for two lines, or the columns would move under the finger.
  summary: {
    height: 48,
    flexDirection: 'row',
    gap: spacing.sm,
    alignItems: 'center',
    paddingHorizontal: layout.pagePadding,
  },
  names: { ...pageText.label, flex: 1, fontWeight: '600' },
  hint: { color: firstLevelTheme.textTertiary, fontWeight: '400' },
});
