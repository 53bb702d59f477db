/*
 * Shows the nearest merchants of the chosen kind below a row of tabs, with a footer leading to the
 * full directory. The section holds only the chosen kind; `useNearbyMerchants` turns kind and
 * position into merchants, total and load state. With no merchants to list, `NoMerchants` explains
 * why: loading, an error, no position or none nearby. The parent can start a reload through the
 * ref, while the opening of a merchant is left to it through `onEnterPress`.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { openPage } from '@/core/navigation/open-page';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { ChevronRightIcon } from '@/features/circle/look/circle-icons';
import { CircleSection } from '@/features/circle/look/circle-section';
import {
  c,
  circleLayout,
  circleTypography,
  NEARBY_TABS,
  type NearbyKind,
} from '@/features/circle/look/circle-tokens';
import { MERCHANT_KINDS } from '@/features/stores/merchant-kinds';
import { trackEventData } from '@/services/analytics';
import type { NearbyServiceItem } from '@/services/api/store';
import { Icon } from '@/ui/icon';
import { SectionLoading } from '@/ui/loading';
import { PressArea } from '@/ui/press-area';
import { Tabs } from '@/ui/tabs/tabs';
import { NEARBY_KINDS } from './nearby-kinds';
import { NearbyStoreRow } from './nearby-store-row';
import { useNearbyMerchants } from './use-nearby-merchants';

export interface SectionHandle {
  /** Loads again what shows; completes with `false` when that failed. */
  refresh: () => Promise<boolean>;
}

interface NearbyStoresSectionProps {
  /** GCJ-02 degrees; 0 while no position is known. */
  lng: number;
  lat: number;
  /**
   * Gets the kind along with the merchant, because the section keeps the choice of tab to itself.
   */
  onEnterPress: (store: NearbyServiceItem, kind: NearbyKind) => void;
  ref?: Ref<SectionHandle>;
}

/** The two nearest merchants of one kind, and the way to the others. */
export function NearbyStoresSection({ lng, lat, onEnterPress, ref }: NearbyStoresSectionProps) {
  const [kind, setKind] = useState<NearbyKind>('store');
  const { items, total, loading, error, locationReady, refresh } = useNearbyMerchants(
    kind,
    lng,
    lat,
  );
  // Has no dependency list, so the handle is renewed after each render and the parent reaches the
  // `refresh` of the current kind and position, not that of an earlier render.
  useImperativeHandle(ref, () => ({ refresh }));

  // An error appears only by way of `NoMerchants`, so a failed load has to leave `items` empty to
  // be seen. The footer needs more merchants than there are rows: a total of 3 with 2 rows brings
  // it up, 2 with 2 doesn't.
  return (
    <CircleSection style={styles.section}>
      <KindTabs kind={kind} onChange={setKind} />
      <View style={styles.content}>
        {items.length === 0 && <NoMerchants {...{ loading, error, locationReady }} />}
        {items.map((store, index) => (
          <NearbyStoreRow
            key={store.merchantId}
            last={index === items.length - 1}
            onEnterPress={() => onEnterPress(store, kind)}
            store={store}
          />
        ))}
        {total > items.length && <Footer kind={kind} total={total} />}
      </View>
    </CircleSection>
  );
}

interface KindTabsProps {
  /**
   * Held by the section rather than here, since it also decides what is loaded.
   */
  kind: NearbyKind;
  onChange: (kind: NearbyKind) => void;
}

/**
 * `NEARBY_KINDS` is keyed like `NEARBY_TABS`, so the lookup finds an icon for every tab. Icons
 * don't take their colour from the label styles, so it is chosen here.
 */
function KindTabs({ kind, onChange }: KindTabsProps) {
  return (
    <Tabs
      activeKey={kind}
      onChange={onChange}
      renderIcon={(key, chosen) => (
        <Icon color={chosen ? c.text : c.textSec} icon={NEARBY_KINDS[key].icon} size={18} />
      )}
      styles={tabStyles}
      tabs={NEARBY_TABS}
    />
  );
}

/**
 * Taken from the hook's return type, so a change to its states shows up here when compiling.
 */
type NoMerchantsProps = Pick<
  ReturnType<typeof useNearbyMerchants>,
  'error' | 'loading' | 'locationReady'
>;

function NoMerchants({ loading, error, locationReady }: NoMerchantsProps) {
  // Loading counts only once there is a position; without one, the request to turn it on shows
  // instead of a spinner that might never end.
  if (locationReady && loading) {
    return (
      <View style={styles.loading}>
        <SectionLoading />
      </View>
    );
  }
  // With a position the title is the error, or that nothing is nearby, and both suggest trying
  // later. Without one an error is left out, as the missing position is what the person can act
  // on.
  const [title, hint] = locationReady
    ? [error ?? '附近暂无相关网点', '稍后再试']
    : ['开启定位后查看附近服务', '请允许 App 获取当前位置'];
  return (
    <View style={styles.empty}>
      <View style={styles.pin}>
        <Icon color={c.textSec} icon={MapPin} size={20} />
      </View>
      <Text numberOfLines={2} style={styles.emptyTitle}>
        {title}
      </Text>
      <Text style={styles.hint}>{hint}</Text>
    </View>
  );
}

/**
 * Leads from the few merchants shown to all of the same kind, and tells how many there are.
 */
function Footer({ kind, total }: { kind: NearbyKind; total: number }) {
  const guard = useNavigationGuard();
  const { serviceType, event } = NEARBY_KINDS[kind];
  // Typed as possibly `undefined` because of `find`, though `NearbyKind` is derived from this very
  // list, so a match exists. For `school` it gives 飞校, and the button is read out as 查看全部飞校 while
  // the visible text stays short.
  const label = NEARBY_TABS.find(({ key }) => key === kind)?.label;
  // Tracking sits inside the guarded function together with the opening, so a press that the guard
  // holds back isn't counted either.
  const openAll = () => {
    trackEventData(event, { action: 'view_all', store_id: 'all' });
    // The circle's kinds and the directories have different keys, and `serviceType` links them:
    // `school` becomes `flight_school`, whose directory is `/circle/school`.
    openPage({ pathname: MERCHANT_KINDS[serviceType].directory.path, params: { view: 'nearby' } });
  };
  return (
    <View style={styles.footer}>
      <Text style={styles.hint}>{`附近共 ${total} 家`}</Text>
      <PressArea
        aria-label={`查看全部${label}`}
        hitSlop={6}
        onPress={() => guard(openAll)}
        style={styles.all}
      >
        <Text style={styles.link}>查看全部</Text>
        <ChevronRightIcon color={c.link} size={12} />
      </PressArea>
    </View>
  );
}

const tabStyles = StyleSheet.create({
  tab: { minHeight: 50, flexDirection: 'row', gap: 6 },
  label: { ...circleTypography.tabInactive, color: c.textSec },
  chosenLabel: { fontWeight: '600' },
  line: { width: 18 },
});

/**
 * The 169 of `loading` comes from heights set elsewhere: two rows of at least 62 and a footer of
 * 44 make 168, and the last point leaves room for the line between the rows. Change the row, the
 * footer or the number of merchants, and it has to follow.
 */
const styles = StyleSheet.create({
  section: { backgroundColor: c.sectionCard },
  content: { minHeight: 96, paddingHorizontal: circleLayout.pagePadding },
  // As high as two merchants and the way to the others: what stands below doesn't jump.
  loading: { minHeight: 169, justifyContent: 'center' },
  empty: { alignItems: 'center', paddingVertical: 16 },
  pin: {
    width: 40,
    height: 40,
    marginBottom: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: c.placeholder,
  },
  emptyTitle: { ...circleTypography.body, color: c.text, textAlign: 'center' },
  hint: { color: c.textSec, fontSize: 12, lineHeight: 18 },
  footer: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: c.divider,
  },
  all: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  link: { ...circleTypography.link, color: c.link },
});
