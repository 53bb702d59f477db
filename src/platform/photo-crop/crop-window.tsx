/*
 * Asks the person which part of a photo to keep, in a modal with a React root of its own, and
 * answers through a promise. The crop area writes each movement into a shared pose ref; pressing
 * the finishing button turns that pose into a rectangle in the photo's pixels. Cancelling, going
 * back or a change of page completes the promise with nothing.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { createRoot } from 'react-dom/client';
import { Modal, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useAppWidth } from '@/platform/app-frame/index.web';
import { takeBackPress } from '@/platform/back-press/index.web';
import { CropArea } from './crop-area';
import { coverFrame, findPart } from './crop-pose';
import type { PhotoCrop } from './photo-crop';

type Part = ReturnType<typeof findPart>;

/** Opens a window in which the person moves the photo below a frame. Gives nothing when they cancel. */
export async function choosePart(photo: HTMLImageElement, crop: PhotoCrop) {
  // The div never joins the document, because the modal draws through a portal. Being a separate
  // root, it gets none of the app's React contexts.
  const root = createRoot(document.createElement('div'));
  try {
    return await new Promise<Part | undefined>((resolve) =>
      root.render(<CropWindow crop={crop} onEnd={resolve} photo={photo} />),
    );
  } finally {
    // Takes the modal away and runs the effects' clean-up, which gives the back press free again.
    root.unmount();
  }
}

interface CropWindowProps {
  photo: HTMLImageElement;
  crop: PhotoCrop;
  onEnd: (part?: Part) => void;
}

function CropWindow({ photo, crop, onEnd }: CropWindowProps) {
  const column = useAppWidth();
  const { height } = useWindowDimensions();
  const room = { width: column - 2 * MARGIN, height: height - BAR_HEIGHT - 2 * MARGIN };
  // The smaller share makes the frame fit both ways and keep the crop's proportions. With a column
  // of 400 and a height of 800, the room is 352 × 696; a crop of 512 × 512 gets the share 0.6875
  // and a frame of 352 × 352.
  const share = Math.min(room.width / crop.width, room.height / crop.height);
  const frame = { width: crop.width * share, height: crop.height * share };

  const pixels = { width: photo.naturalWidth, height: photo.naturalHeight };
  // Read at the press and not while rendering, since movements cause no render. The frame passed
  // along then must be the one the pose was made for: the crop area starts anew when its size
  // changes.
  const pose = useRef(coverFrame(pixels, frame));
  const cancel = () => onEnd();
  useCancelWithPage(cancel);

  return (
    <Modal aria-label={TITLE} onRequestClose={cancel}>
      <View style={styles.window}>
        <View style={[styles.bar, { width: column }]}>
          <BarButton onPress={cancel} title="取消" />
          <Text role="heading" style={styles.title}>
            {TITLE}
          </Text>
          <BarButton onPress={() => onEnd(findPart(pose.current, pixels, frame))} title="完成" />
        </View>
        <CropArea
          frame={frame}
          photo={pixels}
          pose={pose}
          round={crop.circular}
          source={photo.src}
        />
      </View>
    </Modal>
  );
}

/** Also at the browser's back button, and once something leads to another page. */
function useCancelWithPage(onCancel: () => void) {
  const cancel = useEffectEvent(onCancel);
  useEffect(() => {
    const heedChange = ({ navigationType }: NavigationCurrentEntryChangeEvent) => {
      // The back button changes the page for a moment, until its press is taken.
      if (navigationType !== 'traverse') cancel();
    };
    // Registered once per mount, while the effect event keeps calling the newest handler. Browsers
    // without the Navigation API have just this way.
    const release = takeBackPress(() => cancel());
    window.navigation?.addEventListener('currententrychange', heedChange);
    return () => {
      release();
      window.navigation?.removeEventListener('currententrychange', heedChange);
    };
  }, []);
}

function BarButton({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Pressable
      onPress={onPress}
      role="button"
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Text style={styles.label}>{title}</Text>
    </Pressable>
  );
}

const TITLE = '编辑头像';
const BAR_HEIGHT = 56;
const MARGIN = 24;

// It stands for the phone's own window, so it wears system colours and not a theme's.
const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: '#000000' },
  bar: {
    height: BAR_HEIGHT,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'center',
    paddingHorizontal: 4,
  },
  title: { color: '#FFFFFF', fontSize: 16, fontWeight: '600' },
  button: { minWidth: 64, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  label: { color: '#FFFFFF', fontSize: 16 },
});
