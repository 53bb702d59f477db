import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tabBarImages } from '@/ui/images/tab-bar';
import { Picture } from '@/ui/picture';
import { firstLevelTheme } from '@/ui/theme';

/** A person's picture, or the outline of one. Give it the address as its key: a new one is tried anew. */
export function Avatar({ uri }: { uri: string }) {
  const [failed, setFailed] = useState(false);
  return (
    <View style={styles.circle}>
      {uri && !failed ? (
        <Picture
          contentFit="cover"
          onError={() => setFailed(true)}
          source={uri}
          style={styles.picture}
        />
      ) : (
        <Picture source={tabBarImages.tabProfileInactive} style={styles.outline} />
      )}
    </View>
  );
}

const SIZE = 40;

const styles = StyleSheet.create({
  circle: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: SIZE / 2,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  picture: { width: SIZE, height: SIZE },
  outline: { width: 24, height: 24 },
});
