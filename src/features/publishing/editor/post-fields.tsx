/*
 * Lays out the fields of a post in one scrolling page: title, text, media and cover. They keep no
 * state of their own. Values come from the form inside editor, and input goes back through its
 * change, media and cover functions, after which the new form is rendered.
 */
import Camera from 'lucide-react-native/icons/camera';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardScroll } from '@/platform/keyboard-scroll';
import { CoverPicture } from '@/ui/cover-picture';
import { FieldLabel } from '@/ui/form/field-label';
import { TextField, type TextFieldProps } from '@/ui/form/text-field';
import { Icon } from '@/ui/icon';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, radii, spacing } from '@/ui/theme';
import { MediaGrid } from './media-grid';
import { getCover, hasVideo } from './post-form';
import type { usePostForm } from './use-post-form';

/** All that a post consists of. */
export function PostFields({ editor }: { editor: ReturnType<typeof usePostForm> }) {
  // Takes a part of the form: the title field hands over { title } alone, so neither field has to
  // know the rest.
  const { form, change } = editor;
  // Goes into the scroll content and not around it, so the page scrolls beneath the system area
  // while its last row can still be brought above it.
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardScroll
      bottomOffset={spacing.lg}
      contentContainerStyle={[styles.fields, { paddingBottom: bottom + spacing.lg }]}
    >
      <CountedField
        label="标题"
        maxLength={60}
        onChangeText={(title) => change({ title })}
        placeholder="填写标题"
        style={styles.title}
        value={form.title}
      />
      <CountedField
        label="正文"
        maxLength={2000}
        onChangeText={(content) => change({ content })}
        placeholder="添加正文..."
        style={styles.content}
        value={form.content}
      />
      <View style={styles.media}>
        <MediaGrid form={form} onAdd={editor.addMedia} onRemove={editor.removeMedia} />
        <Text style={pageText.footnote}>上传文字配图或视频</Text>
      </View>
      <CoverSection editor={editor} />
    </KeyboardScroll>
  );
}

/**
 * Makes value and maxLength required, because the counter reads both.
 */
interface CountedFieldProps extends TextFieldProps {
  value: string;
  maxLength: number;
}

/**
 * A title of three letters shows 3/60. The length is that of a JavaScript string, so an emoji such
 * as 😀 counts as two. Since multiline comes after the spread, a caller can't turn it off.
 */
const CountedField = (field: CountedFieldProps) => (
  <View>
    <TextField {...field} multiline />
    <Text style={styles.counter}>
      {field.value.length}/{field.maxLength}
    </Text>
  </View>
);

/**
 * With a cover it shows the picture and the buttons to change or restore it; without one the frame
 * itself is the button. Both ways of choosing end in pickCover.
 */
function CoverSection({ editor }: { editor: ReturnType<typeof usePostForm> }) {
  const { form, pickCover, restoreCover } = editor;
  // May differ from form.cover, the one set in the form itself, which is why restoring asks for
  // that one separately.
  const cover = getCover(form);
  // Offered just when the form has its own cover and there are pictures. With a video, or with no
  // media, the button is left out. Comparing the length with 0 also keeps a bare 0 from being
  // rendered outside a Text, which React Native doesn't allow.
  const canRestore = form.cover && form.media.length > 0 && !hasVideo(form.media);
  return (
    <View style={styles.media}>
      <FieldLabel title="封面" />
      {cover ? (
        <>
          <CoverPicture address={cover.uri} style={styles.cover} />
          <View style={styles.row}>
            <TextButton onPress={pickCover} title="更换封面" />
            {canRestore && <TextButton onPress={restoreCover} title="恢复默认" />}
          </View>
        </>
      ) : (
        <PressArea onPress={pickCover} style={[styles.cover, styles.noCover]}>
          <Icon color={firstLevelTheme.textTertiary} icon={Camera} size={28} />
          <Text style={pageText.footnote}>点击设置封面</Text>
        </PressArea>
      )}
    </View>
  );
}

/**
 * The text alone would be a small target, so the style gives the press area the minimum touch
 * height.
 */
const TextButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <PressArea onPress={onPress} style={styles.textButton}>
    <Text style={styles.action}>{title}</Text>
  </PressArea>
);

/**
 * The chosen cover and the empty frame share the cover style, 132 by 176, so choosing a picture
 * doesn't change the size of that area.
 */
const styles = StyleSheet.create({
  fields: { gap: spacing.md, padding: layout.pagePadding },
  title: { minHeight: 72 },
  content: { minHeight: 144 },
  counter: { ...pageText.footnote, marginTop: spacing.xxs, textAlign: 'right' },
  media: { gap: spacing.sm },
  cover: { width: 132, height: 176, borderRadius: radii.sm, backgroundColor: '#F5F5F5' },
  noCover: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: firstLevelTheme.borderStrong,
  },
  row: { flexDirection: 'row', gap: spacing.lg },
  textButton: { minHeight: layout.minTouchTarget, justifyContent: 'center' },
  action: { ...pageText.secondary, color: firstLevelTheme.accent },
});
