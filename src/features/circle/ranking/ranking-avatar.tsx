/*
 * Draws one ranked person's portrait as a circle of the given size. The wrapper around it is a
 * press area when a handler was passed and a plain view otherwise. `style` goes to that wrapper,
 * `circleStyle` to the picture itself, and the children are handed to the picture as its
 * placeholder.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { c } from '@/features/circle/look/circle-tokens';
import { CoverPicture } from '@/ui/cover-picture';
import { resolveImageUrl } from '@/ui/image-url';
import { PressArea } from '@/ui/press-area';
import type { OrderRankingItem } from './order-ranking-item';

export interface RankingAvatarProps {
  item: OrderRankingItem;
  size: number;
  /** Without it the portrait can't be pressed. */
  onAvatarPress?: (item: OrderRankingItem) => void;
  /** Stands where there is no portrait. */
  children?: ReactNode;
  /** Around the portrait: what can be touched. */
  style?: StyleProp<ViewStyle>;
  /**
   * Comes last in the picture's style list, so it can override the placeholder background and even
   * the computed size.
   */
  circleStyle?: ViewStyle;
}

export function RankingAvatar({
  item,
  size,
  onAvatarPress,
  children,
  style,
  circleStyle,
}: RankingAvatarProps) {
  // Half the side as radius turns the square into a circle: a size of 38 gives a radius of 19.
  const shape = { width: size, height: size, borderRadius: size / 2 };
  const portrait = (
    <CoverPicture
      address={resolveImageUrl(item.avatarUrl)}
      placeholder={children}
      style={[styles.circle, shape, circleStyle]}
    />
  );
  if (!onAvatarPress) return <View style={style}>{portrait}</View>;
  return (
    <PressArea
      aria-label={`查看${item.name}的用户主页`}
      hitSlop={2}
      onPress={() => onAvatarPress(item)}
      pressedOpacity={0.62}
      style={style}
    >
      {portrait}
    </PressArea>
  );
}

const styles = StyleSheet.create({ circle: { backgroundColor: c.placeholder } });
