/*
 * Lays out the media of a post as square tiles, three to a row. A post shows either one video
 * tile, which has no preview, or its pictures, which open a preview at the pressed one. The add
 * tile follows until the form is full. Nothing is changed here: adding and removing go to the
 * callbacks.
 */
import Video from 'lucide-react-native/icons/video';
import { StyleSheet, View } from 'react-native';
import { FeedPlayBadge } from '@/features/circle/look/circle-icons';
import { useAppWidth } from '@/platform/app-frame';
import { Icon } from '@/ui/icon';
import { previewImages } from '@/ui/image-preview';
import { AddTile } from '@/ui/image-upload/add-tile';
import { ImageThumb } from '@/ui/image-upload/image-thumb';
import { RemovableTile } from '@/ui/image-upload/removable-tile';
import { useRemoveOnce } from '@/ui/image-upload/use-remove-once';
import { layout, palette, radii, spacing } from '@/ui/theme';
import { hasVideo, isFull, type PostForm, type PostPicture, type PostVideo } from './post-form';

interface MediaGridProps {
  /**
   * The whole form and not just its media, because isFull takes the form to decide about the add
   * tile.
   */
  form: PostForm;
  onAdd: () => void;
  /**
   * Gets the item itself and not its index, so it stays right if the list has changed meanwhile.
   */
  onRemove: (item: PostPicture | PostVideo) => void;
}

/** The pictures or the video of a post. */
export function MediaGrid({ form, onAdd, onRemove }: MediaGridProps) {
  const { media } = form;
  const removeOnce = useRemoveOnce();
  // Takes off both page paddings and the two gaps between three tiles. If the padding is 16 and
  // the gap 8, a width of 376 leaves 328, and a third of it is rounded down to 109. Rounding up
  // would give 330, and the third tile would wrap.
  const size = Math.floor((useAppWidth() - 2 * layout.pagePadding - 2 * spacing.sm) / 3);
  return (
    <View style={styles.grid}>
      {hasVideo(media) ? (
        <RemovableTile label="删除视频" onRemove={() => onRemove(media[0])} size={size}>
          <View style={styles.video}>
            <Icon color={palette.gray500} icon={Video} size={32} />
            <View style={styles.play}>
              <FeedPlayBadge size={22} />
            </View>
          </View>
        </RemovableTile>
      ) : (
        media.map((picture, index) => (
          <ImageThumb
            borderRadius={radii.sm}
            enablePreview
            key={picture.uri}
            onPress={() =>
              previewImages(
                media.map(({ uri }) => uri),
                index,
              )
            }
            onRemove={() => removeOnce(() => onRemove(picture))}
            size={size}
            uri={picture.uri}
          />
        ))
      )}
      {!isFull(form) && (
        <AddTile
          borderRadius={radii.sm}
          label={media.length > 0 ? '添加图片' : '图片或视频'}
          onPress={onAdd}
          size={size}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  video: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radii.sm,
    backgroundColor: palette.gray200,
  },
  play: { position: 'absolute', right: 6, bottom: 6 },
});
