/*
 * Shows a service's pictures in a pager, with a counter over them when there are several. The
 * pager reports the page it stands at, and that index is the only state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppWidth } from '@/platform/app-frame';
import { Pager } from '@/ui/pager';
import { Picture } from '@/ui/picture';
import { PictureCounter } from '@/ui/picture-counter';
import { firstLevelTheme, spacing } from '@/ui/theme';

const HEIGHT = 220;

/** Pictures side by side, of which one shows at a time. */
export function PictureStrip({ pictures }: { pictures: string[] }) {
  // Every picture is as wide as the app, so that one fills exactly one page.
  const width = useAppWidth();
  // Counts from zero, while the counter starts at one: index 0 of 3 pictures reads "1 / 3".
  const [index, setIndex] = useState(0);
  // Stands after the hooks, since React needs the same hooks in each render, even if the pictures
  // come later.
  if (pictures.length === 0) return null;
  return (
    <View>
      <Pager onPage={setIndex}>
        {pictures.map((picture, position) => (
          <Picture
            contentFit="cover"
            // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes, and may hold a picture twice.
            key={position}
            loading="eager"
            source={picture}
            style={[styles.picture, { width }]}
          />
        ))}
      </Pager>
      {pictures.length > 1 ? (
        <PictureCounter style={styles.counter} text={`${index + 1} / ${pictures.length}`} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { height: HEIGHT, backgroundColor: firstLevelTheme.surfaceMuted },
  counter: { right: spacing.sm, bottom: spacing.sm },
});
