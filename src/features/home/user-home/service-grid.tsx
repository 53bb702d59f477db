/*
 * Draws the services as one row of equal tiles and takes a press to the order form. Each press is
 * first reported to analytics and then opens the form with the selector asked for, passing on the
 * category of the service where it has one.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';
import { SERVICE_TYPE_ANALYTICS_IDS, type ServiceType } from './service-types';

/** Each service opens the order form with the list of services at its category. */
export function ServiceGrid({ serviceTypes }: { serviceTypes: readonly ServiceType[] }) {
  const openOnce = useOpenOnce();

  function order({ categoryName, categoryIndex }: ServiceType) {
    // A service without an index looks up -1, finds nothing and is reported as 'more'. Index 0 is
    // a real category, which is why ?? is used: with || the first service would be reported as
    // 'more' too.
    trackEventData(AnalyticsEvent.HomeServiceTabClick, {
      service_type: SERVICE_TYPE_ANALYTICS_IDS[categoryIndex ?? -1] ?? 'more',
    });
    openOnce({
      pathname: '/user/create-order',
      params: {
        openServiceSelector: '1',
        serviceCategoryName: categoryName,
        serviceCategoryIndex: categoryIndex,
      },
    });
  }

  // The label is also the key, so no two services may share one.
  return (
    <View style={styles.grid}>
      {serviceTypes.map((service) => (
        <PressArea key={service.label} onPress={() => order(service)} style={styles.service}>
          <View style={styles.tile}>
            <Picture source={service.icon} style={styles.icon} tintColor={firstLevelTheme.text} />
          </View>
          <Text numberOfLines={1} style={pageText.caption}>
            {service.label}
          </Text>
        </PressArea>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row' },
  service: { flex: 1, alignItems: 'center', gap: spacing.xs, paddingVertical: spacing.xxs },
  tile: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.lg,
    backgroundColor: firstLevelTheme.content,
  },
  icon: { width: 34, height: 34 },
});
