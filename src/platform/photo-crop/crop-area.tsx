/*
 * Draws the photo below a fixed frame and lets fingers move and zoom it. Each gesture goes from
 * the watcher through the pose arithmetic to one function that stores the new pose in the caller's
 * ref and styles the image directly, so nothing renders while dragging. The caller reads the ref
 * when it needs the final position.
 */
import { type CSSProperties, type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { coverFrame, movePhoto, type Pose, type Size, zoomPhoto } from './crop-pose';
import { watchFingers } from './watch-fingers';

interface CropAreaProps {
  source: string;
  /** Its size in pixels. */
  photo: Size;
  frame: Size;
  round: boolean;
  /** Kept up to date while the photo moves, which draws nothing anew. */
  pose: RefObject<Pose>;
}

export function CropArea({ source, photo, frame, round, pose }: CropAreaProps) {
  const area = useRef<HTMLDivElement>(null);
  const picture = useRef<HTMLImageElement>(null);

  // The first translate puts the image's middle on the area's middle, the second adds the pose's
  // shift. A photo of 4000 × 3000 in a frame of 300 × 300 starts at scale 0.1, so it is 400 × 300
  // px wide and high and can move 50 px to either side.
  const place = useEffectEvent((next: Pose) => {
    pose.current = next;
    const { scale, x, y } = next;
    Object.assign(picture.current?.style ?? {}, {
      width: `${photo.width * scale}px`,
      height: `${photo.height * scale}px`,
      transform: `translate(-50%, -50%) translate(${x}px, ${y}px)`,
    });
  });
  const start = useEffectEvent(() => place(coverFrame(photo, frame)));
  const move = useEffectEvent((way: Pick<Pose, 'x' | 'y'>) =>
    place(movePhoto(pose.current, way, photo, frame)),
  );
  const zoom = useEffectEvent((factor: number, at: Pick<Pose, 'x' | 'y'>) =>
    place(zoomPhoto(pose.current, factor, at, photo, frame)),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: a window of another size starts anew.
  useEffect(() => start(), [frame.width, frame.height]);
  // Listens once per mount; the effect events still see the latest photo and frame. It comes after
  // the effect that sets the first pose, so gestures have one to build on.
  useEffect(() => {
    if (!area.current) return;
    return watchFingers(area.current, {
      onMove: (way) => move(way),
      onZoom: (factor, at) => zoom(factor, at),
    });
  }, []);

  return (
    <div ref={area} style={AREA}>
      <img alt="" draggable={false} ref={picture} src={source} style={PHOTO} />
      <div style={{ ...FRAME, ...frame, borderRadius: round ? '50%' : 0 }} />
    </div>
  );
}

const AREA: CSSProperties = {
  position: 'relative',
  flex: 1,
  overflow: 'hidden',
  cursor: 'move',
  // Else the browser would scroll and zoom the whole site.
  touchAction: 'none',
};
const MIDDLE: CSSProperties = { position: 'absolute', top: '50%', left: '50%' };
const PHOTO: CSSProperties = { ...MIDDLE, maxWidth: 'none' };
const FRAME: CSSProperties = {
  ...MIDDLE,
  transform: 'translate(-50%, -50%)',
  // Shades whatever lies outside.
  boxShadow: '0 0 0 2px #FFFFFF, 0 0 0 100vmax rgba(0, 0, 0, 0.6)',
  pointerEvents: 'none',
};
