/*
 * Shows the picked pictures, one upload button for each entry of UPLOAD_ROADS, the progress and
 * the uploaded addresses. The state lives in useUploadDemo: a press hands the whole road to
 * upload, and the road's id then ties together the busy button and the list of results.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/ui/picture';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, radii, spacing } from '@/ui/theme';
import { DemoButtons } from './demo-buttons';
import { DemoCard } from './demo-card';
import { DemoText } from './demo-text';
import { UPLOAD_ROADS, type useUploadDemo } from './use-upload-demo';

/**
 * Follows the return type of the hook, so the two cannot drift apart unnoticed. pick is left out
 * because the page has its own button for it.
 */
type UploadDemoProps = Omit<ReturnType<typeof useUploadDemo>, 'pick'>;

/** The picked pictures, and the two ways in which they can be uploaded. */
export function UploadDemo({ images, progress, running, results, upload }: UploadDemoProps) {
  // Without pictures there is nothing to upload, and the results stay hidden as well.
  if (images.length === 0) return null;
  return (
    <>
      <DemoCard title={`已选择的图片 (${images.length})`}>
        <ScrollView
          contentContainerStyle={styles.pictures}
          horizontal
          showsHorizontalScrollIndicator={false}
        >
          {images.map(({ uri, width, height }) => (
            <View key={uri} style={styles.item}>
              <Picture contentFit="cover" source={uri} style={styles.picture} />
              <Text style={pageText.footnote}>{`${width}x${height}`}</Text>
            </View>
          ))}
        </ScrollView>
      </DemoCard>
      <DemoCard title="图片上传示例">
        <DemoButtons
          buttons={UPLOAD_ROADS.map((road) => ({
            title: road.label,
            // running holds the id of one road or null. The matching button is busy and all of
            // them are disabled, so no second upload starts from here meanwhile. progress is a
            // fraction: 0.456 is shown as 46%.
            onPress: () => upload(road),
            busy: running === road.id,
            disabled: running !== null,
            main: true,
          }))}
        />
        {running && <DemoText text={`上传进度：${Math.round(progress * 100)}%`} />}
      </DemoCard>
      {UPLOAD_ROADS.map(
        ({ id, label }) =>
          results[id].length > 0 && (
            <DemoCard key={id} title={`${label}结果`}>
              {results[id].map(({ url }, index) => (
                <DemoText key={url} text={`${index + 1}. ${url}`} />
              ))}
            </DemoCard>
          ),
      )}
    </>
  );
}

/**
 * Each picture fills a fixed square and is cropped to it, which is why its real size stands below.
 */
const styles = StyleSheet.create({
  pictures: { gap: spacing.sm },
  item: { alignItems: 'center', gap: spacing.xxs },
  picture: {
    width: 80,
    height: 80,
    borderRadius: radii.sm,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
});
