/*
 * Turns taps, pinches and pans into changes of the shared motion values in zoom. A gesture first
 * records the pose in start, its moves are then worked out from that pose, and its end slides or
 * glides the picture to a place within its bounds. The functions run as worklets, so they reach
 * the callbacks in events only through callScript.
 */
import { callScript, glide, slideTo, stopMotion } from '@/platform/motion';
import type { Point, ZoomActions } from '@/platform/zoom-gestures';
import type { Zoom } from './zoom';
import {
  DOUBLE_TAP_SCALE,
  getPanBounds,
  getPinchedPose,
  getSettledPose,
  isZoomed,
  keepInBounds,
  type Pose,
  REST,
  scaleAbout,
} from './zoom-numbers';

const SETTLE_DURATION = 180;
/** Share of the speed that is left after a millisecond. */
const PAN_DECELERATION = 0.995;

interface ZoomEvents {
  /** A tap on a picture that isn't zoomed. */
  onClose: () => void;
  onLongPress: () => void;
  /** Whether the pages must stay where they are. */
  onLockChange: (locked: boolean) => void;
}

/** What fingers do to a page. Each function is a worklet: it runs beside the script thread. */
export function createZoomActions(zoom: Zoom, events: ZoomEvents): ZoomActions {
  const { scale, translateX, translateY, zoomed, base, viewport, start } = zoom;
  const { onClose, onLongPress, onLockChange } = events;

  // Sets the values without animation, to follow fingers. It leaves zoomed alone, which settle
  // brings up to date at the end of a pinch.
  const place = (pose: Pose) => {
    'worklet';
    scale.value = pose.scale;
    translateX.value = pose.x;
    translateY.value = pose.y;
  };

  // zoomed and the page lock follow the target at once, not the slide: on the way back to scale 1
  // the pages are free before the picture has arrived.
  const settle = (pose: Pose) => {
    'worklet';
    slideTo(scale, pose.scale, SETTLE_DURATION);
    slideTo(translateX, pose.x, SETTLE_DURATION);
    slideTo(translateY, pose.y, SETTLE_DURATION);
    zoomed.value = isZoomed(pose.scale);
    callScript(onLockChange, zoomed.value);
  };

  // Stops a slide or glide first, so that start holds a pose that no longer changes.
  const takeHold = () => {
    'worklet';
    stopMotion(translateX);
    stopMotion(translateY);
    start.value = { scale: scale.value, x: translateX.value, y: translateY.value };
  };

  const fromMiddle = ({ x, y }: Point): Point => {
    'worklet';
    // In a page of 400 by 800, a touch at (300, 200) becomes (100, -200).
    return { x: x - viewport.value.width / 2, y: y - viewport.value.height / 2 };
  };

  return {
    canPan: zoomed,
    tap() {
      'worklet';
      if (!zoomed.value) callScript(onClose);
    },
    doubleTap(at) {
      'worklet';
      // At scale 2.5 a tap 100 right of the middle gives x = 100 - 100 * 2.5 = -150, which keeps
      // the tapped spot in place unless the bounds pull it back.
      const close = scaleAbout(REST, DOUBLE_TAP_SCALE, fromMiddle(at));
      settle(isZoomed(scale.value) ? REST : keepInBounds(close, base.value, viewport.value));
    },
    longPress() {
      'worklet';
      callScript(onLongPress);
    },
    startPinch() {
      'worklet';
      // takeHold stops only the translations, so a scale that is still settling must be stopped
      // before it is recorded.
      stopMotion(scale);
      takeHold();
      // Locks the pages even at scale 1; the settle in endPinch decides whether they stay locked.
      callScript(onLockChange, true);
    },
    pinch({ factor, from, to }) {
      'worklet';
      // Worked out from start each time and not from the last pose, so factor counts from the
      // beginning of the pinch.
      place(getPinchedPose(start.value, factor, fromMiddle(from), fromMiddle(to)));
    },
    endPinch() {
      'worklet';
      const pose = { scale: scale.value, x: translateX.value, y: translateY.value };
      settle(getSettledPose(pose, base.value, viewport.value));
    },
    startPan: takeHold,
    pan(moved) {
      'worklet';
      const pose = {
        scale: scale.value,
        x: start.value.x + moved.x,
        y: start.value.y + moved.y,
      };
      // moved is the whole way since the start, so fingers that went past an edge must come back
      // that far before the picture follows.
      const { x, y } = keepInBounds(pose, base.value, viewport.value);
      translateX.value = x;
      translateY.value = y;
    },
    endPan(velocity) {
      'worklet';
      // A picture as wide as its page of 400 may glide between -300 and 300 at scale 2.5.
      const bounds = getPanBounds(base.value, viewport.value, scale.value);
      glide(translateX, {
        velocity: velocity.x,
        deceleration: PAN_DECELERATION,
        bounds: [-bounds.x, bounds.x],
      });
      glide(translateY, {
        velocity: velocity.y,
        deceleration: PAN_DECELERATION,
        bounds: [-bounds.y, bounds.y],
      });
    },
  };
}
