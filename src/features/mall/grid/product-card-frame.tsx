/*
 * Draws the pressable shell of a product card: a picture on top and the caller's children below
 * it. The frame doesn't measure anything itself but takes its width from the caller, and
 * `useCardWidth` works out the one at which two cards, the gap between them and the page padding
 * on both sides fill the app's width. `cardText` holds title and price styles for the children,
 * which the frame doesn't apply by itself.
 */
import ImageIcon from 'lucide-react-native/icons/image';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppWidth } from '@/platform/app-frame';
import { CoverPicture } from '@/ui/cover-picture';
import { Icon } from '@/ui/icon';
import { resolveImageUrl } from '@/ui/image-url';
import { PressArea } from '@/ui/press-area';
import { firstLevelTheme, layout, radii, spacing, typography } from '@/ui/theme';

interface ProductCardFrameProps {
  title: string;
  /** What screen readers say after the title. */
  hint: string;
  /** A key or an address. */
  imageUrl?: string;
  /**
   * Also the height of the picture, which is therefore square. `style` comes after it and can
   * override the card's width, but the picture's height would stay.
   */
  width: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** Stands below the picture. */
  children: ReactNode;
}

export const ProductCardFrame = ({
  title,
  hint,
  imageUrl,
  width,
  onPress,
  style,
  children,
}: ProductCardFrameProps) => (
  <PressArea
    accessibilityHint={hint}
    aria-label={`查看${title}`}
    onPress={onPress}
    pressedOpacity={0.72}
    style={[styles.card, { width }, style]}
  >
    <CoverPicture
      address={resolveImageUrl(imageUrl)}
      label={`${title}商品图片`}
      placeholder={<Icon color={firstLevelTheme.textTertiary} icon={ImageIcon} size={28} />}
      style={[styles.picture, { height: width }]}
      transition={160}
    />
    <View style={styles.texts}>{children}</View>
  </PressArea>
);

/** Of two beside each other. */
export const useCardWidth = () => (useAppWidth() - 2 * layout.pagePadding - spacing.sm) / 2;

/**
 * Taken off on all four sides, so the children have `width - 20` for themselves.
 */
export const CARD_PADDING = 10;

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: radii.md,
    backgroundColor: firstLevelTheme.surface,
  },
  picture: { backgroundColor: firstLevelTheme.surfaceMuted },
  texts: { flexGrow: 1, gap: 6, padding: CARD_PADDING },
});

export const cardText = StyleSheet.create({
  title: {
    color: firstLevelTheme.text,
    fontSize: typography.secondary,
    fontWeight: '600',
    lineHeight: 18,
  },
  price: {
    color: firstLevelTheme.danger,
    fontSize: typography.body,
    fontWeight: '700',
    lineHeight: 20,
  },
});
