/*
 * Reads image addresses and a title from the route and lists the images in a scrolling, zoomable
 * page. The cleaned list feeds both the drawing and the preview, so an image's position means the
 * same in either. If no address is left, a notice with a back button takes the page's place.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { decodeParam } from '@/core/navigation/decode-param';
import { goBack } from '@/core/navigation/go-back';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { getAppWidth } from '@/platform/app-frame';
import { Button } from '@/ui/button';
import { previewImages } from '@/ui/image-preview';
import { resolveImageUrls } from '@/ui/image-url';
import { AppNavBar } from '@/ui/page-frame/app-nav-bar';
import { LightStatusBar } from '@/ui/page-frame/light-status-bar';
import { darkText } from '@/ui/text-styles';
import { colors, darkTheme, spacing } from '@/ui/theme';
import { DetailImage } from './detail-image';

/** Shows images below each other; each opens in the preview. */
export function ImageDetailPage() {
  const { urls, url, title } = useRouteParams<'/image-detail'>();
  // urls wins over url if both are there. It is decoded before it is split, so encoded semicolons
  // separate too, while url is taken as one address. Empty pieces drop out: ";a;;b;" with two real
  // addresses gives two images.
  const images = resolveImageUrls(urls ? decodeParam(urls).split(';') : [decodeParam(url)]);
  // Passes the function itself, so the width is read once on mount and stays the same for as long
  // as the page is there.
  const [width] = useState(getAppWidth);
  const { top, bottom } = useSafeAreaInsets();

  // Stays below the hooks, so that their order doesn't depend on the addresses.
  if (images.length === 0) return <InvalidLink />;
  return (
    <View style={styles.page}>
      <AppNavBar
        backgroundColor={colors.background}
        borderBottom={false}
        style={{ paddingTop: top + 8 }}
        title={decodeParam(title) || '图片详情'}
        tone="dark"
      />
      <ScrollView
        contentContainerStyle={{ paddingBottom: bottom }}
        maximumZoomScale={3}
        minimumZoomScale={1}
        showsVerticalScrollIndicator={false}
      >
        {images.map((uri, index) => (
          <DetailImage
            // biome-ignore lint/suspicious/noArrayIndexKey: an image may be there twice.
            key={index}
            label={`查看第 ${index + 1} 张图片`}
            onPress={() => previewImages(images, index)}
            uri={uri}
            width={width}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Has no navigation bar, so the button is the page's own way back.
 */
function InvalidLink() {
  return (
    <View style={[styles.page, styles.centred]}>
      <LightStatusBar />
      <Text style={styles.text}>图片链接无效</Text>
      <Button color={darkTheme.surfaceMuted} onPress={goBack} title="返回" />
    </View>
  );
}

/**
 * centred is added to page for the notice only; the list itself starts at the top.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.background },
  centred: { alignItems: 'center', justifyContent: 'center', gap: spacing.md },
  text: { ...darkText.body, color: colors.textSecondary },
});
