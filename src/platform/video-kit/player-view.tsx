import type { StyleProp, ViewStyle } from 'react-native';
import { VideoSurface } from '@/platform/video-engine';
import { useShownEngine } from './surfaces';

interface PlayerViewComponentProps {
  /** Leads the player to this surface. */
  viewId: string;
  style?: StyleProp<ViewStyle>;
  /** The surface is there. */
  onLoad: () => void;
}

export function PlayerViewComponent({ viewId, ...surface }: PlayerViewComponentProps) {
  return <VideoSurface {...surface} engine={useShownEngine(viewId)} />;
}
