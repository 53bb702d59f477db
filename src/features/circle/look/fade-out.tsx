import type { ReactNode } from 'react';
import { G, LinearGradient, Mask, Rect, Stop } from 'react-native-svg';
import { useDrawingIds } from './use-drawing-ids';

interface FadeOutProps {
  width: number;
  /** Where the way down begins and ends. */
  top?: number;
  bottom: number;
  /** How much shows at which share of that way. */
  steps: readonly (readonly [share: number, opacity: number])[];
  opacity?: number;
  children: ReactNode;
}

/** Lets a part of a drawing melt into the ground towards its foot. */
export function FadeOut({ width, top = 0, bottom, steps, opacity, children }: FadeOutProps) {
  const ids = useDrawingIds('fade', 'mask');
  return (
    <G opacity={opacity}>
      <LinearGradient
        gradientUnits="userSpaceOnUse"
        id={ids.fade}
        x1={0}
        x2={0}
        y1={top}
        y2={bottom}
      >
        {steps.map(([share, shown]) => (
          <Stop key={share} offset={share} stopColor="#FFF" stopOpacity={shown} />
        ))}
      </LinearGradient>
      <Mask height={bottom} id={ids.mask} maskUnits="userSpaceOnUse" width={width} x={0} y={0}>
        <Rect fill={`url(#${ids.fade})`} height={bottom} width={width} />
      </Mask>
      <G mask={`url(#${ids.mask})`}>{children}</G>
    </G>
  );
}
