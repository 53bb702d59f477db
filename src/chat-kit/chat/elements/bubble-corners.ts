import type { ViewStyle } from 'react-native';
import type { MessageModel } from '@/platform/im';

const RADIUS = 16;

/** The last bubble of a run is square at its sender's side. */
export function getBubbleCorners(flow: MessageModel['flow'], isJoinedMessage: boolean): ViewStyle {
  const senderSide = flow === 'in' ? 'borderBottomLeftRadius' : 'borderBottomRightRadius';
  return { borderRadius: RADIUS, [senderSide]: isJoinedMessage ? RADIUS : 0 };
}
