/*
 * Gathers the trainer's icons under its own names, so that callers needn't know where a drawing
 * comes from. Most are Lucide components; the others are made by `draw` from a path on a 24 by 24
 * grid that scales to the wanted size. Both kinds take the same props and can replace each other.
 */
import BookOpen from 'lucide-react-native/icons/book-open';
import ChartColumn from 'lucide-react-native/icons/chart-column';
import Check from 'lucide-react-native/icons/check';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Clock from 'lucide-react-native/icons/clock';
import Layers from 'lucide-react-native/icons/layers';
import SquarePlay from 'lucide-react-native/icons/square-play';
import Star from 'lucide-react-native/icons/star';
import Volume2 from 'lucide-react-native/icons/volume-2';
import Svg, { Path } from 'react-native-svg';
import type { IconProps } from '@/ui/icon';

type Drawing = IconProps['icon'];

/** A form that the icon set lacks. */
const draw =
  (path: string): Drawing =>
  ({ color, size, ...svg }) => (
    <Svg
      {...svg}
      height={size}
      stroke={color}
      strokeLinecap="round"
      strokeLinejoin="round"
      viewBox="0 0 24 24"
      width={size}
    >
      <Path d={path} />
    </Svg>
  );

/**
 * `satisfies` checks each entry but keeps the exact keys, from which the type of the names is
 * derived.
 */
export const caacIcons = {
  book: BookOpen,
  chart: ChartColumn,
  clock: Clock,
  layers: Layers,
  review: draw('M3 12a9 9 0 1 0 9-9 9.75 9.75 0 0 0-6.74 2.74L3 8M3 3v5h5M12 8v4.5M12 16h.01'),
  star: Star,
  target: draw('M21 12a9 9 0 1 1-9-9M16 12a4 4 0 1 1-4-4M12 12l9-9M16.5 3H21v4.5'),
  arrow: ChevronRight,
  check: Check,
  play: SquarePlay,
  sound: Volume2,
} satisfies Record<string, Drawing>;

export type CaacIconName = keyof typeof caacIcons;
