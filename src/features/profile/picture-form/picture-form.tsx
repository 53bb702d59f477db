/*
 * Lays out a page whose cards end in a picture card and a submit button, all in one scrolling
 * column that makes room for the keyboard. The caller owns the pictures, the submitting state and
 * the sending; this component only shows them and passes events back.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardScroll } from '@/platform/keyboard-scroll';
import { ImageUpload, type UploadedImage } from '@/ui/image-upload';
import { o } from '@/ui/order-tokens';
import { BarPage } from '@/ui/page-frame/bar-page';
import { PillButton } from '@/ui/pill-button';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';
import { FormCard } from './form-card';

interface PictureFormProps {
  title: string;
  /** The cards above the pictures. */
  children: ReactNode;
  picturesTitle: string;
  picturesHint: string;
  /**
   * Serves both as the counter's second number and as the limit given to the upload.
   */
  maxPictures: number;
  pictures: UploadedImage[];
  /**
   * Gets the whole list after a change, so the caller can store it as it is.
   */
  onPicturesChange: (pictures: UploadedImage[]) => void;
  submitTitle: string;
  /** Whether there is something to submit. */
  ready?: boolean;
  /**
   * Disables the button and changes its title while a request is on its way.
   */
  submitting: boolean;
  onSubmit: () => void;
}

/** A page that tells the platform something, with pictures if there are any. */
export function PictureForm({ ready = true, submitting, ...form }: PictureFormProps) {
  // Added to the column's bottom padding, so the button can be scrolled clear of the system's
  // bottom edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <BarPage title={form.title} tone="light">
      <KeyboardScroll
        bottomOffset={20}
        contentContainerStyle={[styles.column, { paddingBottom: bottom + spacing.lg }]}
        tools
      >
        {form.children}
        <FormCard
          count={{ used: form.pictures.length, max: form.maxPictures }}
          title={form.picturesTitle}
        >
          <Text style={pageText.caption}>{form.picturesHint}</Text>
          <ImageUpload
            imageSize={PICTURE_SIZE}
            images={form.pictures}
            maxCount={form.maxPictures}
            onImagesChange={form.onPicturesChange}
          />
        </FormCard>
        <PillButton
          blockedOpacity={0.5}
          disabled={!ready || submitting}
          onPress={form.onSubmit}
          style={styles.submit}
          title={submitting ? '提交中...' : form.submitTitle}
        />
      </KeyboardScroll>
    </BarPage>
  );
}

/** Three stand side by side on the narrowest phones too. */
const PICTURE_SIZE = 76;

const styles = StyleSheet.create({
  column: { gap: o.cardGap, padding: o.pagePadding },
  submit: { marginTop: spacing.sm },
});
