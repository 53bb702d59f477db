/*
 * Shows the banner carousel of one place of the app, picked by the query, with a text and a
 * refresh button below it.
 */
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { useAppWidth } from '@/platform/app-frame';
import { BannerCarousel, BannerTagId } from '@/ui/banner-carousel';
import { Button } from '@/ui/button';
import { firstLevelTheme, layout } from '@/ui/theme';

/**
 * The names of BannerTagId, so that the query can hold a readable name and the page looks up its
 * tag.
 */
type Position = keyof typeof BannerTagId;

/** The banners of one place of the app: `?at=MALL_HOME`. */
export default function Banners() {
  const { at = 'USER_HOME' } = useLocalSearchParams<{ at?: Position }>();
  // The carousel takes a width in numbers, so the padding on both sides is taken off here.
  const width = useAppWidth() - 2 * layout.pagePadding;
  // Each press hands the carousel a number it hasn't had before.
  const [refreshKey, setRefreshKey] = useState(0);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <BannerCarousel refreshKey={refreshKey} tagId={BannerTagId[at]} width={width} />
      <Text style={styles.text}>附近有 12 位飞手正在接单</Text>
      <Button onPress={() => setRefreshKey(refreshKey + 1)} title="刷新" />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: layout.pagePadding, backgroundColor: firstLevelTheme.content },
  text: { paddingVertical: 20, color: firstLevelTheme.text },
});
