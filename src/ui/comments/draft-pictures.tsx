/*
 * Shows the pictures of a draft as a strip that scrolls sideways, where each can be previewed or
 * removed. The strip holds no list of its own: removal is reported to the parent, which passes the
 * new list back.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { previewImages } from '@/ui/image-preview';
import { ImageThumb } from '@/ui/image-upload/image-thumb';
import { useRemoveOnce } from '@/ui/image-upload/use-remove-once';
import { radii, spacing } from '@/ui/theme';
import type { CommentPicture } from './publish-draft';

interface DraftPicturesProps {
  pictures: CommentPicture[];
  onRemove: (picture: CommentPicture) => void;
}

/** The pictures that go along with a comment. */
export function DraftPictures({ pictures, onRemove }: DraftPicturesProps) {
  const removeOnce = useRemoveOnce();
  // Same order as the thumbnails, so an index in one opens the right picture in the other.
  const addresses = pictures.map(({ uri }) => uri);
  // Taps are let through while the keyboard is open; by default the first would only close it.
  // Keys are the stored pictures' keys, so the remaining thumbnails keep their identity when an
  // earlier one goes.
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
    >
      {pictures.map((picture, index) => (
        <ImageThumb
          borderRadius={radii.xs}
          enablePreview
          key={picture.cosKey}
          onPress={() => previewImages(addresses, index)}
          onRemove={() => removeOnce(() => onRemove(picture))}
          size={64}
          uri={picture.uri}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Room for the badges, which stick out.
  content: { gap: spacing.sm, paddingTop: spacing.xs, paddingRight: spacing.sm },
});
