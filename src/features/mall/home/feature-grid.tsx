/*
 * Shows the sections of the mall as one row of equally wide picture cards, drawn from `FEATURES`.
 * A press runs through the navigation guard, which wraps the analytics event and the opening
 * together, so that a press it turns away neither counts nor navigates.
 */
import { StyleSheet, Text, View } from 'react-native';
import { openPage } from '@/core/navigation/open-page';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { mallImages } from '@/ui/images/mall';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { palette, radii, typography } from '@/ui/theme';

/**
 * `as const` keeps the exact type of each entry, by which `'event' in feature` can tell those with
 * an event from the first, which has none. The titles are also the React keys, so they must
 * differ.
 */
const FEATURES = [
  { title: '场景选机', image: mallImages.productList, path: MALL_ROUTES.productList.path },
  {
    title: '二手机交易',
    image: mallImages.secondHand,
    path: MALL_ROUTES.secondHand.path,
    event: AnalyticsEvent.MallUsedMachineClick,
    category: 'used_machine',
  },
  {
    title: '零配件',
    image: mallImages.accessories,
    path: MALL_ROUTES.accessories.path,
    event: AnalyticsEvent.MallPartsClick,
    category: 'parts',
  },
] as const;

/** The doors to all that the mall sells. */
export function FeatureGrid() {
  const guard = useNavigationGuard();

  const open = (feature: (typeof FEATURES)[number]) =>
    guard(() => {
      if ('event' in feature) trackEventData(feature.event, { category: feature.category });
      openPage(feature.path);
    });

  return (
    <View style={styles.row}>
      {FEATURES.map((feature) => (
        <PressArea
          aria-label={feature.title}
          key={feature.title}
          onPress={() => open(feature)}
          style={styles.card}
        >
          <Picture contentFit="contain" source={feature.image} style={StyleSheet.absoluteFill} />
          <Text maxFontSizeMultiplier={1.1} numberOfLines={1} style={styles.title}>
            {feature.title}
          </Text>
        </PressArea>
      ))}
    </View>
  );
}

/**
 * The picture fills the card behind the title, which `flex-end` puts at the bottom. The height
 * follows from the width that `flex: 1` gives: a card 98 wide is 60 high.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  card: {
    flex: 1,
    aspectRatio: 49 / 30,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    padding: 6,
    borderRadius: radii.sm,
  },
  title: {
    color: palette.white,
    fontSize: typography.secondary,
    fontWeight: '700',
    lineHeight: 18,
  },
});
