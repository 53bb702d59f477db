/*
 * Shows the pilots around a position under a heading with their number and a refresh button.
 * useNearbyPilots holds the list and its requests; the section calls it once and hands the result
 * to Pilots, so heading and body read the same state. Pilots then picks one body: waiting, a
 * notice with one action, or the rows with their toggles. Finding the position is the parent's
 * work, told through isLocating and locationError, so there are two retries: onRetryPress for the
 * position and nearby.refresh for the pilots.
 */
import CloudOff from 'lucide-react-native/icons/cloud-off';
import MapPinOff from 'lucide-react-native/icons/map-pin-off';
import Users from 'lucide-react-native/icons/users';
import { StyleSheet, Text, View } from 'react-native';
import { hasPosition } from '@/features/home/home-region';
import { NearbyNotice } from '@/features/home/nearby-notice';
import { ShowLessButton, ShowMoreButton } from '@/features/home/toggle-buttons';
import type { NearbyPilot } from '@/services/api/location';
import { Heading } from '@/ui/heading';
import { SectionLoading } from '@/ui/loading';
import { pageText } from '@/ui/text-styles';
import { layout, spacing } from '@/ui/theme';
import { keyOfPilot } from './found-pilots';
import { NearbyPilotRow } from './nearby-pilot-row';
import { RefreshButton } from './refresh-button';
import { useNearbyPilots } from './use-nearby-pilots';

interface NearbyPilotsSectionProps {
  /** GCJ-02 degrees; 0 without a position. */
  lng: number;
  lat: number;
  /** Unless it is told, whoever has no position is taken to be looked for. */
  isLocating?: boolean;
  /**
   * Only whether there is one matters here: the notice has its own fixed text.
   */
  locationError: string | null;
  onPilotPress: (pilot: NearbyPilot) => void;
  onInvitePress: () => void;
  /** Another try to find the position. */
  onRetryPress: () => void;
}

export function NearbyPilotsSection(props: NearbyPilotsSectionProps) {
  // The number in the heading is the total, not the rows on show, and it is hidden during a
  // refresh, when the rows are hidden too.
  const nearby = useNearbyPilots(props.lng, props.lat);
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Heading title="附近飞手" />
        {nearby.total > 0 && !nearby.refreshing && (
          <Text style={pageText.caption}>{nearby.total} 位</Text>
        )}
        <RefreshButton
          disabled={!hasPosition(props)}
          label="刷新附近飞手"
          onPress={nearby.refresh}
          refreshing={nearby.refreshing}
          style={styles.refresh}
        />
      </View>
      <Pilots {...props} nearby={nearby} />
    </View>
  );
}

interface PilotsProps extends NearbyPilotsSectionProps {
  nearby: ReturnType<typeof useNearbyPilots>;
}

/**
 * The order of the checks decides what a user reads. Without a position, the state of the search
 * comes only after locating and its error. With neither of these, the hook has no pilots and is
 * not refreshing, so the code falls through to the invitation.
 */
function Pilots({ nearby, lng, lat, locationError, ...props }: PilotsProps) {
  if (!hasPosition({ lng, lat })) {
    // An error left from an earlier try stays hidden while a new one runs.
    if (props.isLocating ?? true) return <Waiting text="定位中..." />;
    if (locationError) {
      return (
        <NearbyNotice
          action="重试"
          icon={MapPinOff}
          onAction={props.onRetryPress}
          text="定位失败"
        />
      );
    }
  }
  // Must come before the check for failure: a retry leaves failed set until its answer arrives,
  // and the old notice would stay on screen meanwhile.
  if (nearby.refreshing) return <Waiting text="正在查找附近飞手..." />;
  // Must come before the check for an empty list, since a failed first search has no pilots either
  // and would read as nobody nearby.
  if (nearby.failed) {
    return (
      <NearbyNotice
        action="重试"
        icon={CloudOff}
        onAction={nearby.refresh}
        text="附近飞手加载失败"
      />
    );
  }
  if (nearby.pilots.length === 0) {
    return (
      <NearbyNotice
        action="去邀请"
        icon={Users}
        onAction={props.onInvitePress}
        text="附近暂无飞手"
      />
    );
  }
  // Both toggles can show together: with 6 of 7 pilots visible the list can shrink back to 3 and
  // still grow by one.
  return (
    <View style={styles.pilots}>
      {nearby.pilots.map((pilot) => (
        <NearbyPilotRow
          key={keyOfPilot(pilot)}
          onPress={() => props.onPilotPress(pilot)}
          pilot={pilot}
        />
      ))}
      <View style={styles.toggles}>
        {nearby.canCollapse && <ShowLessButton list="附近飞手" onPress={nearby.collapse} />}
        {nearby.canShowMore && (
          <ShowMoreButton list="附近飞手" loading={nearby.loadingMore} onPress={nearby.showMore} />
        )}
      </View>
    </View>
  );
}

function Waiting({ text }: { text: string }) {
  return (
    <View style={styles.waiting}>
      <SectionLoading loadingText={text} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: layout.pagePadding },
  header: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  refresh: { marginLeft: 'auto' },
  // As high as the first pilots, so that what stands below stays in its place.
  waiting: { height: 272, justifyContent: 'center' },
  pilots: { gap: spacing.xs },
  toggles: { flexDirection: 'row', justifyContent: 'center', gap: spacing.md },
});
