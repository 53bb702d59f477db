/*
 * Draws a copy of a message where the original stands, above the blurred chat, with the action
 * panel below it. The measured position is first converted from the window to the app's column and
 * then places both. Once the panel has been laid out, its height goes to `getShift`, and copy and
 * panel slide together as far as they must to be seen. Closing the overlay and choosing an action
 * both end in `onCloseMessageAction`.
 */
import { Dimensions, type LayoutChangeEvent, StyleSheet } from 'react-native';
import { type MessageModel, TYPES } from '@/platform/im';
import { MotionView, slideTo, useMotionStyle, useMotionValue } from '@/platform/motion';
import { Overlay } from '../../core/overlay';
import { getWindowSize } from '../../core/window-size';
import { MessageContent } from '../message/message-content';
import { ActionsPanel } from './actions-panel';
import { BlurredChat } from './blurred-chat';
import { getShift, PANEL_GAP } from './get-shift';

/** The bubble's place in the window. */
export interface MessagePosition {
  /**
   * Counted from the left edge of the whole window, not of the app's column.
   */
  x: number;
  y: number;
  width: number;
  height: number;
}

interface MessageActionsProps {
  visible: boolean;
  message: MessageModel;
  messagePosition: MessagePosition | undefined;
  onCloseMessageAction: () => void;
}

/** Lifts a message out of the blurred chat, with what can be done with it. */
export function MessageActions({
  visible,
  message,
  messagePosition = NOWHERE,
  onCloseMessageAction,
}: MessageActionsProps) {
  return (
    <Overlay
      animationType="fade"
      isVisible={visible}
      label="消息操作"
      onClose={onCloseMessageAction}
    >
      <BlurredChat />
      <LiftedMessage
        message={message}
        onCloseMessageAction={onCloseMessageAction}
        position={messagePosition}
      />
    </Overlay>
  );
}

interface LiftedMessageProps {
  message: MessageModel;
  position: MessagePosition;
  onCloseMessageAction: () => void;
}

function LiftedMessage({ message, position, onCloseMessageAction }: LiftedMessageProps) {
  const { y, width, height } = position;
  const app = getWindowSize();
  // A wide browser window has the app in its middle.
  const x = position.x - (Dimensions.get('window').width - app.width) / 2;

  const shift = useMotionValue(0);
  // Moves the common parent, so that the gap between copy and panel stays the same during the
  // slide.
  const motion = useMotionStyle(() => {
    'worklet';
    return { transform: [{ translateY: shift.value }] };
  });
  // The panel's height is known only after its layout, so the shift cannot be worked out while
  // drawing. The slide is a transform and changes no layout, so it does not set this off again.
  function keepOnScreen({ nativeEvent }: LayoutChangeEvent) {
    const panelHeight = nativeEvent.layout.height;
    slideTo(shift, getShift({ y, height, panelHeight, windowHeight: app.height }), SHIFT_MS);
  }

  // Pictures and videos are shown without the bubble's border and background.
  const isMedia = message.type === TYPES.MSG_IMAGE || message.type === TYPES.MSG_VIDEO;
  // The panel lines up with the bubble's left edge for an incoming message and with its right edge
  // otherwise. In an app 390 wide, a bubble of 200 at x 170 gives `right` 390 - 170 - 200 = 20.
  const side = message.flow === 'in' ? { left: x } : { right: app.width - x - width };
  return (
    <MotionView motion={motion} style={StyleSheet.absoluteFill}>
      <MessageContent
        isCopy
        message={message}
        messageContentStyle={[
          styles.placed,
          { top: y, left: x, width: width + 2, height },
          isMedia && styles.media,
        ]}
      />
      <ActionsPanel
        message={message}
        onCloseMessageAction={onCloseMessageAction}
        onLayout={keepOnScreen}
        style={[styles.placed, side, { top: y + height + PANEL_GAP }]}
      />
    </MotionView>
  );
}

/**
 * Stands in for an undefined position, so the calculations above need no check for one.
 */
const NOWHERE: MessagePosition = { x: 0, y: 0, width: 0, height: 0 };
const SHIFT_MS = 200;

const styles = StyleSheet.create({
  placed: { position: 'absolute' },
  media: { borderWidth: 0, backgroundColor: 'transparent' },
});
