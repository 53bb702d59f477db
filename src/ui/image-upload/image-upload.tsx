/*
 * Shows a grid of uploaded pictures with a tile for adding more. The list belongs to the owner:
 * adding and removing both build a new one and pass it through change, and the grid follows when
 * it comes back as props. Adding takes time, so its result is joined to the newest list and not to
 * the one from the moment of the press.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useNewest } from '@/hooks/use-newest';
import { useSingleRun } from '@/hooks/use-single-run';
import { previewImages } from '@/ui/image-preview';
import { addImages } from './add-images';
import { AddTile } from './add-tile';
import { ImageThumb } from './image-thumb';
import { getShownAddress, type UploadedImage } from './uploaded-image';
import { useRemoveOnce } from './use-remove-once';

interface ImageUploadProps {
  images: UploadedImage[];
  onImagesChange: (images: UploadedImage[]) => void;
  /** Gets what a form submits. */
  onUrlsChange?: (urls: string[]) => void;
  /** At most one picture, whatever `maxCount` says. */
  single?: boolean;
  maxCount?: number;
  imageSize?: number;
  imageBorderRadius?: number;
  enablePreview?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function ImageUpload({
  images,
  onImagesChange,
  onUrlsChange,
  single = false,
  maxCount = 9,
  imageSize = 80,
  imageBorderRadius = 8,
  enablePreview = true,
  style,
}: ImageUploadProps) {
  const { run } = useSingleRun();
  const removeOnce = useRemoveOnce();
  // With maxCount 3 and two pictures this is 1. At 0 or below, as when the owner passes too many,
  // the add tile disappears.
  const room = (single ? 1 : maxCount) - images.length;
  const addresses = images.map(getShownAddress);
  const look = { size: imageSize, borderRadius: imageBorderRadius };

  // The owner gets every picture, but the submitted urls leave out those whose url is still empty,
  // so the two lists can differ in length and position.
  function change(list: UploadedImage[]) {
    onImagesChange(list);
    onUrlsChange?.(list.map(({ url }) => url).filter(Boolean));
  }

  // Made anew at each drawing, around the images of that drawing.
  const append = (added: UploadedImage[]) => change([...images, ...added]);
  // Pictures can be removed while others are picked.
  const newestAppend = useNewest(append);

  async function add() {
    const added = await addImages(room, single);
    // current is read only after the wait, so it holds the append of the latest drawing. An empty
    // result reports no change.
    if (added.length > 0) newestAppend.current(added);
  }

  return (
    <View style={[styles.grid, style]}>
      {(single ? addresses.slice(0, 1) : addresses).map((address, index) => (
        <ImageThumb
          {...look}
          enablePreview={enablePreview}
          key={keyOf(addresses, index)}
          onPress={() => previewImages(addresses, index)}
          onRemove={() =>
            removeOnce(() => change(images.filter((_, position) => position !== index)))
          }
          uri={address}
        />
      ))}
      {room > 0 && (
        <AddTile {...look} label={single ? '选择图片' : '添加图片'} onPress={() => run(add)} />
      )}
    </View>
  );
}

/** Stays with its picture when one before it goes, or the rest would load again. */
function keyOf(addresses: string[], index: number): string {
  const address = addresses[index];
  // Counts equal addresses before this one, since keys must differ: a, b, a gives "0 a", "0 b", "1
  // a". When b goes, both others keep their keys.
  const sameBefore = addresses.slice(0, index).filter((other) => other === address).length;
  return `${sameBefore} ${address}`;
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});
