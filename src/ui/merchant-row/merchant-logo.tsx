import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { resolveImageUrl } from '@/ui/image-url';
import { Picture } from '@/ui/picture';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii } from '@/ui/theme';

export interface MerchantLogoProps {
  name: string;
  /** The key or address of a picture, or empty. */
  logo: string;
  logoSize: number;
  /** Shows while there is no picture; the name's first character unless it is given. */
  mark?: ReactNode;
  /** Smaller and paler, for a few merchants among other things. */
  dense?: boolean;
}

export function MerchantLogo({
  name,
  logo,
  logoSize,
  mark = Array.from(name)[0] ?? '店',
  dense,
}: MerchantLogoProps) {
  const address = resolveImageUrl(logo);
  const [loadedAddress, setLoadedAddress] = useState<string>();
  const size = { width: logoSize, height: logoSize };
  return (
    <View aria-hidden style={[styles.tile, size, dense && styles.denseTile]}>
      {address !== loadedAddress &&
        (typeof mark === 'string' ? (
          <Text style={dense ? styles.denseInitial : styles.initial}>{mark}</Text>
        ) : (
          mark
        ))}
      {address !== '' && (
        <Picture
          cachePolicy="memory-disk"
          contentFit="cover"
          onLoad={() => setLoadedAddress(address)}
          recyclingKey={address}
          source={address}
          style={StyleSheet.absoluteFill}
          transition={160}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radii.sm,
    backgroundColor: firstLevelTheme.accentSoft,
  },
  denseTile: {
    borderColor: firstLevelTheme.border,
    borderRadius: radii.xs,
    borderWidth: StyleSheet.hairlineWidth,
    backgroundColor: firstLevelTheme.surfaceRaised,
  },
  initial: { ...pageText.title, color: firstLevelTheme.accent },
  denseInitial: { color: firstLevelTheme.textSecondary, fontSize: 16, fontWeight: '600' },
});
