import { useEffect, useRef } from 'react';
import { StyleSheet, type View } from 'react-native';
import { drawBlurHash } from '@/platform/blur-hash';
import type { BannerItem } from '@/services/api/ad-banner';
import { resolveImageUrl } from '@/ui/image-url';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { radii } from '@/ui/theme';

const PLACEHOLDER = drawBlurHash('L6PZfSi_.AyE_3t7t7R**0o#DgR4');
const FADE_IN_MS = 200;

interface BannerPageProps {
  banner: BannerItem;
  contentFit: 'cover' | 'contain';
  /** Whether this is the page in view; the others are kept from keyboards and screen readers. */
  shown: boolean;
  onPress(): void;
}

export function BannerPage({ banner, contentFit, shown, onPress }: BannerPageProps) {
  const page = useRef<View>(null);
  // The enter key would open a banner that nobody sees any more.
  useEffect(() => {
    if (!shown) page.current?.blur();
  }, [shown]);

  return (
    <PressArea
      aria-hidden={!shown}
      aria-label={banner.title}
      // A banner that was held, so that it stays, isn't opened by letting it go.
      onLongPress={() => {}}
      onPress={onPress}
      // A swipe begins with a press, too.
      pressedOpacity={1}
      ref={page}
      style={styles.page}
      tabIndex={shown ? 0 : -1}
    >
      <Picture
        contentFit={contentFit}
        loading="eager"
        placeholder={PLACEHOLDER}
        placeholderContentFit="cover"
        source={resolveImageUrl(banner.source)}
        style={styles.picture}
        transition={FADE_IN_MS}
      />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, borderRadius: radii.md, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
