import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CoverPicture } from '@/ui/cover-picture';
import { resolveImageUrl } from '@/ui/image-url';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii } from '@/ui/theme';

export interface MerchantLogoProps {
  name: string;
  /** The key or address of a picture, or empty. */
  logo: string;
  logoSize: number;
  /** Stands where there is no picture; the name's first character unless it is given. */
  mark?: ReactNode;
  /** Smaller and paler, for a few merchants among other things. */
  dense?: boolean;
}

export const MerchantLogo = ({
  name,
  logo,
  logoSize,
  mark = Array.from(name)[0] ?? '店',
  dense,
}: MerchantLogoProps) => (
  <View aria-hidden>
    <CoverPicture
      address={resolveImageUrl(logo)}
      placeholder={
        typeof mark === 'string' ? (
          <Text style={dense ? styles.denseInitial : styles.initial}>{mark}</Text>
        ) : (
          mark
        )
      }
      style={[styles.tile, { width: logoSize, height: logoSize }, dense && styles.denseTile]}
      transition={160}
    />
  </View>
);

const styles = StyleSheet.create({
  tile: { borderRadius: radii.sm, backgroundColor: firstLevelTheme.accentSoft },
  denseTile: {
    borderColor: firstLevelTheme.border,
    borderRadius: radii.xs,
    borderWidth: StyleSheet.hairlineWidth,
    backgroundColor: firstLevelTheme.surfaceRaised,
  },
  initial: { ...pageText.title, color: firstLevelTheme.accent },
  denseInitial: { color: firstLevelTheme.textSecondary, fontSize: 16, fontWeight: '600' },
});
